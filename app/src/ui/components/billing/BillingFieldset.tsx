/*
 * Draws the card number on a line of its own, and the CVV, expiration date and zip code in a row
 * below it. Texts, judgements and flags come in as props and edits go out through `editInput`; the
 * one state kept here is which field has the focus. That focus decides on placeholders and on when
 * a mistake is shown.
 */
import { useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { Error as FormError } from "@/ui/elements/form/Error";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { type CardInput, getStyle, LONGEST_POSTAL_CODE } from "./cardRules";
import { SecurePaymentBlock } from "./SecurePaymentBlock";
import type { CardFields } from "./useCardForm";

/**
 * The keys have to match the inputs that `field` is called with. `as const` keeps the content
 * types as literals instead of widening them to string.
 */
const copy = {
  number: {
    label: "Credit card number",
    sample: "xxxx-xxxx-xxxx-xxxx",
    accessibilityLabel: "Credit card number",
    contentType: "creditCardNumber",
    error: "Credit card number is invalid.",
  },
  cvv: {
    label: "CVV",
    sample: "xxx",
    accessibilityLabel: "CVV",
    contentType: "creditCardSecurityCode",
    error: "Please enter a valid CVV number.",
  },
  expiration: {
    label: "MM/YY",
    sample: "xx/xx",
    accessibilityLabel: "Expiration date",
    contentType: "creditCardExpiration",
    error: "Please enter a valid expiration date.",
  },
  postalCode: {
    label: "Zip",
    sample: "xxxxx",
    accessibilityLabel: "Zip code",
    contentType: "postalCode",
    error: "Please enter a valid zipcode.",
  },
} as const;

/**
 * Sets the order of the fields in the row and of the messages beneath it.
 */
const rowInputs = ["cvv", "expiration", "postalCode"] as const;

/** The width of the longest value at the usual text size. */
const textWidths = { cvv: 40, expiration: 46, postalCode: 61 };
/** A field's border and padding, the button that clears it, and the cursor. */
const WIDTH_AROUND_TEXT = 52;

/** The card's fields for the processor that works with client tokens. */
export const BillingFieldset = ({
  texts,
  judgements,
  codeLength,
  flagged,
  canadaMessage,
  editInput,
}: CardFields) => {
  // Text grows with the system's setting, while the 52 around it stays. At scale 1 the row asks
  // for 92 + 98 + 113 and two gaps of 8, 319 in total; at scale 2 it asks for 132 + 144 + 174 and
  // the gaps, 466, and wraps if it has less room.
  const { fontScale } = useWindowDimensions();
  const [focus, setFocus] = useState<CardInput>();

  // A flagged input is wrong even while it has the focus. Otherwise text that was typed is held
  // against the user once the field is left, and a missing judgement counts as invalid. A zip code
  // that is too long is marked at once, as more typing can't mend it. An empty field is wrong only
  // if flagged.
  const isWrong = (input: CardInput) =>
    flagged.includes(input) ||
    (texts[input] !== "" && !judgements[input]?.isValid && focus !== input) ||
    (input === "postalCode" && texts.postalCode.length > LONGEST_POSTAL_CODE);

  // Called as a function, not used as a component. A component declared in here would be a new
  // type on each render, so React would remount the inputs and the keyboard would lose its field.
  const field = (input: CardInput) => {
    const { label, sample, accessibilityLabel, contentType, error } = copy[input];
    const typed = {
      text: texts[input],
      judgement: judgements[input],
      isFocused: focus === input,
      codeLength,
    };
    // The number shows its message at the field itself. The narrow fields get `true`, which marks
    // them, and their messages stand below the row. On blur the focus is cleared only if it still
    // belongs to this input, so a blur that arrives after the next field's focus doesn't undo it.
    return (
      <DynamicInput
        key={input}
        size={input === "number" ? "full" : "half"}
        custom={input !== "number" && { flexBasis: WIDTH_AROUND_TEXT + textWidths[input] * fontScale }}
        label={label}
        placeholder={focus === input ? sample : label}
        accessibilityLabel={accessibilityLabel}
        contentType={contentType}
        keyboardType={input === "postalCode" ? "default" : "number-pad"}
        noSpaces={input !== "expiration"}
        value={texts[input]}
        onChangeText={(text) => editInput(input, text)}
        isInFocus={focus === input}
        onFocus={() => setFocus(input)}
        onBlur={() => setFocus((current) => (current === input ? undefined : current))}
        textCustom={getStyle(input, typed)}
        error={isWrong(input) && (input === "number" ? error : true)}
      />
    );
  };

  return (
    <View>
      {canadaMessage ? <FormError top={0}>{canadaMessage}</FormError> : null}
      <SecurePaymentBlock bottom={16} />
      {field("number")}
      <View style={look.row}>{rowInputs.map(field)}</View>
      <LiveRegion style={look.errors}>
        {rowInputs.filter(isWrong).map((input) => (
          <P3 key={input} custom={{ color: ColorPalette.error6 }}>
            {copy[input].error}
          </P3>
        ))}
      </LiveRegion>
    </View>
  );
};

const look = StyleSheet.create({
  // With large text, the last field gets a row of its own.
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 8 },
  errors: { gap: 4, marginTop: -12, marginBottom: 20 },
});
