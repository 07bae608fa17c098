import type { StyleProp, TextStyle } from "react-native";

export interface CardPaymentProviderProps {
  publishableKey: string;
  children: React.ReactNode;
}

export interface CardFieldProps {
  postalCodeEnabled?: boolean;
  placeholders?: { number?: string };
  style?: StyleProp<TextStyle>;
  onCardChange: (details: { complete: boolean }) => void;
}

export interface CardPayment {
  /** Resolves to the payment method made from the card field, or to the error if the card is rejected. */
  createPaymentMethod: (request: {
    paymentMethodType: "Card";
  }) => Promise<{ paymentMethod?: { id: string }; error?: { message: string } }>;
  retrievePaymentIntent: (clientSecret: string) => Promise<{ paymentIntent?: { id: string } }>;
}
