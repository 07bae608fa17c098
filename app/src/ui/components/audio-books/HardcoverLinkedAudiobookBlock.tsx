import { useContext } from "react";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { Pdp } from "@/types";
import { useScreenStyles } from "@/ui/useScreenStyles";
import { AudioBookBlock } from "./sheet/AudioBookBlock";
import { AudioBooksRequestBlock } from "./sheet/AudioBooksRequestBlock";

type HardcoverLinkedAudiobookBlockProps = { pdp: Pdp; autoShowAudiobook?: boolean };

/** The product id of a book's audiobook. `null` if there is none, or if it shares the hardcover's page. */
export const getAudiobookPdpIdFromPdp = (pdp?: Pdp | null) => {
  const idOf = (type: "audiobook" | "hardcover") =>
    pdp?.bookPdps?.find(({ attributes }) => attributes?.pdpType === type)?.pdpId;
  const audiobookId = idOf("audiobook");
  return audiobookId === undefined || audiobookId === idOf("hardcover") ? null : audiobookId;
};

/** The link from a hardcover to its audiobook, or to a request for one. */
export const HardcoverLinkedAudiobookBlock = ({
  pdp,
  autoShowAudiobook,
}: HardcoverLinkedAudiobookBlockProps) => {
  const { showFeatureForRegion } = useAppFeatures();
  const { showHardcoverMerch } = useContext(MerchExp118Context);
  const { routeParams } = useScreenStyles();
  if (!showFeatureForRegion("Audio Books")) return null;

  const pdpId = getAudiobookPdpIdFromPdp(pdp);
  if (pdpId !== null) {
    return (
      <AudioBookBlock
        pdpId={pdpId}
        title={pdp.title}
        audioBookModalVisible={autoShowAudiobook}
        goToAudiobookPdp={showHardcoverMerch}
        origin={routeParams.origin as string | undefined}
      />
    );
  }
  return showHardcoverMerch ? null : <AudioBooksRequestBlock pdp={pdp} />;
};
