import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { HeaderAndSubheader, type HeaderSize } from "@/ui/elements/text/Headers";

type SuccessContentProps = {
  image?: ReactNode;
  hed: string;
  dek: string;
  size?: HeaderSize;
  accessibilityLabel?: string;
  /** The buttons and links, one below the other. */
  children: ReactNode;
};

/** What the sheets show that follow a finished flow. */
export const SuccessContent = ({
  image,
  hed,
  dek,
  size = "h2",
  accessibilityLabel,
  children,
}: SuccessContentProps) => (
  <View accessibilityLabel={accessibilityLabel} style={styles.sheet}>
    {image}
    <View style={styles.text}>
      <HeaderAndSubheader size={size} hed={hed} dek={dek} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  sheet: { width: "100%", alignItems: "center", gap: 20 },
  text: { width: "100%" },
});
