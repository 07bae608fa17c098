/*
 * Puts the box page together: message, contents, magazine offer and wishlist tray in a scroll
 * area, and the action buttons in a fixed bar. Two experiment variants are resolved first and
 * reach the page as numbers. The box is split into memoised sections, and the same selection and
 * add-ons then feed the message, the list, the tray and the buttons, so that these agree. A new
 * rejection changes `errorCount`, which remounts the message and scrolls the page up to it.
 */
import { type ReactNode, useEffect, useMemo, useRef } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { Variants } from "@/providers/VariantLoader";
import { getBoxSections } from "@/services/catalogue/boxSections";
import { countryPolicyAddonPrice } from "@/services/catalogue/prices";
import { findFeature } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";
import { selectAppFeatures } from "@/store/slices/ui";
import type { BoxRecord, FeatureName, RichText } from "@/types";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { BoxMessage } from "@/ui/screens/box/BoxMessage";
import { FixedWrapperWithHeight } from "@/ui/screens/box/FixedWrapperWithHeight";
import { useFixedWrapperHeight } from "@/ui/screens/box/useFixedWrapperHeight";
import { BoxPreviewActionsExp159, type SwitchContent } from "./BoxPreviewActions";
import { BoxPreviewList } from "./BoxPreviewList";
import { FreeYrvnBlockForBoxPreview } from "./FreeYrvnBlockForBoxPreview";
import { LitMagUpsell, useMagazineIssue } from "./LitMagUpsell";
import { canRejoinWithAnyBook, previewMessage, showsWishlistTray } from "./previewRules";
import { WishlistUpsellTray } from "./WishlistUpsellTray";

type BoxPreviewProps = {
  box: BoxRecord;
  isPickingPeriodOpen: boolean;
  switchContent: SwitchContent;
  modalType?: string;
  modalMessage?: RichText;
  /** Changes with every rejection that the route's parameters bring. The page then scrolls to the message. */
  errorCount: number;
};

/**
 * Gives the finalist block, or undefined unless the account, both feature statuses and the open
 * picking period agree. `BoxPreviewList` also looks at whether the slot is filled to place an
 * offered magazine, so a member without the perk must get a falsy value here, not an empty
 * element.
 */
const useFreeYrvnSlot = (isPickingPeriodOpen: boolean, box: BoxRecord): ReactNode => {
  const { account } = useAccount();
  const features = useAppSelector(selectAppFeatures);
  // A feature that is not found gives undefined, which equals no status, so the block stays
  // hidden.
  const hasStatus = (name: FeatureName, status: string) => findFeature(features, name)?.status === status;
  const isOffered =
    account?.cycleActions?.bffMemberNoCycleResponse &&
    hasStatus("YRVN 2023", "Phase3") &&
    hasStatus("BFF Ship YRVN", "Active") &&
    isPickingPeriodOpen;
  // `freeYrvn[0]` is undefined while the box holds no finalist. The block then invites the member
  // to pick one.
  return isOffered ? <FreeYrvnBlockForBoxPreview freeYrvn={getBoxSections(box).freeYrvn[0]} /> : undefined;
};

const BoxPreview = ({
  box,
  isPickingPeriodOpen,
  switchContent,
  modalType,
  modalMessage,
  errorCount,
  exp138,
  exp159,
}: BoxPreviewProps & { exp138: number; exp159: number }) => {
  const { account } = useAccount();
  // The two labels fall back independently, so the page has words to show before the store knows
  // its cycles.
  const currentMonth = useAppSelector((state) => state.store?.currentCycle?.label) ?? "Current";
  const nextMonth = useAppSelector((state) => state.store?.nextCycle?.label) ?? "next month";
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  const freeYrvnSlot = useFreeYrvnSlot(isPickingPeriodOpen, box);
  const { paddingTop, paddingBottom, totalFixedWrapperHeight } = useFixedWrapperHeight();
  // The tray waits for the end of the read, not for an answer, so it does not depend on there
  // being an issue to offer.
  const isMagazineKnown = useMagazineIssue().hasEnded;
  const scroller = useRef<ScrollView>(null);
  // `BoxMessage` disappears once these lists are other objects, so they may change only with the box.
  const sections = useMemo(() => getBoxSections(box), [box]);

  // The count is the trigger, not the message, so the same rejection twice in a row scrolls twice.
  // Zero stands for no rejection yet and leaves the page where it is. The cleanup cancels the
  // delayed scroll when the count changes again or the page goes away.
  useEffect(() => {
    if (errorCount === 0) return;
    const showMessage = () => scroller.current?.scrollTo({ y: 0, animated: true });
    showMessage();
    // When a book's page closes over the box, the focus returns to the book's cover, and browsers scroll there.
    const timer = setTimeout(showMessage, 500);
    return () => clearTimeout(timer);
  }, [errorCount]);

  // This exit has to stay below the hooks: React needs the same hooks in the same order on every
  // render, with or without an account.
  if (!account) return null;
  const { selection, addons } = sections;
  const { policy, countryCode, loyaltyTier } = account;
  // Worked out once for both the tray and the buttons, so that the two cannot disagree about
  // rejoining.
  const rejoinsWithAnyBook = canRejoinWithAnyBook(account, isPickingPeriodOpen, exp138);
  // `canHaveRdvn` is split off for the buttons. The rest is spread into `BoxMessage` as its props.
  const { canHaveRdvn, ...message } = previewMessage({
    account,
    box,
    isPickingPeriodOpen,
    exp159,
    nextMonth,
    modalType,
    modalMessage,
  });
  // Waits for the magazine, which is above the tray: it would push the tray's buttons away from the finger.
  const hasTray =
    isMagazineKnown &&
    showsWishlistTray({
      account,
      isPickingPeriodOpen,
      exp159,
      canRejoinWithAnyBook: rejoinsWithAnyBook,
      selection,
      addons,
    });

  // The bottom padding lets the last block scroll clear of the fixed bar: a bar of 100 gives 182.
  // `errorCount` as the key gives `BoxMessage` a fresh start, so a message that has disappeared
  // can show again after the next rejection. Without a policy, `isPause` and `isRejoin` are both
  // false.
  return (
    <View style={look.preview}>
      <ScrollViewWithAnimatedPosition
        customRef={scroller}
        showDividerOnScroll
        contentContainerStyle={{ paddingBottom: totalFixedWrapperHeight + BUTTON_AND_SPACE }}
      >
        <BoxMessage key={errorCount} {...message} selection={selection} addons={addons} />
        <View style={look.contents}>
          <BoxPreviewList
            loyaltyTier={loyaltyTier}
            isPause={policy?.subType === "Pause"}
            isRejoin={["Rejoin A", "Rejoin C", "Rejoin F"].includes(policy?.subType ?? "")}
            currentMonth={currentMonth}
            selection={selection}
            addons={addons}
            swag={sections.goods}
            upsells={sections.upsells}
            reward={sections.prizes}
            addOnPrice={countryPolicyAddonPrice(policy, countryCode, loyaltyTier)}
            freeYrvnSlot={freeYrvnSlot}
            litMagSubIntroItem={sections.litMagIntro}
            litMagCurrentSubsriptionItem={sections.litMagSubscription}
          />
        </View>
        <LitMagUpsell box={box} />
        {hasTray && <WishlistUpsellTray top={20} errorCount={errorCount} />}
      </ScrollViewWithAnimatedPosition>
      <FixedWrapperWithHeight paddingTop={paddingTop} paddingBottom={paddingBottom}>
        <BoxPreviewActionsExp159
          account={account}
          isPickingPeriodOpen={isPickingPeriodOpen}
          selection={selection}
          addons={addons}
          isLoyaltyEntry={isLoyaltyEntry}
          loyaltyTier={loyaltyTier}
          canRejoinWithAnyBook={rejoinsWithAnyBook}
          canHaveRdvn={canHaveRdvn}
          switchContent={switchContent}
        />
      </FixedWrapperWithHeight>
    </View>
  );
};

/** The month's box before check-out. */
export const BoxPreviewExp159 = (props: BoxPreviewProps) => (
  <Variants of={{ exp138: 138, exp159: 159 }}>
    {(variants) => <BoxPreview {...props} {...variants} />}
  </Variants>
);

/** The height of the button in the fixed bar, and space below the last block. */
const BUTTON_AND_SPACE = 82;

/**
 * The styles and the constant above may stand below the component, because they are read during
 * rendering, after the module has been evaluated.
 */
const look = StyleSheet.create({
  preview: { flex: 1 },
  contents: { paddingHorizontal: 20, paddingVertical: 20 },
});
