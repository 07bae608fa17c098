import type { Section } from "../demo";
import { audiobooks } from "./audiobooks";
import { banners } from "./banners";
import { bnb } from "./bnb";
import { bookDetails } from "./bookDetails";
import { bookLineItems } from "./bookLineItems";
import { buttons } from "./buttons";
import { cards } from "./cards";
import { carousels } from "./carousels";
import { containers } from "./containers";
import { dynamicHome } from "./dynamicHome";
import { headers } from "./headers";
import { hero } from "./hero";
import { inputs } from "./inputs";
import { listItems } from "./listItems";
import { loyalty } from "./loyalty";
import { modals } from "./modals";
import { navigation } from "./navigation";
import { productComponents } from "./productComponents";
import { readingChallenge } from "./readingChallenge";
import { selectors } from "./selectors";
import { sharedElements } from "./sharedElements";
import { tags } from "./tags";
import { typography } from "./typography";

/** By route: a line for each. */
export const sections: Partial<Record<string, Section>> = {
  audiobooks,
  banners,
  bnb,
  "book-details": bookDetails,
  "book-line-items": bookLineItems,
  buttons,
  cards,
  carousels,
  containers,
  "dynamic-home": dynamicHome,
  headers,
  hero,
  inputs,
  "list-items": listItems,
  loyalty,
  modals,
  navigation,
  "product-components": productComponents,
  "reading-challenge": readingChallenge,
  selectors,
  "shared-elements": sharedElements,
  tags,
  typography,
};
