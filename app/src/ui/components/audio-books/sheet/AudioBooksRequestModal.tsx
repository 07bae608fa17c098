/*
 * Shows one sheet with two faces, before and after a request, both laid out by `Content`.
 * `request` sends the product's id and remembers the product if the answer is truthy. Comparing
 * the remembered product with the current one then picks the face.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { settings } from "@/settings";
import type { Pdp } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { H3, Label2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type AudioBooksRequestModalProps = { visible: boolean; pdp: Pdp; closeAction: () => void };

/** The sheet that requests an audiobook which the club doesn't have. */
export const AudioBooksRequestModal = ({ visible, pdp, closeAction }: AudioBooksRequestModalProps) => {
  const { requestAudiobook } = useAudiobooks();
  // Keeps the product and not a flag, so that another product starts with the face that offers a
  // request. Closing the sheet doesn't clear it while the component stays mounted.
  const [requested, setRequested] = useState<Pdp>();
  const [isSending, setIsSending] = useState(false);

  const request = async () => {
    setIsSending(true);
    // After a falsy answer the button stops loading and keeps its label, so the request can be
    // sent again.
    const isTaken = await requestAudiobook(pdp.pdpId);
    setIsSending(false);
    // This is the product for which the button was pressed. If the sheet shows another by the time
    // the answer comes, that one isn't marked as requested.
    if (isTaken) setRequested(pdp);
  };
  return (
    <SlideModal
      visible={visible}
      closeAction={closeAction}
      title="Request audiobook"
      noHeader
      closeByTouchOutside
      left={0}
      right={0}
      top={11}
      bottom={20}
    >
      {requested === pdp ? (
        <Content
          label="Requested"
          picture="Icon_Quickstyle_2.png"
          heading="It’s on our list."
          text={"Thanks for requesting this audiobook! We’ll\ntry our best to add it to the mix."}
        >
          <Button isFullWidth isDisabled>
            Requested
          </Button>
        </Content>
      ) : (
        <Content
          label="Unavailable"
          picture="Icon_Quickstyle_1.png"
          heading="We don’t have this yet."
          text="We don’t have this title as an audiobook. We'll let the publisher know that you would like to listen to it."
        >
          <Button isFullWidth isLoading={isSending} onPress={request}>
            Request audiobook format
          </Button>
        </Content>
      )}
    </SlideModal>
  );
};

type ContentProps = {
  label: string;
  /**
   * A file name in the `audiobooks/` folder of the static assets, not a full address.
   */
  picture: string;
  heading: string;
  text: string;
  /**
   * The button below the text, which is disabled on one face and sends the request on the other.
   */
  children: ReactNode;
};

const Content = ({ label, picture, heading, text, children }: ContentProps) => (
  <View style={styles.content}>
    <Label2 top={20} bottom={16} custom={{ color: ColorPalette.gray5 }}>
      {label}
    </Label2>
    <CachedImage
      source={{ uri: `${settings.staticAssetHost}audiobooks/${picture}` }}
      contentFit="contain"
      style={{ width: 60, height: 60 }}
    />
    <H3 center headingLevel={2} top={16} bottom={12}>
      {heading}
    </H3>
    <P1 center bottom={20}>
      {text}
    </P1>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { width: "100%", alignItems: "center", paddingHorizontal: 20, paddingBottom: 8 },
});
