export { allEars } from "./allEars";
export { bookBoss } from "./bookBoss";
export { debutDarling } from "./debutDarling";
export { horsesMouth } from "./horsesMouth";
export { hotTaker } from "./hotTaker";
export { longHauler } from "./longHauler";
export { omnivoreader } from "./omnivoreader";
export { pagePulverizer } from "./pagePulverizer";
