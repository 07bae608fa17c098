/*
 * Draws a bottom sheet: a rounded white panel with a drag handle, an optional header and a
 * scroller for the children, all wrapped in SheetPresenter. The component doesn't hide itself: its
 * ways of closing call `closeAction`, and the sheet stays until the owner lowers `visible`. Two
 * measured heights decide whether the content scrolls, and that decides where a drag may begin.
 * Children reach `setIsKept` through KeepSheetOpenContext and can thereby suspend the closing that
 * follows when the app becomes inactive.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from "react-native";
import { KeyboardScrollView } from "@/platform/keyboard";
import { lifecycle } from "@/platform/lifecycle";
import type { Badge } from "@/types";
import { BookTagPill } from "@/ui/elements/product/BookTagPill";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useFootEdge } from "@/ui/useFootEdge";
import { KeepSheetOpenContext } from "./keepSheetOpen";
import { ModalHandle } from "./ModalHandle";
import { SheetPresenter } from "./SheetPresenter";

export type SlideModalProps = {
  visible: boolean;
  /** The member asks to close; the owner answers by setting `visible` to false. */
  closeAction?: () => void;
  children?: ReactNode;
  title?: string;
  /**
   * Takes the header's place before `childrenForBadges`, which in turn comes before `title`. With
   * `noHeader` none of the three is drawn, though `title` still labels the sheet for
   * accessibility.
   */
  forBadgeData?: Badge;
  childrenForBadges?: ReactNode;
  noHeader?: boolean;
  customHeader?: StyleProp<ViewStyle>;
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  handleTop?: number;
  handleBottom?: number;
  scrollableContent?: boolean;
  lockHeight?: boolean;
  /**
   * Switches off dragging and the escape action. A press on the backdrop and the app's inactive
   * state don't consult it, so they can still call `closeAction`.
   */
  isLocked?: boolean;
  closeByTouchOutside?: boolean;
  /** For a sheet that a press has opened, maybe in a modal that doesn't contain it: asks that modal to close first. */
  closesOthers?: boolean;
  borderWidth?: number;
  customModalStyle?: StyleProp<ViewStyle>;
  name?: string;
};

/** A sheet that rises from the bottom edge over the dimmed screen. */
export const SlideModal = ({
  visible,
  closeAction,
  children,
  title = "",
  forBadgeData,
  childrenForBadges,
  noHeader = false,
  customHeader,
  left = 20,
  right = 20,
  top = 20,
  bottom = 40,
  handleTop = 20,
  handleBottom = 20,
  scrollableContent = false,
  lockHeight = false,
  isLocked = false,
  closeByTouchOutside = false,
  closesOthers,
  borderWidth,
  customModalStyle,
}: SlideModalProps) => {
  // The panel leaves at least 60 points of the window free: in a window 800 high it grows to 740
  // at most, and `lockHeight` makes it exactly that high.
  const maxHeight = useWindowDimensions().height - 60;
  // Both start at 0, so nothing scrolls before the first measurement unless `scrollableContent` is
  // set. The spare point absorbs rounding: a frame of 300 with content of 300.5 stays still, while
  // content of 500 scrolls.
  const [height, setHeight] = useState({ frame: 0, content: 0 });
  // Content that scrolls can't be swiped down to close the sheet, so only content that is too tall scrolls.
  const scrolls = scrollableContent || height.content > height.frame + 1;
  // A ref is enough because `canDrag` reads it at the moment it is called; holding the handle
  // needs no new render.
  const isHandleHeld = useRef(false);
  const holdHandle = (isHeld: boolean) => {
    isHandleHeld.current = isHeld;
  };

  const [isKept, setIsKept] = useState(false);
  // Subscribed only while the sheet is visible and not kept open, so a hidden sheet doesn't ask
  // its owner to close. A new `closeAction` renews the subscription, which keeps the handler from
  // calling an outdated one.
  useEffect(() => {
    if (!visible || isKept) return;
    return lifecycle.subscribe((state) => {
      if (state === "inactive") closeAction?.();
    });
  }, [visible, isKept, closeAction]);

  const edge = useFootEdge(bottom);
  // A `bottom` of 0 stays 0 whatever `edge` is, so a caller can let the content reach the panel's
  // lower edge.
  const paddings = {
    paddingLeft: left,
    paddingRight: right,
    paddingTop: top,
    paddingBottom: bottom && edge,
  };
  return (
    <SheetPresenter
      visible={visible}
      closeAction={closeAction}
      closesOthers={closesOthers}
      onEscape={isLocked ? undefined : closeAction}
      accessibilityLabel={title || undefined}
      canDrag={() => !isLocked && (!scrolls || isHandleHeld.current)}
      onSwipeDown={() => closeAction?.()}
      onBackdropPress={closeByTouchOutside ? closeAction : undefined}
      style={customModalStyle}
    >
      <View
        style={[
          styles.panel,
          { borderWidth, maxHeight },
          lockHeight && { height: maxHeight },
          !isLocked && styles.draggable,
        ]}
      >
        <View
          onStartShouldSetResponder={() => true}
          onResponderGrant={() => holdHandle(true)}
          onResponderRelease={() => holdHandle(false)}
          onResponderTerminate={() => holdHandle(false)}
        >
          <ModalHandle top={handleTop} bottom={handleBottom} />
        </View>
        {!noHeader && (
          <View style={[styles.header, customHeader]}>
            {forBadgeData ? (
              <BookTagPill badge={forBadgeData} />
            ) : (
              (childrenForBadges ?? (
                <Label2 headingLevel={title ? 2 : undefined} left={left} right={right} bottom={0}>
                  {title}
                </Label2>
              ))
            )}
          </View>
        )}
        <KeyboardScrollView
          testID="sheet-content"
          scrollEnabled={scrolls}
          showsVerticalScrollIndicator={false}
          onLayout={({ nativeEvent }) => {
            const frame = nativeEvent.layout.height;
            // Frame and content are reported by separate events, so each update carries over the
            // other height from the latest state.
            setHeight(({ content }) => ({ frame, content }));
          }}
          onContentSizeChange={(_width, content) => setHeight(({ frame }) => ({ frame, content }))}
          style={styles.scroller}
          contentContainerStyle={[!scrollableContent && styles.content, paddings]}
        >
          <KeepSheetOpenContext value={setIsKept}>{children}</KeepSheetOpenContext>
        </KeyboardScrollView>
      </View>
    </SheetPresenter>
  );
};

/**
 * `overflow: "hidden"` on the panel makes the white header and scroller follow its rounded upper
 * corners.
 */
const styles = StyleSheet.create({
  panel: {
    width: "100%",
    overflow: "hidden",
    backgroundColor: ColorPalette.white,
    borderColor: ColorPalette.white,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  // A mouse that pulls the sheet must not select its text, which would end the pull.
  draggable: { userSelect: "none" } as ViewStyle,
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingBottom: 20,
    zIndex: 1,
    backgroundColor: ColorPalette.white,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  content: { flexWrap: "wrap", alignContent: "stretch", backgroundColor: ColorPalette.white },
  scroller: { backgroundColor: ColorPalette.white },
});
