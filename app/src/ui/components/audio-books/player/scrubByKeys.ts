import type { ViewProps } from "react-native";
import { setTimeDisplay } from "@/services/audio/audioFormat";

/** Seconds for each press of an arrow, or each step of a screen reader. */
const STEP = 15;

type KeyEvent = { key: string; preventDefault: () => void };
type MouseDown = { currentTarget: { focus: (options: { focusVisible: boolean }) => void } };

interface Scrub {
  value: number;
  total: number;
  onChange: (seconds: number) => void;
}

/** The properties that make a track a slider for keyboards and screen readers. */
export const scrubByKeys = ({ value, total, onChange }: Scrub) => {
  const move = (step: number) => onChange(Math.min(Math.max(value + step, 0), total));
  const steps: Record<string, number> = { ArrowLeft: -STEP, ArrowRight: STEP };
  return {
    accessible: true,
    tabIndex: 0,
    accessibilityRole: "adjustable",
    accessibilityLabel: "Position",
    "aria-valuemin": 0,
    "aria-valuemax": Math.round(total),
    "aria-valuenow": Math.round(value),
    "aria-valuetext": setTimeDisplay(value),
    accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
    onAccessibilityAction: ({ nativeEvent }) => move(nativeEvent.actionName === "increment" ? STEP : -STEP),
    // The browser would move the focus here once a pull has begun. The player around would lose it, which ends the pull.
    // Without the option, Safari would draw a focus ring.
    onMouseDown: ({ currentTarget }: MouseDown) => currentTarget.focus({ focusVisible: false }),
    onKeyDown: (event: KeyEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      move(step);
    },
  } as ViewProps;
};
