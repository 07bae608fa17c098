import { View } from "react-native";
import { buttonStylesSheet } from "@/ui/elements/form/Button";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";

/** Stands in for the buttons of a product that is still loading. */
export const PdActionsSkeleton = () => (
  <ActionWrapper top={100} bottom={0} custom={{ width: "100%" }}>
    <View
      style={[
        buttonStylesSheet.base,
        buttonStylesSheet.small,
        buttonStylesSheet.fullWidth,
        buttonStylesSheet.secondary,
      ]}
    />
  </ActionWrapper>
);
