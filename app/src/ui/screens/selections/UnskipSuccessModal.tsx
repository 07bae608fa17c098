import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { useTempDataState } from "@/store/useTempDataState";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

export const UnskipSuccessModal = () => {
  const { tempData, setTempData } = useTempDataState();
  const isUnskipped = Boolean(tempData?.unskipSuccess);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    if (!isUnskipped) return;
    // The sheet slides out first.
    const timer = setTimeout(() => setIsShown(true), 1000);
    return () => clearTimeout(timer);
  }, [isUnskipped]);

  const close = () => {
    setIsShown(false);
    setTempData({});
  };
  return (
    <PageModal visible={isShown} closeAction={close}>
      <View style={look.page}>
        <SVGImage uri={`${settings.fileHost}plans/check_green.svg`} width="80px" height="80px" />
        <View>
          <HeaderAndSubheader size="h2" hed="Success!" dek="You’ve unskipped this month." />
        </View>
      </View>
    </PageModal>
  );
};

const look = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 20 },
});
