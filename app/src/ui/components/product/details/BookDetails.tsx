/*
 * Draws a product's genre, title, tags and authors, then the notices that apply to this member.
 * Hooks collect the account, the club's message for the product and the state of the current
 * cycle; flags derived from them decide which notices appear. The notices are independent of each
 * other, except that the coupon gives way to a club message or a skip. The unskip link hands its
 * action to `leaveModal` instead of opening the unskip modal directly.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useUnskip } from "@/providers/UnskipProvider";
import { savedCard } from "@/services/account/savedCard";
import { useAppSelector } from "@/store";
import { selectIsPickingPeriodOpen } from "@/store/slices/store";
import type { Account, Pdp } from "@/types";
import { useLeaveModal } from "@/ui/components/product/actions/LeaveModalContext";
import { BookTagsWrapper } from "@/ui/components/product/BookTagsWrapper";
import { LimitedEditionMessage } from "@/ui/components/product/LimitedEditionMessage";
import { useBookSelectionProductMessage } from "@/ui/components/product/productMessages";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Link } from "@/ui/elements/navigation/Link";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";
import { BookHeaders } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { AuthorDetails } from "./AuthorDetails";
import { GenreDetails } from "./GenreDetails";

type BookDetailsProps = {
  pdp?: Pdp | null;
  /**
   * Passed on to the tags and used for nothing else here.
   */
  isPdp?: boolean;
  /** On a card of the month's selections. */
  forDaRire?: boolean;
  /**
   * Applies to the title only.
   */
  customTitleStyles?: StyleProp<TextStyle>;
};

/**
 * Limited editions are for members, and for former ones who can return without joining anew. Gift members need a saved
 * card.
 */
const isLimitedEditionMember = ({ policy, paymentMethod }: Partial<Account> = {}): boolean => {
  // A gift member passes only if `savedCard` finds a card; other members pass without that check.
  if (policy?.type === "Member") return policy.subType !== "Gift" || Boolean(savedCard(paymentMethod));
  // A "Rejoin" policy with no subtype is compared as an empty string, which isn't in the list, so
  // it fails. A missing account or policy fails here too.
  return policy?.type === "Rejoin" && ["Grace Period", "CC Fail", "Pause"].includes(policy.subType ?? "");
};

/** A product's name and author, with everything the club has to say to this member about it. */
export const BookDetails = ({
  pdp,
  isPdp = false,
  forDaRire = false,
  customTitleStyles,
}: BookDetailsProps) => {
  const { account, canJoin, hasLitMagCoupon } = useAccount();
  const { showUnskipModal } = useUnskip();
  // May have no text, for instance when the request fails, so it is tested with `hasText` wherever
  // it is used.
  const { message } = useBookSelectionProductMessage(pdp);
  const leaveModal = useLeaveModal();
  const isPickingPeriodOpen = useAppSelector(selectIsPickingPeriodOpen);
  const cycleLabel = useAppSelector(({ store }) => store?.currentCycle?.label);
  // Must stay below the hooks: React needs the same hooks in the same order on every render, and
  // `pdp` may arrive later.
  if (!pdp) return null;

  const { productType } = pdp;
  const isMagazine = productType === "litMag";
  // The variant for the account's country. If there is none, both the limited edition message and
  // the coupon are left out.
  const product = getProductByCountryAttribute(pdp.products, account?.countryCode);
  // A recorded skip counts only while picking is open. Once the period closes, the notice goes and
  // no longer holds back the coupon.
  const isSkipped = Boolean(account?.cycleActions?.cycleResponseIsSkip && isPickingPeriodOpen);
  // Only chooses the look of the club's message: "preOrder" for a member who hasn't yet answered
  // this cycle, "default" after an answer or for a magazine.
  const isPreOrder = !account?.cycleActions?.hasCycleResponse && !isMagazine;
  // Only "CA" takes the Canadian price; other countries, and a missing account, take
  // `couponPrice`. With 7.99 and 9.99, a US member sees $7.99 and a Canadian one $9.99.
  const couponPrice = account?.countryCode === "CA" ? pdp.cadCouponPrice : pdp.couponPrice;
  // All the conditions must hold. Comparing the price with null, not testing its truth, lets a
  // price of 0 through and still keeps a missing price out of the sentence.
  const showsCoupon =
    !hasText(message) &&
    !isSkipped &&
    hasLitMagCoupon &&
    isMagazine &&
    product?.isInStock &&
    couponPrice != null;

  return (
    <View style={styles.details}>
      <View style={styles.heading}>
        <GenreDetails genre={pdp.mainGenre} monthYear={pdp.monthYear} />
        <BookHeaders center headingLevel={1} custom={customTitleStyles}>
          {pdp.title}
        </BookHeaders>
      </View>
      <BookTagsWrapper badges={pdp.badges} isPdp={isPdp} top={12} />
      <AuthorDetails authors={pdp.authors} productType={productType} />
      {product?.limitedEditionMessage && isLimitedEditionMember(account) ? (
        <LimitedEditionMessage label="Limited Edition" custom={styles.message}>
          {product.limitedEditionMessage}
        </LimitedEditionMessage>
      ) : null}
      {isSkipped && (
        <StatusMessage custom={styles.message}>
          {productType === "audiobook"
            ? "You skipped this month. Come back next month for more great reads or "
            : "You skipped this month. Add this book to your future box or "}
          <Link
            size={14}
            accessibilityLabel="unskip-link"
            onPress={() => leaveModal(() => showUnskipModal(true))}
          >
            unskip
          </Link>
          {productType === "audiobook" ? "." : " to ship a box now."}
        </StatusMessage>
      )}
      {canJoin && !forDaRire && productType === "book" && (
        <StatusMessage custom={styles.message}>Only subscribers can purchase hardcovers.</StatusMessage>
      )}
      {hasText(message) && (
        <StatusMessage style={isPreOrder ? "preOrder" : "default"} custom={styles.message}>
          {message}
        </StatusMessage>
      )}
      {showsCoupon && (
        <StatusMessage custom={styles.message}>
          {`Because you’ve read past issues, add the newest one to your ${cycleLabel ?? ""} box for just $${couponPrice}.`}
        </StatusMessage>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  details: { width: "100%" },
  heading: { alignItems: "center", gap: 12 },
  message: { marginTop: 16 },
});
