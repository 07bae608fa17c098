/*
 * Redeems an audiobook in two presses, the second of which places the order, or leads an owner to
 * the library. `chosen` keeps how far the member has gone; together with the library it gives
 * `status`, which picks both the label and what a press does. The order runs through the store. A
 * success leaves the button loading, and a refusal shows its message and goes back to the first
 * press.
 */
import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { useProductDetail } from "@/providers/catalogueLoaders";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { handleClickTrack } from "@/services/analytics/trackingData";
import { isPreviouslyPurchased } from "@/services/audio/audiobookLists";
import { relayStartedPurchase } from "@/services/audio/purchase/marketingEvents";
import { logger } from "@/services/logger";
import { useAppDispatch } from "@/store";
import { orderAudiobook } from "@/store/operations/audiobookOrder";
import type { AudioPdpPurchaseStatus } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type RedeemFreeAudiobookCTAProps = { pdpId?: number; exp158: number; customStyles?: StyleProp<ViewStyle> };

/** Redeems the audiobook whose preview plays. */
export const RedeemFreeAudiobookCTA = ({ pdpId, ...props }: RedeemFreeAudiobookCTAProps) =>
  pdpId ? <Redeem pdpId={pdpId} {...props} /> : null;

/**
 * The part of the shared purchase status that this button can be in. `labels` and `presses` are
 * records over it, so a state added here won't compile until both have an entry.
 */
type Status = Extract<
  AudioPdpPurchaseStatus,
  "prePurchase" | "purchaseConfirm" | "purchaseCompleted" | "previouslyPurchased"
>;

const labels: Record<Status, string> = {
  prePurchase: "Redeem as free audiobook",
  purchaseConfirm: "Confirm redemption",
  purchaseCompleted: "Confirm redemption",
  previouslyPurchased: "View in Library",
};

const Redeem = ({ pdpId, exp158, customStyles }: RedeemFreeAudiobookCTAProps & { pdpId: number }) => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const { closeAudioPlayer } = usePlayer();
  const { library, redeemFreeAudiobook } = useAudiobooks();
  const dispatch = useAppDispatch();
  const pdp = useProductDetail(pdpId).data;
  // The member's own progress only. Ownership is worked out at render and not stored here.
  const [chosen, setChosen] = useState<Status>("prePurchase");
  const [isOrdering, setIsOrdering] = useState(false);
  const [refusal, setRefusal] = useState("");
  // Undefined while the product loads, and for a product without an audiobook.
  const id = pdp?.audiobook?.id;
  const isOwned = id !== undefined && isPreviouslyPurchased(library, id);
  // The product may load after the first render. Only then is it known whether the member already owns it.
  const status = chosen === "prePurchase" && isOwned ? "previouslyPurchased" : chosen;
  const label = labels[status];
  // Uses the label of the render in which the press happened. The first press is thus tracked as
  // "Redeem as free audiobook" and a completed order as "Confirm redemption", even though the
  // order is awaited in between.
  const track = () => void handleClickTrack(pdp, label, "main_player", exp158);

  const redeem = async () => {
    // Without a loaded audiobook there is nothing to order, and an order under way must not be
    // joined by another.
    if (!pdp || id === undefined || isOrdering) return;
    setIsOrdering(true);
    setRefusal("");
    // A falsy result counts as a refusal; the message for the member arrives through `setRefusal`.
    const word = await dispatch(
      orderAudiobook(
        () => redeemFreeAudiobook(id),
        () => ({ freeAudiobook: pdp }),
        setRefusal,
      ),
    );
    if (word) {
      relayStartedPurchase(account, pdp);
      track();
    }
    // After a success `chosen` is no longer "prePurchase", so the button doesn't turn into "View
    // in Library" when the new book joins the library. After a refusal the member has to confirm
    // again.
    setChosen(word ? "purchaseCompleted" : "prePurchase");
    setIsOrdering(false);
  };

  const presses: Record<Status, () => void> = {
    prePurchase: () => {
      track();
      setChosen("purchaseConfirm");
    },
    purchaseConfirm: () => void redeem(),
    purchaseCompleted: () => {},
    previouslyPurchased: () => {
      track();
      // Not awaited: the library opens even if the player fails to close, and the failure is only
      // logged.
      closeAudioPlayer().catch((error) => logger.warn("The player could not close", error));
      navigate("audiobooks");
    },
  };
  // A refusal disappears once the book is owned. The prompt does too, but its container stays and
  // keeps its minimum height, so the layout below doesn't jump.
  return (
    <View style={customStyles}>
      <View style={styles.band} />
      <View style={styles.button}>
        <Button
          isFullWidth
          isLoading={isOrdering || status === "purchaseCompleted"}
          onPress={presses[status]}
        >
          {label}
        </Button>
        {status === "purchaseConfirm" && <DoubleTapShield />}
      </View>
      {refusal && !isOwned ? (
        <FormError bottom={0} left={20} right={20}>
          {refusal}
        </FormError>
      ) : null}
      <View style={styles.words}>
        {!isOwned && <P3 center>Redeem this audiobook for our full listening experience.</P3>}
      </View>
    </View>
  );
};

/** The grey band begins behind the middle of the button. */
const HALF_A_BUTTON = 24;

const styles = StyleSheet.create({
  band: {
    position: "absolute",
    top: HALF_A_BUTTON,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: ColorPalette.gray1,
  },
  button: { paddingHorizontal: 20 },
  words: { minHeight: 64, paddingHorizontal: 20, paddingVertical: 20 },
});
