import { fireEvent, screen } from "@testing-library/react-native";

const card = {
  "Credit card number": "4242424242424242",
  "Expiration date": "0445",
  CVV: "123",
  "Zip code": "12180",
};

/** Fills in the card form on the page with a card that the club takes. */
export const typeCard = () => {
  for (const [label, text] of Object.entries(card)) fireEvent.changeText(screen.getByLabelText(label), text);
};
