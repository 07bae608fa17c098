import { useEffect, useState } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { AudioBookModal } from "./AudioBookModal";
import { AudiobookLink } from "./AudiobookLink";

type AudioBookBlockProps = {
  /** The product id of the audiobook. */
  pdpId: number;
  title?: string;
  /** Each change opens or closes the sheet. */
  audioBookModalVisible?: boolean;
  /** The link leads to the audiobook's page in place of the sheet. */
  goToAudiobookPdp?: boolean;
  origin?: string;
};

/** The link from a hardcover to its audiobook. */
export const AudioBookBlock = ({
  pdpId,
  title,
  audioBookModalVisible = false,
  goToAudiobookPdp = false,
  origin,
}: AudioBookBlockProps) => {
  const { account } = useAccount();
  const { navigate } = useAppNavigation();
  const box = useAppSelector(selectBox);
  const [isOpen, setIsOpen] = useState(audioBookModalVisible);
  useEffect(() => setIsOpen(audioBookModalVisible), [audioBookModalVisible]);

  const open = () => {
    if (goToAudiobookPdp) {
      navigate("audioPdp", { itemId: pdpId, pageTitle: title, origin });
      return;
    }
    void logEvent("view_audiobook", { title });
    setIsOpen(true);
  };
  return (
    <>
      <AudiobookLink cta="View audiobook" testID="view-audiobook-link" action={open} />
      <AudioBookModal
        visible={isOpen}
        closeAction={() => setIsOpen(false)}
        pdpId={pdpId}
        account={account}
        box={box}
      />
    </>
  );
};
