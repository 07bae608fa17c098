/*
 * Takes a promo code for a join or a gift and has the store check and apply it. The typed text
 * lives here, while the applied gift code and the errors of both flows live in the store and
 * decide whether the button applies or removes. Typing, removing and mounting each clear old
 * errors, so a refusal does not outlast the text it was about.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard, StyleSheet, useWindowDimensions, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import { applyPromo } from "@/store/operations/promo";
import { resetGiftPromo, selectGiftPurchase, setGiftPromoError } from "@/store/slices/giftPurchase";
import { selectJoinData, setJoinPromoError } from "@/store/slices/join";
import type { Plan } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import type { LogClickData } from "@/ui/logClickData";

type PromoCodeInputProps = {
  type: "enroll" | "gift";
  /** The plan that a joiner will buy; a gift has its own. */
  enrollPlan?: Partial<Plan> | null;
  /** Turned off while the order is being paid, whose price a code would change. */
  isOff?: boolean;
  logClickData?: LogClickData;
};

const operations = { applyPromo, resetGiftPromo, setGiftPromoError, setJoinPromoError };

export const PromoCodeInput = ({ type, enrollPlan, isOff = false, logClickData }: PromoCodeInputProps) => {
  const { plan: giftPlan, promo: giftPromo } = useAppSelector(selectGiftPurchase);
  const { joinPromoError } = useAppSelector(selectJoinData);
  const countryCode = useAccount().account?.countryCode;
  const { fontScale } = useWindowDimensions();
  const store = useBound(operations);
  const [text, setText] = useState("");
  const [isLoading, setIsLoading] = useState(false);
  const [isInFocus, setIsInFocus] = useState(true);
  // A ref, since a second press can come before React renders the loading state; the ref already
  // holds the new value then.
  const isSent = useRef(false);

  // Refills the field when the gift plan changes, also on the first render with a plan. Going from
  // plan 11 to 12 with "TEN" applied shows "TEN" again; with no code applied the field is emptied.
  // Setting state while rendering makes React start over before the old text is painted, and
  // recording the id ends the repetition. When the plan goes away, the text stays.
  const [lastGiftPlanId, setLastGiftPlanId] = useState<number>();
  if (giftPlan?.id !== lastGiftPlanId) {
    setLastGiftPlanId(giftPlan?.id);
    if (giftPlan) setText(giftPromo.code ?? "");
  }

  // Either flow's error counts, whichever `type` this field has, which is why `clearErrors` looks
  // at both.
  const hasError = Boolean(giftPromo.error || joinPromoError);
  // Only an error or an applied gift code turns the button to "Remove". An applied join code
  // leaves it at "Apply".
  const isRemoving = hasError || Boolean(giftPromo.code);

  const clearErrors = () => {
    if (giftPromo.error) store.setGiftPromoError(null);
    if (joinPromoError) store.setJoinPromoError(null);
  };
  // Clears errors left by an earlier visit or the other flow (join or gift). The new, empty field would show them.
  const begin = useEffectEvent(clearErrors);
  // An effect event may read the latest errors without being a dependency, so this runs on mount
  // and not at each new error.
  useEffect(() => begin(), []);

  // An edit drops the applied gift code at once, since the text no longer matches it.
  const changeText = (typed: string) => {
    if (giftPromo.code) store.resetGiftPromo();
    clearErrors();
    setText(typed);
  };

  // The field keeps what was typed, and only the code that is sent is tidied: " ten? " goes out as
  // "TEN?".
  const code = text.trim().toUpperCase();
  const apply = async () => {
    const planId = type === "gift" ? giftPlan?.id : enrollPlan?.id;
    // An empty code, a missing plan or a request still under way ends the press silently.
    if (!code || !planId || isSent.current) return;
    isSent.current = true;
    // The field shows its error only once the keyboard has gone.
    Keyboard.dismiss();
    setIsLoading(true);
    await store.applyPromo({ code, type, planId, countryCode });
    isSent.current = false;
    setIsLoading(false);
  };

  const remove = () => {
    setText("");
    clearErrors();
    if (type === "gift") store.resetGiftPromo();
  };

  return (
    <View style={styles.row}>
      <DynamicInput
        label="Promo code"
        placeholder="Code"
        inputType="promo"
        value={text}
        onChangeText={changeText}
        isInFocus={isInFocus}
        onFocus={() => setIsInFocus(true)}
        onBlur={() => setIsInFocus(false)}
        error={hasError && "Please enter a valid promo code."}
        textAreaCustom={styles.field}
      />
      <Button
        style={code ? "primary" : "secondary"}
        isDisabled={!code || isOff}
        isLoading={isLoading && Boolean(code)}
        onPress={isRemoving ? remove : apply}
        logClickData={logClickData}
        // As high as the field: its line of text, its padding and its border.
        custom={[styles.button, { minHeight: 22 * fontScale + 34 }]}
      >
        {isRemoving ? "Remove" : "Apply"}
      </Button>
    </View>
  );
};

/**
 * The field's right corners and the button's left ones are square, and the button has no left
 * border, so the two join into one control.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start" },
  field: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  button: { minWidth: 100, borderLeftWidth: 0, borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
});
