/*
 * Renders a button whose look is put together from styles looked up by its style, type and state,
 * alone and joined. An accepted press goes to `onPress` and then to the analytics log, while a
 * press on a disabled button goes to `disabledButtonCB` alone. While the button is loading, a
 * spinner replaces the icon and the text, and presses are blocked.
 */
import { Children, type ComponentType, type ReactNode } from "react";
import {
  type GestureResponderEvent,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { Spinner } from "@/ui/elements/shared/Spinner";
import type { LogClickData } from "@/ui/logClickData";
import {
  type ButtonIconProps,
  ButtonSize,
  ButtonState,
  ButtonStyle,
  ButtonType,
  buttonStylesSheet,
  containerStyle,
  iconProps,
  labelStyles,
  spinnerColors,
} from "./buttonStyles";

/**
 * Passed on so that callers can import the button and the names for its props from one place.
 */
export { ButtonSize, ButtonState, ButtonStyle, ButtonType, buttonStylesSheet };

type ValueOf<T> = T[keyof T];

type Props = {
  children?: ReactNode;
  style?: ValueOf<typeof ButtonStyle>;
  size?: ValueOf<typeof ButtonSize>;
  /** Also takes a `ButtonStyle`, whose styles are then added. */
  type?: ValueOf<typeof ButtonType> | ValueOf<typeof ButtonStyle> | "disabled";
  isFullWidth?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  Icon?: ComponentType<ButtonIconProps>;
  onPress?: (event: GestureResponderEvent) => void;
  logClickData?: LogClickData;
  /**
   * Without it, the text among the children names the button, also while the spinner hides that
   * text.
   */
  accessibilityLabel?: string;
  /**
   * Overrides the built-in styles, except for the top and bottom margins: `top` and `bottom` come
   * later and set these even when they are 0.
   */
  custom?: StyleProp<ViewStyle>;
  customText?: StyleProp<TextStyle>;
  top?: number;
  bottom?: number;
  /** Called when the button is pressed while it is disabled. */
  disabledButtonCB?: () => void;
  testID?: string;
};

export const Button = ({
  children,
  style = ButtonStyle.Primary,
  size = ButtonSize.Small,
  type = ButtonType.Default,
  isFullWidth = false,
  isDisabled = false,
  isLoading = false,
  Icon,
  onPress,
  logClickData,
  accessibilityLabel,
  custom,
  customText,
  top = 0,
  bottom = 0,
  disabledButtonCB,
  testID,
}: Props) => {
  const state = isLoading ? ButtonState.Loading : isDisabled ? ButtonState.Disabled : ButtonState.Active;
  // The three names are joined without a separator, so the keys in `buttonStyles` must keep the
  // order style, type, state. A combination without an entry in `labelStyles` or `iconProps` gives
  // undefined, which adds nothing to a style array or a spread.
  const look = style + type + state;
  // A disabled button with a callback has to stay pressable, because the touchable would otherwise
  // drop the press before `press` could pass it on.
  const takesNoPress = isLoading || (isDisabled && !disabledButtonCB);

  const press = (event: GestureResponderEvent) => {
    // Reached only if there is a `disabledButtonCB`, since the touchable blocks the press
    // otherwise. The return keeps a refused press out of the log.
    if (isDisabled) {
      disabledButtonCB?.();
      return;
    }
    onPress?.(event);
    // Comes after the handler, so nothing is logged if `onPress` throws. The log isn't awaited.
    if (logClickData) logEvent(logClickData.eventName, logClickData.data);
  };

  return (
    <TouchableOpacity
      activeOpacity={0.98}
      disabled={takesNoPress}
      onPress={press}
      hitSlop={size === ButtonSize.Mini ? 7 : 1}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? labelText(children)}
      aria-busy={isLoading}
      testID={testID}
      style={[
        buttonStylesSheet.base,
        containerStyle(size),
        containerStyle(style),
        containerStyle(type),
        containerStyle(state),
        containerStyle(style + type),
        containerStyle(look),
        isFullWidth && buttonStylesSheet.fullWidth,
        custom,
        { marginTop: top, marginBottom: bottom },
      ]}
    >
      {isLoading ? (
        <Spinner size={size === ButtonSize.Mini ? "mini" : "medium"} {...spinnerColors[type]} />
      ) : (
        <View style={buttonStylesSheet.content}>
          {Icon && (
            <View style={buttonStylesSheet.icon}>
              <Icon {...iconProps.base} {...iconProps[size]} {...iconProps[look]} />
            </View>
          )}
          <Text style={[labelStyles.base, labelStyles[size], labelStyles[look], customText]}>{children}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
};

/**
 * Joins the direct children that are strings or numbers: `Pay {5} now` gives "Pay 5 now". Text
 * inside nested elements is left out, and children without any text give an empty string.
 */
const labelText = (children: ReactNode) =>
  Children.toArray(children)
    .filter((part) => typeof part === "string" || typeof part === "number")
    .join("");
