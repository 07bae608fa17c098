/** Stand-in: the card's fields in the payment window. */

import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const BillingFieldset = () => (
  <P1 center custom={{ color: ColorPalette.gray5 }}>
    You’ll be able to enter a new card here soon.
  </P1>
);
