/*
 * Offers a free finalist in a modal with a picture, a headline, a text and a button that leads to
 * the award. Texts and pictures live in the award's provider; `usePerk` asks for what is missing
 * there and returns what can be drawn so far. Both reads are independent, so the modal can show
 * words without a picture or the reverse.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { device } from "@/platform/device";
import { NOT_LOADED } from "@/providers/award/useAnnouncements";
import { useYrvn } from "@/providers/YrvnProvider";
import { useClubRead } from "@/services/useClubRead";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2, P1 } from "@/ui/elements/text";

type FreeYrvnModalProps = { isVisible: boolean; closeAction: () => void };

/** Reads missing texts and pictures when the modal is mounted. Read only as it opens, they would appear late. */
const usePerk = () => {
  const yrvn = useYrvn();
  const { bffShipsFreeYrvnData: copy, bffShipsFreeYrvnImages: images } = yrvn;
  // One platform still at `NOT_LOADED` is enough to want the read, even if it is not the platform
  // in use.
  const hasNoImages = [images.ios, images.android].includes(NOT_LOADED);
  useClubRead("perkImages", yrvn.getBffShipsFreeYrvnImages, { isWanted: hasNoImages });
  // An empty headline counts as copy that has not been read.
  useClubRead("perkCopy", yrvn.getBffShipsFreeYrvnData, { isWanted: !copy.hed });

  const image = images[device.platform];
  // The marker must not reach `CachedImage` as an address; with undefined, the modal leaves the
  // picture out.
  return { ...copy, image: image === NOT_LOADED ? undefined : image };
};

/** Offers a BFF one of the award's finalists for free. */
export const FreeYrvnModal = ({ isVisible, closeAction }: FreeYrvnModalProps) => {
  const { navigate } = useAppNavigation();
  const { hed, dek, cta, image } = usePerk();

  // The parent owns `isVisible`, so navigating doesn't hide the modal; `closeAction` has to be
  // called as well.
  const openAward = () => {
    navigate("AccountStack", { screen: "yrvn" });
    closeAction();
  };
  return (
    <PageModal
      visible={isVisible}
      title="BFF rewards"
      closeAction={closeAction}
      onRequestClose={closeAction}
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollView>
        {image ? <CachedImage source={{ uri: image }} contentFit="cover" style={look.picture} /> : null}
        <View style={look.words}>
          <H2 center headingLevel={2}>
            {hed}
          </H2>
          <P1 center>{dek}</P1>
          <Button isFullWidth accessibilityLabel={cta || "See the finalists"} onPress={openAward}>
            {cta}
          </Button>
        </View>
      </ScrollView>
    </PageModal>
  );
};

const look = StyleSheet.create({
  picture: { width: "100%", height: 295 },
  words: { alignItems: "center", gap: 20, padding: 20, paddingTop: 24, paddingBottom: 40 },
});
