/*
 * Shows the card of audiobook earnings, either plain or with its animation after a purchase. The
 * controls in `rows` become the props of `Live`, which picks one of the two components by the
 * checkbox.
 */
import { AudiobookEarningsBlock } from "@/ui/components/audio-books/AudiobookEarningsBlock";
import { AudiobookEarningsBlockAnimated } from "@/ui/components/audio-books/celebration/AudiobookEarningsBlockAnimated";
import { choice, demo, flag, type Section } from "../demo";

/**
 * The numbers 0 to 10, offered for both counts.
 */
const counts = Array.from({ length: 11 }, (_, count) => count);

const EarningsCards = demo({
  value: "earningsBlock",
  label: "Earnings Block",
  name: "AudiobookEarningsBlock",
  path: "components/audio-books",
  about: "The Hearbits that a member has earned with audiobooks. The card follows their number.",
  note: "NOTE: To properly see the post purchase animation you must re-check the box after updating the count. Setting Total earnings count to 8 and Earnings count to 5 will show the addition message for post purchase.",
  rows: [
    {
      totalEarningsCount: choice("Total earnings count", counts, 0),
      earnings: choice("Earnings count", counts, 0),
    },
    { isPurchase: flag("For purchase modal") },
  ],
  // The animated card gets both counts. The plain one has no use for `earnings`, so changing that
  // control alters nothing until the box is checked.
  Live: ({ isPurchase, ...counted }) =>
    isPurchase ? (
      <AudiobookEarningsBlockAnimated {...counted} top={0} bottom={0} />
    ) : (
      <AudiobookEarningsBlock totalEarningsCount={counted.totalEarningsCount} bottom={0} />
    ),
});

export const audiobooks: Section = { title: "Audiobooks", demos: [EarningsCards] };
