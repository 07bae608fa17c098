/*
 * Shows a short success message in a page modal after a month is unskipped. Visibility comes from
 * the unskipSuccess entry of the hand-over store, read with a delay of 1000, and the same hook
 * supplies close. Closing from inside the page and a close request from the platform both run that
 * function, so the modal holds no state of its own.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { useHandOver } from "@/store/useHandOver";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

export const UnskipSuccessModal = () => {
  const { isVisible, close } = useHandOver(({ unskipSuccess }) => unskipSuccess, { delay: 1000 });
  return (
    <PageModal visible={isVisible} closeAction={close} onRequestClose={close}>
      <View style={look.page}>
        <SVGImage uri={`${settings.fileHost}plans/check_green.svg`} width="80px" height="80px" />
        <HeaderAndSubheader size="h2" hed="Success!" dek="You’ve unskipped this month." custom={look.words} />
      </View>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
  words: { flexGrow: 0 },
});
