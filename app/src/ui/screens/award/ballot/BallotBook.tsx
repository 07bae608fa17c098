/*
 * Turns the result of one product read into the content of a ballot entry. It has three outcomes:
 * a blank jacket with a spinner while pending, the jacket with title and author once there is
 * data, and a blank jacket with an apology when the read ended without any. It returns a fragment,
 * so the caller's container lays out the two parts.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { useProductDetail } from "@/providers/catalogueLoaders";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import type { Pdp } from "@/types";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { IconTypes } from "@/ui/elements/product/placeholderIconTypes";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H5, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const emptyJacket = <HardcoverPlaceholder size={JacketSizes.Mini} iconType={IconTypes.Blank} noShadow />;

type BallotBookProps = {
  entry: ReturnType<typeof useProductDetail>;
  hasShadow?: boolean;
  /**
   * Drawn under the words, also when the book can't be shown, but not while it is pending.
   */
  children?: ReactNode;
};

/** A book that the member has picked: its jacket, and beside it what it is called. */
export const BallotBook = ({ entry: { pending, data }, hasShadow, children }: BallotBookProps) => {
  // Tested before `data`, so an entry that is pending shows the spinner even if it already holds a
  // book.
  if (pending) {
    return (
      <>
        {emptyJacket}
        <Spinner size="medium" />
      </>
    );
  }
  return (
    <>
      {data ? (
        <BookJacket
          imgs={getProductImageArray(data.products)}
          size={JacketSizes.Mini}
          hasShadow={hasShadow}
        />
      ) : (
        emptyJacket
      )}
      <View style={look.words}>
        {data ? <Title book={data} /> : <P2Alt>We can’t show this book right now.</P2Alt>}
        {children}
      </View>
    </>
  );
};

/**
 * Names the first author alone; a missing or empty list leaves the line out.
 */
const Title = ({ book: { title, authors } }: { book: Pdp }) => (
  <>
    <H5 testID="yrvn-vote-card-title">{title}</H5>
    {authors?.[0] ? (
      <P2Alt testID="yrvn-vote-card-author" custom={look.author}>
        {`by ${authors[0]}`}
      </P2Alt>
    ) : null}
  </>
);

const look = StyleSheet.create({
  words: { flex: 1, alignItems: "flex-start", gap: 4 },
  author: { color: ColorPalette.gray5 },
});
