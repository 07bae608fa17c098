/*
 * Lets the user choose one entry from a list, through a row that unfolds into a wheel on iOS and
 * through the open picker elsewhere. The choice is kept as text in `selection`, which starts from
 * `selectedValue` and follows it whenever that prop changes. `findChoice` turns this text back
 * into an entry for the row and the picker. A choice in the picker folds the wheel, updates
 * `selection` and then tells the owner, so the field shows it even if the owner passes nothing
 * back.
 */
import { useState } from "react";
import {
  Keyboard,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { ArrowDropdown } from "@/ui/elements/icons/ArrowDropdown";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { useLayoutMotion } from "@/ui/elements/shared/useLayoutMotion";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { styles as textStyles } from "@/ui/theme/textStyles";
import { FloatingLabel } from "./FloatingLabel";
import { type FieldSize, fieldSizeStyles } from "./fieldSize";
import { isChoice, type SelectEntry, type SelectValue } from "./pickerItems";
import { ValuePicker } from "./ValuePicker";

export type { SelectEntry };

type DynamicSelectProps = {
  data?: SelectEntry[];
  selectedValue?: SelectValue;
  label?: string;
  /** True marks the field without a message. */
  error?: boolean | string;
  size?: FieldSize;
  /**
   * Blocks choosing, not looking: the row on iOS still opens the wheel.
   */
  isDisabled?: boolean;
  custom?: StyleProp<ViewStyle>;
  /**
   * Gets a number whenever the chosen value reads as one, even if the entry holds it as text: "5"
   * arrives as 5.
   */
  handleChangeSelection?: (value: string | number) => void;
  logClickData?: string;
};

/**
 * Serves both as the stored selection when no value is given and as the last resort for the shown
 * text.
 */
const NOTHING_CHOSEN = "Select";
/**
 * Only null and undefined count as no value, so 0 becomes "0" and can be a real choice.
 */
const textOf = (value: SelectValue) =>
  value === undefined || value === null ? NOTHING_CHOSEN : String(value);

/**
 * "12" becomes 12, while "May" gives NaN and stays text.
 */
const asNumberWhenItReadsAsOne = (text: string) => {
  const number = Number(text);
  return Number.isNaN(number) ? text : number;
};

/**
 * The first real choice decides how the whole list is compared, so a list should not mix text and
 * numbers. Text values must match exactly: "05" is not found by "5". In a list of numbers the
 * selection "5" is turned into 5 first. An empty list finds nothing.
 */
const findChoice = (data: SelectEntry[], selection: string) => {
  const choices = data.filter(isChoice);
  const comparesAsText = typeof choices[0]?.value === "string";
  const wanted = asNumberWhenItReadsAsOne(selection);
  return choices.find(({ value }) => (comparesAsText ? String(value) === selection : value === wanted));
};

// Only the iOS picker is a wheel too tall to stand open in a form; the others open by themselves.
const folds = Platform.OS === "ios";

export const DynamicSelect = ({
  data = [],
  selectedValue,
  label,
  error,
  size = "full",
  isDisabled = false,
  custom,
  handleChangeSelection,
  logClickData,
}: DynamicSelectProps) => {
  const given = textOf(selectedValue);
  // The last value from the owner, kept apart from the user's choice. If the owner stays at 5 and
  // the user picks 6, 6 remains; once the owner passes 7, 7 replaces it. Comparing with
  // `selection` instead would undo the user's choice on the next render.
  const [lastGiven, setLastGiven] = useState(given);
  const [selection, setSelection] = useState(given);
  const [isExpanded, setIsExpanded] = useState(false);
  if (given !== lastGiven) {
    // Setting state while rendering makes React render again at once, so the old choice is never
    // painted. The condition is false on the second pass, which ends the loop.
    setLastGiven(given);
    setSelection(given);
  }

  const choice = findChoice(data, selection);
  // With nothing chosen the label stands in the row as a placeholder. The floating label then
  // stays away, unless there is an error, so that the same words don't show twice.
  const shownText = choice?.label ?? label ?? NOTHING_CHOSEN;
  const hasError = Boolean(error);

  const slide = useLayoutMotion();
  // Calls `slide` before the state changes, for opening and closing alike. Where the picker
  // doesn't fold, `isExpanded` has no effect on what is drawn.
  const fold = (expand: boolean) => {
    slide();
    setIsExpanded(expand);
  };

  return (
    <View style={[fieldSizeStyles[size], custom]}>
      <View>
        <View style={[styles.box, hasError && styles.boxWithError]}>
          {folds && !isExpanded && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={label && label !== shownText ? `${label}, ${shownText}` : shownText}
              aria-expanded={false}
              onPress={() => {
                // Otherwise the wheel would open behind the keyboard.
                Keyboard.dismiss();
                fold(true);
                if (logClickData) logEvent(logClickData, {});
              }}
              style={({ pressed }) => [styles.collapsedRow, pressed && styles.pressed]}
            >
              <Text
                numberOfLines={1}
                style={[textStyles.inputs, styles.shownText, !choice && styles.placeholder]}
              >
                {shownText}
              </Text>
              <ArrowDropdown size={16} />
            </Pressable>
          )}
          {/* A wheel that is only out of sight could still be turned by a screen reader. */}
          {(!folds || isExpanded) && (
            <ValuePicker
              data={data}
              choice={choice}
              placeholder={shownText}
              accessibilityLabel={label}
              isDisabled={isDisabled}
              onChoose={(value) => {
                // Kept as text like the value from the owner, so that both go through the same
                // lookup.
                const chosen = String(value);
                fold(false);
                setSelection(chosen);
                handleChangeSelection?.(asNumberWhenItReadsAsOne(chosen));
              }}
            />
          )}
        </View>
        {label && (shownText !== label || hasError) ? (
          <FloatingLabel hasError={hasError}>{label}</FloatingLabel>
        ) : null}
      </View>
      {hasError && error !== true && (
        <LiveRegion>
          <P3 top={4} left={8} custom={{ color: ColorPalette.red }}>
            {error}
          </P3>
        </LiveRegion>
      )}
    </View>
  );
};

/**
 * The error style changes only the border's colour, so the field keeps its size when an error
 * comes or goes.
 */
const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 3,
    backgroundColor: ColorPalette.white,
    alignItems: "stretch",
  },
  boxWithError: { borderColor: ColorPalette.error6 },
  collapsedRow: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    minHeight: 54,
    padding: 16,
  },
  pressed: { opacity: 0.98 },
  shownText: { color: ColorPalette.black, flexShrink: 1 },
  placeholder: { color: ColorPalette.gray4 },
});
