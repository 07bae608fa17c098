/*
 * Draws one choice of a group as a radio button and reports a press to its caller. The selection
 * is held outside: the caller passes `selectedPlan`, and the button compares it with its own
 * `plan` to pick colours, the checked state and the text below. A choice can be a plan object or a
 * plain value such as a string, so plan fields are read defensively. The account and the region
 * matter only for the price on the offer badge.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Plan } from "@/types";
import { H2, H4, H5, H6, Label3, P1, P2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Each line is left out when its text is empty. A price of 0 is still shown, as "$0": only
 * undefined and an empty string hide it.
 */
export type PlanSelectData = {
  /** The text of a bar across the top. */
  hed?: string;
  title?: string;
  /** Without the dollar sign. */
  price?: string | number;
  /**
   * Stands below the price but doesn't depend on it.
   */
  unit?: string;
  /**
   * Set with space above and below, for a button that has this text in place of a title and price.
   */
  soleContent?: string;
  /** Only for plans that bring more credits than months. */
  detail?: string;
  /** Shown under the button while it is active. */
  hiddenText?: string;
};

/**
 * `Choice` ties the three together: what is compared with `selectedPlan` is also what `action`
 * receives.
 */
type PlanSelectButtonProps<Choice> = {
  plan: Choice;
  data: PlanSelectData;
  selectedPlan?: Choice | null;
  action?: (plan: Choice) => void;
  /**
   * An upper limit, not a fixed width: the frame grows and shrinks with its row up to this.
   */
  width?: ViewStyle["maxWidth"];
  custom?: StyleProp<ViewStyle>;
  onLongPress?: () => void;
  /**
   * Adds the badge on the upper border, and 16 more above the title to make room for it.
   */
  showG2MOffer?: boolean;
  logClickData?: { eventName: string };
};

/**
 * Identity settles strings and other plain keys. Plans are matched by id as well, so a plan that
 * was read again, as a new object with another price, stays selected.
 */
const isSameChoice = (plan: unknown, selected: unknown) => {
  // A string has no `id`, so this is undefined for it and only identity can match.
  const id = (plan as Partial<Plan> | null | undefined)?.id;
  // Without the check on `id`, two different objects that both lack one would match, as undefined
  // equals undefined.
  return plan === selected || (Boolean(id) && id === (selected as Partial<Plan> | null)?.id);
};

/** One of several choices, such as plans. */
export const PlanSelectButton = <Choice,>({
  plan,
  data: { hed, title, price, unit, soleContent, detail, hiddenText },
  selectedPlan,
  action,
  width,
  custom,
  onLongPress,
  showG2MOffer = false,
  logClickData,
}: PlanSelectButtonProps<Choice>) => {
  // Stays undefined while there is no account; then `canadaMode` alone decides the price.
  const countryCode = useAccount()?.account?.countryCode;
  const { canadaMode } = useRegion();
  const isActive = isSameChoice(plan, selectedPlan);
  const ink = { color: isActive ? ColorPalette.primary5 : ColorPalette.black };
  // The defaults make a choice without these fields compare 0 < 0, which hides `detail`. A plan
  // with 12 cycles and 13 credits shows it.
  const { cycles = 0, credits = 0 } = (plan ?? {}) as Partial<Plan>;
  // Either sign of Canada is enough, so an account from elsewhere also sees 9.99 in `canadaMode`.
  const firstMonth = countryCode === "CA" || canadaMode ? "9.99" : "5";

  // Runs on every press, also when the choice is already active, so `action` must bear being
  // called again with the same plan.
  const press = () => {
    if (logClickData) logEvent(logClickData.eventName);
    action?.(plan);
  };

  return (
    <View style={[styles.frame, { maxWidth: width }, custom]}>
      <Pressable
        accessibilityRole="radio"
        aria-checked={isActive}
        onPress={press}
        onLongPress={onLongPress}
        style={({ pressed }) => [styles.button, isActive && styles.active, pressed && styles.pressed]}
      >
        {hed ? (
          <View style={[styles.hed, isActive && styles.hedActive]}>
            <H6 center custom={{ color: isActive ? ColorPalette.white : ColorPalette.black }}>
              {hed}
            </H6>
          </View>
        ) : null}
        <View style={styles.content}>
          {title ? (
            <H4 center top={showG2MOffer ? 16 : 0} custom={ink}>
              {title}
            </H4>
          ) : null}
          {price !== undefined && price !== "" ? <H2 center custom={ink}>{`$${price}`}</H2> : null}
          {unit ? (
            <P2 center custom={ink}>
              {unit}
            </P2>
          ) : null}
          {soleContent ? (
            <H5 center top={16} bottom={16} custom={ink}>
              {soleContent}
            </H5>
          ) : null}
          {detail && cycles < credits ? (
            <H6 center top={8} custom={ink}>
              {detail}
            </H6>
          ) : null}
        </View>
      </Pressable>
      {showG2MOffer && (
        <View pointerEvents="none" style={styles.badgeLine}>
          <View style={[styles.badge, isActive && styles.badgeActive]}>
            <Label3 custom={styles.badgeText}>{`First month - $${firstMonth}`}</Label3>
          </View>
        </View>
      )}
      {hiddenText && isActive ? (
        <P1 center top={12} custom={styles.hiddenText}>
          {hiddenText}
        </P1>
      ) : null}
    </View>
  );
};

/**
 * The button hides its overflow so that the bar across the top follows the rounded corners. The
 * badge therefore lies outside the button, where it isn't cut off, and lets touches through to it.
 */
const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  button: {
    flexGrow: 1,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
  },
  pressed: { opacity: 0.98 },
  active: { borderColor: ColorPalette.primary5 },
  hed: { paddingVertical: 6, paddingHorizontal: 8, backgroundColor: ColorPalette.gray2 },
  hedActive: { backgroundColor: ColorPalette.primary5 },
  content: { flexGrow: 1, justifyContent: "center", paddingVertical: 16, paddingHorizontal: 8 },
  // The badge lies on the upper border. It grows upwards with larger text, and would otherwise cover the title.
  badgeLine: {
    position: "absolute",
    bottom: "100%",
    marginBottom: -11,
    left: 0,
    right: 0,
    alignItems: "center",
  },
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: ColorPalette.gray4,
  },
  badgeActive: { backgroundColor: ColorPalette.primary5 },
  badgeText: { color: ColorPalette.white },
  hiddenText: { fontSize: 15 },
});
