/*
 * Shows the invitation text and the referral widget for one book, inside an error boundary. The
 * member's account comes from the account provider and the book from the caller, and both meet in
 * the props of Refer, which does the inviting.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { urlify } from "@/services/catalogue/urlify";
import type { BookshelfReview } from "@/types";
import { Refer } from "@/ui/components/referral/Refer";
import type { ReferralLocation } from "@/ui/components/referral/referral";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { H5Alt, P2Alt } from "@/ui/elements/text";

type Props = { location: ReferralLocation; bookShowing: BookshelfReview };

/** Invites a friend to the club, with a link to this book. */
export const RecommendBook = ({ location, bookShowing }: Props) => {
  const { account } = useAccount();
  // The recommended book's path is built from the title and the id, so a book without a title is
  // passed on as no recommended book at all.
  const { pdpId, pdpTitle, images, review } = bookShowing;
  // Signed-out visitors see nothing, neither text nor widget.
  if (!account) return null;
  return (
    <ErrorBoundary forComponent>
      <View style={styles.texts}>
        <H5Alt headingLevel={3}>Share one get one!</H5Alt>
        <P2Alt top={8}>Recommend this book to a friend and get a free book on us when they join.</P2Alt>
      </View>
      <Refer
        account={account}
        location={location}
        recommendedBook={pdpTitle ? { path: urlify(pdpTitle, pdpId), imgs: images } : undefined}
        hasReview={review}
      />
    </ErrorBoundary>
  );
};

const styles = StyleSheet.create({ texts: { paddingHorizontal: 20, paddingBottom: 20 } });
