/*
 * Lays out a gift preview in a scrolling modal: headings, picture, then the optional texts in a
 * fixed order. It holds no state; the caller decides when it is visible, and both ways of closing
 * call closeAction. Setting isPrint drops the logo and the imitation button.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Divider } from "@/ui/elements/shared/Divider";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H3, H5Alt, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type GiftPreviewModalProps = {
  showModal: boolean;
  closeAction: () => void;
  imageURI: string;
  headline: string;
  subhead: string;
  bodyText1?: string;
  /**
   * A node and not a string, so the caller can include a link. It is drawn without a P1 around it
   * and must bring its own text elements.
   */
  bodyText2?: ReactNode;
  /**
   * Shown only together with a sender: without one, both are hidden. An empty message still leaves
   * the From line.
   */
  message?: string;
  sender?: string;
  /** The card to print at home. */
  isPrint?: boolean;
};

/**
 * The picture is 250 high in both cases, but its frame is 275 unless isPrint is set, which leaves
 * 25 more space beneath it.
 */
export const GiftPreviewModal = ({
  showModal,
  closeAction,
  imageURI,
  headline,
  subhead,
  bodyText1,
  bodyText2,
  message,
  sender,
  isPrint = false,
}: GiftPreviewModalProps) => (
  <PageModal
    visible={showModal}
    title="Gift Preview"
    closeAction={closeAction}
    onRequestClose={closeAction}
    bottom={0}
    left={0}
    right={0}
  >
    <ScrollView contentContainerStyle={look.page}>
      <H3 center headingLevel={2}>
        {headline}
      </H3>
      <P1 center>{subhead}</P1>
      <Divider paddingTop={0} top={8} bottom={8} left={0} right={0} />
      {!isPrint && <LogoVnq custom={look.centred} />}
      <View style={{ height: isPrint ? 250 : 275 }}>
        <CachedImage source={{ uri: imageURI }} style={look.picture} resizeMode="cover" />
      </View>
      {bodyText1 ? <P1 center>{bodyText1}</P1> : null}
      {message !== undefined && sender ? (
        <View>
          <P1 center>{`From: ${sender}`}</P1>
          <P1 center top={8} custom={look.message}>
            {message}
          </P1>
        </View>
      ) : null}
      {bodyText2}
      {!isPrint && (
        // A picture of the button in the e-mail: the buyer has nothing to redeem.
        <View style={look.button}>
          <H5Alt center custom={look.buttonText}>
            Redeem your gift
          </H5Alt>
        </View>
      )}
    </ScrollView>
  </PageModal>
);

/**
 * The page's gap spaces the parts, so an optional part that is left out leaves no hole.
 */
const look = StyleSheet.create({
  page: { gap: 16, paddingTop: 24, paddingBottom: 60, paddingHorizontal: 20 },
  centred: { alignSelf: "center" },
  picture: { width: "100%", height: 250 },
  message: { fontFamily: "LardentPro-SlabRegularItalic" },
  button: { alignSelf: "center", padding: 16, borderRadius: 4, backgroundColor: ColorPalette.primary5 },
  buttonText: { color: ColorPalette.white },
});
