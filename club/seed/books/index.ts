import { dark } from "./dark";
import { past } from "./past";
import { salt } from "./salt";
import { strange } from "./strange";
import type { Title } from "./title";
import { warm } from "./warm";

/** Every title in the order of its page id: the shelves take turns, so that each month holds a bit of everything. */
export const titles: Title[] = [
  ...salt,
  ...past.flatMap((title, index) => [title, dark[index]!, warm[index]!, strange[index]!]),
];
