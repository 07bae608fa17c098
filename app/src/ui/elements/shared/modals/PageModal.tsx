/*
 * Builds a full-page modal on `ModalLayer`, which decides when it may show, and fills it with a
 * header or status bar above padded content. The header's button calls `closeAction` directly.
 * Back and Escape instead go through `onRequestClose` and then the handler from `useIsModalParam`,
 * which is told whether the modal is visible.
 */
import { BottomTabBarHeightContext } from "@react-navigation/bottom-tabs";
import { type ReactNode, use } from "react";
import { type NativeSyntheticEvent, StyleSheet, useWindowDimensions, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useReducedMotion } from "@/platform/reducedMotion";
import { ScrollPositionProvider } from "@/providers/ScrollPositionProvider";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { PageStatusBar } from "@/ui/elements/navigation/PageStatusBar";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useFootEdge } from "@/ui/useFootEdge";
import { ModalLayer, type ModalLayerProps } from "./ModalLayer";
import { useIsModalParam } from "./useIsModalParam";

export type PageModalProps = Pick<ModalLayerProps, "closesOthers" | "overAnyPage"> & {
  visible: boolean;
  closeAction?: () => void;
  title?: string;
  children?: ReactNode;
  noHeader?: boolean;
  top?: number;
  /**
   * Zero is kept as it is, so content can reach the very edge. Any other value is replaced by what
   * `useFootEdge` returns for it.
   */
  bottom?: number;
  left?: number;
  right?: number;
  onShow?: () => void;
  /**
   * Runs on back and Escape, and also when a followed link closes a modal that isn't
   * `overAnyPage`. This lets `closeAction` stand for an answer. If it is absent, the link falls
   * back to `closeAction`, but back and Escape don't.
   */
  onRequestClose?: () => void;
  accessibilityLabel?: string;
};

/** A full page laid over the current screen, under the app header with a close button. */
export const PageModal = ({
  visible,
  closeAction,
  closesOthers,
  overAnyPage,
  title = "",
  children,
  noHeader = false,
  top = 0,
  bottom = 40,
  left = 20,
  right = 20,
  onShow,
  onRequestClose,
  accessibilityLabel = "PageModal",
}: PageModalProps) => {
  const { navigation } = useAppNavigation();
  const { height } = useWindowDimensions();
  const isStill = useReducedMotion();
  // Counts as 0 where no safe-area provider is above. It matters only without a header, when the
  // content itself must clear the inset: a `top` of 0 with an inset of 47 gives 47, and a `top` of
  // 60 stays 60.
  const clock = use(SafeAreaInsetsContext)?.top ?? 0;
  const edge = useFootEdge(bottom);
  const foot = bottom && edge;
  const handleBack = useIsModalParam(visible);
  // The caller is told first, then the handler gets the event.
  const goBack = (event?: NativeSyntheticEvent<unknown>) => {
    onRequestClose?.();
    handleBack(event);
  };
  return (
    <ModalLayer
      visible={visible}
      closeAction={closeAction}
      leave={onRequestClose ?? closeAction}
      closesOthers={closesOthers}
      overAnyPage={overAnyPage}
      slides={!isStill}
      accessibilityLabel={accessibilityLabel}
      onShow={onShow}
      onBack={goBack}
      onEscape={goBack}
    >
      {/* A scroll position of its own: otherwise scrolling here would also fade the header of the page underneath. */}
      <ScrollPositionProvider>
        <View style={styles.dim}>
          <View style={[styles.page, { height }]}>
            {noHeader ? (
              <PageStatusBar />
            ) : (
              <AppHeaderNavigation
                navigation={navigation}
                route={{ params: { onClose: closeAction, hideBox: true } }}
                options={{ title }}
              />
            )}
            <View
              style={[
                styles.content,
                {
                  paddingTop: noHeader ? Math.max(top, clock) : top,
                  paddingBottom: foot,
                  paddingLeft: left,
                  paddingRight: right,
                },
              ]}
            >
              {/* Replaces the height of the page's tab bar, which this modal covers. */}
              <BottomTabBarHeightContext value={foot}>{children}</BottomTabBarHeightContext>
            </View>
          </View>
        </View>
      </ScrollPositionProvider>
    </ModalLayer>
  );
};

/**
 * The two digits appended are the alpha channel, so the palette colour must be a six-digit hex
 * value. 4D is 77 of 255, about 30 % opaque, and BF about 75 %.
 */
const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: `${ColorPalette.pureBlack}4D` },
  page: { justifyContent: "center", backgroundColor: `${ColorPalette.pureBlack}BF` },
  content: { flex: 1, backgroundColor: ColorPalette.white },
});
