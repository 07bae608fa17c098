/*
 * Shows the small tags that go with a book's jacket. The book tag has controls for its type and
 * tooltip, while the two flags have none and are drawn in a small box that stands in for the
 * jacket.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { AbyTag } from "@/ui/elements/product/AbyTag";
import { BookTag, BookTagTypes } from "@/ui/elements/product/BookTag";
import { OutOfStockTag } from "@/ui/elements/product/OutOfStockTag";
import { choice, demo, flag, type Section } from "../demo";
import { BOOKTAG_DATA } from "../samples/bookTags";

const path = "elements/product";

const BookTags = demo({
  value: "bookTag",
  label: "Book Tag",
  name: "BookTag",
  path,
  about: "Says under a book’s jacket what is special about it. On a book’s page a tap explains it.",
  rows: [{ type: choice("Type", BookTagTypes, "debut") }, { showTooltip: flag("Show Tooltip") }],
  // The control yields only a key; the badge itself comes from the sample table, so BOOKTAG_DATA
  // needs an entry for each of BookTagTypes.
  Live: ({ type, showTooltip }) => <BookTag badge={BOOKTAG_DATA[type]} showTooltip={showTooltip} />,
});

/** Takes the place of a jacket, as both flags are positioned at its corner. */
const Corner = ({ children }: { children: ReactNode }) => (
  <View style={{ width: 96, height: 24 }}>{children}</View>
);

const AbyTags = demo({
  value: "abyTag",
  label: "Aby Tag",
  name: "AbyTag",
  path,
  about: "The flag on the jacket of a book that the member has added to their bookshelf themselves.",
  inset: 20,
  // Without Corner the flag would be positioned against whatever container the demo happens to sit
  // in.
  Live: () => (
    <Corner>
      <AbyTag />
    </Corner>
  ),
});

const OutOfStockTags = demo({
  value: "soldoutTag",
  label: "Soldout Tag",
  name: "OutOfStockTag",
  path,
  about: "The flag on the jacket of a book that is sold out, in lists and on its own page.",
  inset: 20,
  Live: () => (
    <Corner>
      <OutOfStockTag />
    </Corner>
  ),
});

export const tags: Section = { title: "Tags", demos: [BookTags, AbyTags, OutOfStockTags] };
