/*
 * Wraps the gift picture and the renewal question in a sheet and supplies the account from its
 * provider. Visibility belongs to the caller. The sheet gets only `closeAction` and the content
 * only `setPurchaseStatus`, so the caller has to handle both a dismissal and an answer.
 */
import { View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import type { AudioPdpPurchaseStatus, Pdp } from "@/types";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { GiftPicture } from "./GiftPicture";
import { GiftRenewalModal } from "./GiftRenewalModal";

type AudioPdpModalProps = {
  visible: boolean;
  closeAction: () => void;
  pdp: Pdp;
  setPurchaseStatus: (status: AudioPdpPurchaseStatus) => void;
};

/** The sheet that asks a gift member before the last credit is spent. */
export const AudioPdpModal = ({ visible, closeAction, pdp, setPurchaseStatus }: AudioPdpModalProps) => {
  const { account } = useAccount();
  return (
    <SlideModal
      visible={visible}
      closeAction={closeAction}
      title="Last credit"
      noHeader
      closeByTouchOutside
      top={0}
      left={0}
      right={0}
    >
      <View style={{ width: "100%", alignItems: "center", gap: 16 }}>
        <GiftPicture />
        <GiftRenewalModal account={account} pdp={pdp} setPurchaseStatus={setPurchaseStatus} />
      </View>
    </SlideModal>
  );
};
