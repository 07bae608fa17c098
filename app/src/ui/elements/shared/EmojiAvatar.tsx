/*
 * Shows a member's avatar as an SVG from the static asset host, with an edit link under it only
 * when there is an `editAction`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "./SVGImage";

type Props = {
  avatarImage?: string | null;
  editAction?: () => void;
  /**
   * Goes to the margin above the block and also to the link's own `top`, so changing it moves
   * both.
   */
  top?: number;
  width?: string;
  height?: string;
  custom?: StyleProp<ViewStyle>;
};

export const EmojiAvatar = ({
  avatarImage,
  editAction,
  top = 12,
  width = "80",
  height = "80",
  custom,
}: Props) => {
  // An empty name falls back to "happy" just as null does, so the address is never left without a
  // file name.
  const name = avatarImage || "happy";
  return (
    <View style={[look.block, { marginTop: top }, custom]}>
      <SVGImage uri={`${settings.staticAssetHost}Readicons/${name}.svg`} width={width} height={height} />
      {editAction && (
        <Link size={16} top={top} accessibilityLabel={`ChangeAvatar${name}`} onPress={editAction}>
          Edit avatar
        </Link>
      )}
    </View>
  );
};

const look = StyleSheet.create({
  block: { alignItems: "center", justifyContent: "center", marginBottom: 32 },
});
