/*
 * Centres a card over the dimmed screen, with a close button in the corner and the caller's
 * content below. `ModalLayer` decides when it may show. The button and Escape call `closeAction`,
 * while the back control goes to the handler from `useIsModalParam`. The dimmed area has no press
 * handler, so a tap beside the card doesn't close it.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ModalLayer, type ModalLayerProps } from "./ModalLayer";
import { useIsModalParam } from "./useIsModalParam";

type PopupWithBackgroundProps = Pick<ModalLayerProps, "overAnyPage"> & {
  visible: boolean;
  /**
   * Also runs when a followed link closes the popup, since no separate `leave` is passed on. With
   * `overAnyPage` the popup is put off instead.
   */
  closeAction: () => void;
  children?: ReactNode;
  /**
   * Replaces only the picture: the press and the label "Close" stay the same.
   */
  rightIcon?: ReactNode;
  width?: number;
  /**
   * Limited by the screen: the default of 440 becomes 400 where only 400 is available.
   */
  height?: number;
  accessibilityLabel?: string;
};

/** A card in the middle of the dimmed screen. */
export const PopupWithBackground = ({
  visible,
  closeAction,
  overAnyPage,
  children,
  rightIcon = <CloseX />,
  width,
  height = 440,
  accessibilityLabel = "PopupWithBackground",
}: PopupWithBackgroundProps) => {
  const handleBack = useIsModalParam(visible);
  return (
    <ModalLayer
      visible={visible}
      closeAction={closeAction}
      overAnyPage={overAnyPage}
      accessibilityLabel={accessibilityLabel}
      onBack={handleBack}
      onEscape={closeAction}
    >
      <View style={styles.dim}>
        <View style={[styles.card, { width, height }]}>
          <View style={styles.header}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close"
              hitSlop={6}
              onPress={closeAction}
              style={({ pressed }) => [styles.close, pressed && styles.pressed]}
            >
              {rightIcon}
            </Pressable>
          </View>
          <View style={styles.body}>{children}</View>
        </View>
      </View>
    </ModalLayer>
  );
};

/**
 * The body takes the height the header leaves and may shrink, so tall content doesn't stretch the
 * card. The close button is 32 wide, and its `hitSlop` of 6 on each side makes the touch target
 * 44.
 */
const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: ColorPalette.modalBG },
  card: {
    maxWidth: "100%",
    maxHeight: "100%",
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ColorPalette.gray2,
    backgroundColor: ColorPalette.white,
  },
  header: { flexGrow: 0, flexDirection: "row", justifyContent: "flex-end", padding: 4 },
  close: {
    ...Shadow.clickableItemShadow,
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: ColorPalette.gray2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ColorPalette.white,
  },
  pressed: { opacity: 0.98 },
  body: { flexGrow: 1, flexShrink: 1, paddingTop: 20, paddingBottom: 0 },
});
