/*
 * Draws the card entry and turns the number typed there into a token. The provider keeps the card
 * in a ref, which the field overwrites at each change and the payment call reads only when it
 * runs, so typing doesn't rerender the provider's children through the context. Field and payment
 * call must be below the same provider: without one the field still reports whether it is
 * complete, but the call finds no number and returns its error.
 */
import valid from "card-validator";
import { createContext, useContext, useMemo, useRef, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { testCardToken } from "./testCard";
import type { CardFieldProps, CardPayment, CardPaymentProviderProps } from "./types";

export type { CardFieldProps, CardPayment, CardPaymentProviderProps } from "./types";

const empty = { number: "", expiry: "", cvc: "", postalCode: "" };
type Card = typeof empty;

const CardContext = createContext<{ current: Card } | null>(null);

/**
 * Stands in for the card processor's SDK: the card entry and the calls that the forms rely on. The card stays
 * in this folder; the club gets a token that only the local club takes.
 */
export const CardPaymentProvider = ({ children }: CardPaymentProviderProps) => {
  const card = useRef<Card>(empty);
  return <CardContext.Provider value={card}>{children}</CardContext.Provider>;
};

/**
 * The length of the security code follows from the brand of the number: an American Express card
 * needs 4 digits, a Visa card 3. A postal code counts only where its input is shown.
 */
const isComplete = (card: Card, withPostalCode: boolean) => {
  const number = valid.number(card.number);
  return (
    number.isValid &&
    valid.expirationDate(card.expiry).isValid &&
    valid.cvv(card.cvc, number.card?.code.size).isValid &&
    (!withPostalCode || valid.postalCode(card.postalCode, { minLength: 5 }).isValid)
  );
};

/**
 * Adds the slash only while the text grows. "1" followed by "12" becomes "12/", but deleting the
 * slash from "12/" leaves "12", which would otherwise get it back at once and could never be
 * erased.
 */
const withSlash = (text: string, before: string) =>
  text.length === 2 && text.length > before.length ? `${text}/` : text;

export const CardField = ({
  postalCodeEnabled = true,
  placeholders,
  style,
  onCardChange,
}: CardFieldProps) => {
  const held = useContext(CardContext);
  const [card, setCard] = useState(empty);
  // The text styles go to the inputs, which don't inherit them from a View. The rest shapes the
  // box around them.
  const { fontFamily, fontSize, color, ...box } = StyleSheet.flatten(style) ?? {};
  const field = (key: keyof Card, label: string, placeholder: string, flex: number) => (
    <TextInput
      accessibilityLabel={label}
      placeholder={placeholder}
      placeholderTextColor={ColorPalette.gray5}
      inputMode={key === "postalCode" ? "text" : "numeric"}
      maxLength={key === "number" ? 23 : 7}
      style={[styles.input, { flex, fontFamily, fontSize, color }]}
      value={card[key]}
      onChangeText={(text) => {
        // Built once for all three uses below, since `card` keeps its old value until the next
        // render.
        const next = { ...card, [key]: key === "expiry" ? withSlash(text, card.expiry) : text };
        setCard(next);
        if (held) held.current = next;
        onCardChange({ complete: isComplete(next, postalCodeEnabled) });
      }}
    />
  );
  return (
    <View style={[styles.box, box]}>
      {field("number", "Card number", placeholders?.number ?? "Card number", 16)}
      {field("expiry", "Expiration date", "MM/YY", 6)}
      {field("cvc", "CVC", "CVC", 4)}
      {postalCodeEnabled && field("postalCode", "Zip code", "ZIP", 5)}
    </View>
  );
};

export const useCardPayment = (): CardPayment => {
  const held = useContext(CardContext);
  return useMemo(
    () => ({
      createPaymentMethod: async () => {
        // Read at the time of the call, so the latest number counts although the memoized object
        // is older.
        const { number = "" } = held?.current ?? {};
        return valid.number(number).isValid
          ? { paymentMethod: { id: testCardToken("pm", number) } }
          : { error: { message: "Your card number is invalid." } };
      },
      // Takes the id from the front of the secret: "pi_1_secret_2" gives "pi_1".
      retrievePaymentIntent: async (clientSecret) => ({
        paymentIntent: { id: clientSecret.split("_secret")[0] ?? "" },
      }),
    }),
    [held],
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", paddingHorizontal: 8, gap: 4 },
  input: { minWidth: 0, height: "100%", padding: 0 },
});
