import type { Walker } from "./walk";

/** Taps on the version in the menu; six taps open the testers' menu. */
export const tapVersion = async ({ page }: Walker, times: number) => {
  for (let i = 0; i < times; i++) await page.getByText(/^V \d/).filter({ visible: true }).first().click();
};

/** Opens the design catalogue from any page. */
export const openCatalogue = async (walker: Walker) => {
  const { press, see } = walker;
  await press("HamburgerMenu");
  await tapVersion(walker, 6);
  await press("glyphery link");
  await see("Glyphery’s Component Review");
};
