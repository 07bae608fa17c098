import type { Walker } from "./walk";

/** The same build with the address of a development network, as testers get it. */
export const asTestBuild = async ({ page, club, url }: Walker) => {
  club.rules = [{ path: "/api/hosts", json: [url], times: 9 }];
  await page.route("**/*.js", async (route) => {
    const response = await route.fetch();
    const settings = String.raw`\"extra\":{\"DEVELOPMENT_HOSTS_URL\":\"${url}api/hosts\",`;
    const body = (await response.text()).replace(String.raw`\"extra\":{`, settings);
    await route.fulfill({ response, body });
  });
};

/** Taps on the version in the menu; six open what testers may change. */
export const tapVersion = async ({ page }: Walker, times: number) => {
  for (let i = 0; i < times; i++) await page.getByText(/^V \d/).filter({ visible: true }).first().click();
};

/** From whatever page is open, in a build for testers. */
export const openCatalogue = async (walker: Walker) => {
  const { press, see } = walker;
  await press("HamburgerMenu");
  await tapVersion(walker, 6);
  await press("glyphery link");
  await see("Glyphery’s Component Review");
};
