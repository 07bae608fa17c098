/*
 * Puts the given content in a `SlideModal` without a header that also closes on a touch outside;
 * the caller owns `visible`, so the drawer stays open until `closeAction` makes the caller change
 * it.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";

type BottomDrawerProps = {
  visible: boolean;
  closeAction: () => void;
  content: ReactNode;
  /** The kind of content: a list of chapters scrolls. */
  drawerContent?: string;
};

export const BottomDrawer = ({ visible, closeAction, content, drawerContent }: BottomDrawerProps) => (
  <SlideModal
    visible={visible}
    closeAction={closeAction}
    closeByTouchOutside
    noHeader
    top={0}
    scrollableContent={drawerContent === "chapterSelect"}
  >
    <View style={{ width: "100%" }}>{content}</View>
  </SlideModal>
);
