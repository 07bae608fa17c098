import type { Section } from "../demo";
import { bnb } from "./bnb";
import { bookDetails } from "./bookDetails";
import { bookLineItems } from "./bookLineItems";
import { buttons } from "./buttons";
import { cards } from "./cards";
import { carousels } from "./carousels";
import { hero } from "./hero";
import { inputs } from "./inputs";
import { listItems } from "./listItems";
import { productComponents } from "./productComponents";
import { typography } from "./typography";

/** By route: a line for each. */
export const sections: Partial<Record<string, Section>> = {
  bnb,
  "book-details": bookDetails,
  "book-line-items": bookLineItems,
  buttons,
  cards,
  carousels,
  hero,
  inputs,
  "list-items": listItems,
  "product-components": productComponents,
  typography,
};
