import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { GlobalMessageBanner } from "@/ui/containers/banners/GlobalMessageBanner";

type ErrorProps = {
  children?: ReactNode;
  custom?: StyleProp<ViewStyle>;
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
};

/** The message of a form that was refused. */
const FormError = ({ children, custom, top = 10, bottom = 20, left = 0, right = 0 }: ErrorProps) => (
  <View
    accessibilityRole="alert"
    accessibilityLiveRegion="polite"
    style={[{ marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }, custom]}
  >
    <GlobalMessageBanner style="error-content" message={children} />
  </View>
);

export { FormError as Error };
