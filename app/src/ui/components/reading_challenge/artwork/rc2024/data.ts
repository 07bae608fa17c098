export { bookBoss } from "./bookBoss";
export { challengeCrusher } from "./challengeCrusher";
export { debutDarling } from "./debutDarling";
export { genreGenie } from "./genreGenie";
export { loyalListener } from "./loyalListener";
export { nobleNarrator } from "./nobleNarrator";
export { pagePusher } from "./pagePusher";
export { writeUpWizard } from "./writeUpWizard";
