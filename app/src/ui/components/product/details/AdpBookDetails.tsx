/*
 * Stacks the shared book details, a renewal notice and the purchase block in one centred section.
 * The account comes from its provider and `hideMessage` from the route, while the product and both
 * callbacks are handed down unchanged. The renewal notice appears only when the caller says that
 * the purchase has reached its last step.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";
import { AudioBookCTABlock } from "@/ui/components/audio-books/AudioBookCTABlock";
import { PurchaseRenewalNotice } from "@/ui/components/audio-books/purchase/PurchaseRenewalNotice";
import { useScreenStyles } from "@/ui/useScreenStyles";
import { BookDetails } from "./BookDetails";

type AdpBookDetailsProps = {
  pdp: Pdp;
  updateIsPurchased?: (status: AudioPdpPurchaseStatus) => void;
  /** The member has reached the last step of a purchase. */
  isPurchaseConfirm?: boolean;
  closeAction?: () => void;
  custom?: StyleProp<ViewStyle>;
};

/** An audiobook's title and details, with the button that buys or opens it. */
export const AdpBookDetails = ({
  pdp,
  updateIsPurchased,
  isPurchaseConfirm = false,
  closeAction,
  custom,
}: AdpBookDetailsProps) => {
  const { account } = useAccount();
  // `hideMessage` is turned into a strict boolean below: a missing one becomes false, and a
  // non-empty string becomes true, even "false".
  const { routeParams } = useScreenStyles();
  return (
    <View style={[styles.section, custom]}>
      <BookDetails pdp={pdp} isPdp />
      {isPurchaseConfirm && <PurchaseRenewalNotice account={account} />}
      <AudioBookCTABlock
        pdp={pdp}
        closeAction={closeAction}
        updateIsPurchased={updateIsPurchased}
        hideMessageForFreeAudiobook={Boolean(routeParams.hideMessage)}
        custom={{ marginTop: 16 }}
      />
    </View>
  );
};

const styles = StyleSheet.create({ section: { alignItems: "center", paddingHorizontal: 20 } });
