import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { FixedWrapper } from "@/ui/containers/banners/FixedWrapper";
import { useClearActionBar } from "@/ui/containers/banners/footHeights";

type FixedWrapperWithHeightProps = {
  children?: ReactNode;
  position?: "top" | "bottom";
  paddingTop?: number;
  paddingBottom?: number;
  style?: StyleProp<ViewStyle>;
};

/** The bar that holds the buttons of the box's pages; its parent must end where the screen does. */
export const FixedWrapperWithHeight = ({
  children,
  position = "bottom",
  paddingTop = 20,
  paddingBottom = 40,
  style,
}: FixedWrapperWithHeightProps) => {
  const [height, setHeight] = useState(0);
  useClearActionBar(position === "bottom" && height ? height + paddingTop + paddingBottom : 0);
  return (
    <FixedWrapper position={position} top={paddingTop} bottom={paddingBottom}>
      <View
        style={[styles.content, style]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </FixedWrapper>
  );
};

const styles = StyleSheet.create({ content: { flex: 1 } });
