import { StyleSheet, View } from "react-native";
import { P1, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Props {
  children: string;
  /** Beside a tier that is still open. */
  isSmall?: boolean;
}

/** The banner over the badges that a member has left open in the first tier. */
export const BraggingRights = ({ children, isSmall = false }: Props) => {
  const Paragraph = isSmall ? P2Alt : P1;
  return (
    <View style={styles.banner}>
      <Paragraph center>{children}</Paragraph>
    </View>
  );
};

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 2,
    backgroundColor: ColorPalette.gray1,
  },
});
