import type { Walker } from "./walk";

/** Taps on the version in the menu; six open what testers may change. */
export const tapVersion = async ({ page }: Walker, times: number) => {
  for (let i = 0; i < times; i++) await page.getByText(/^V \d/).filter({ visible: true }).first().click();
};

/** From whatever page is open. */
export const openCatalogue = async (walker: Walker) => {
  const { press, see } = walker;
  await press("HamburgerMenu");
  await tapVersion(walker, 6);
  await press("glyphery link");
  await see("Glyphery’s Component Review");
};
