import { StyleSheet, View } from "react-native";
import { P1, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

interface Props {
  children: string;
  /** Used while the second tier is still in progress. */
  isSmall?: boolean;
}

/** The banner above the first tier's badges that the member hasn't completed. */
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
