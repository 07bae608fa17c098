import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import type { BoxItem, BoxRecord, RichText } from "@/types";
import { StatusMessage, type StatusMessageStyle } from "@/ui/containers/banners/StatusMessage";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { parseHtmlTree } from "@/ui/elements/text/richText";

export type BoxMessageProps = {
  /** "error", "warning", "success", "general" or "pre-order". */
  modalType?: string;
  /** Plain text, or rich text of which only the first tree is shown. */
  modalMessage?: RichText | null;
  /** The cart shows errors only. */
  isBoxCart?: boolean;
  displayedBox?: BoxRecord | null;
  selection?: BoxItem;
  addons?: BoxItem[];
};

const looks: Record<string, StatusMessageStyle> = {
  error: "error",
  warning: "warning",
  success: "icon",
  general: "default",
  "pre-order": "preOrder",
};

/** A message about the box as it was when the message was mounted. It disappears for good once the box changes. */
export const BoxMessage = ({
  modalType = "",
  modalMessage,
  isBoxCart = false,
  displayedBox,
  selection,
  addons,
}: BoxMessageProps) => {
  const [first] = useState({ displayedBox, selection, addons });
  const [isOutdated, setIsOutdated] = useState(false);
  const hasChanged =
    first.displayedBox !== displayedBox || first.selection !== selection || first.addons !== addons;
  if (hasChanged && !isOutdated) setIsOutdated(true);

  if (isOutdated || hasChanged || !modalMessage?.length) return null;
  if (isBoxCart && modalType !== "error") return null;
  const icon =
    modalType === "success" ? (
      <CachedImage source={{ uri: `${settings.staticAssetHost}elements/ok-icon.png` }} style={styles.icon} />
    ) : undefined;
  return (
    <View role={modalType === "error" ? "alert" : undefined} style={styles.message}>
      <StatusMessage style={looks[modalType]} icon={icon}>
        {typeof modalMessage === "string" ? modalMessage : parseHtmlTree(modalMessage[0], "FoldGrotesquePro")}
      </StatusMessage>
    </View>
  );
};

const styles = StyleSheet.create({
  message: { alignSelf: "stretch", marginTop: 20, marginHorizontal: 20 },
  icon: { width: 24, height: 24 },
});
