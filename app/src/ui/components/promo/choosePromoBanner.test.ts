/*
 * Checks the choice of a banner in two tables: the first ranks several banners for one visitor,
 * the second asks whether a single banner shows on a given screen.
 */
import type { BannerDefinition } from "@/types";
import { choosePromoBanner } from "./choosePromoBanner";

const account = { id: 1, countryCode: "US", policy: { id: 4, type: "Member" as const } };
/**
 * The defaults suit the test account on an ordinary screen, so a row fails only by the field it
 * sets.
 */
const banner = (id: number, given: Partial<BannerDefinition> = {}): BannerDefinition => ({
  id,
  priority: null,
  onePath: null,
  excludePaths: [],
  platform: "Both",
  countryCode: "US",
  appText: null,
  ...given,
});
/**
 * Ids count from 1 in list order, so an expected 2 means the second banner of the row.
 */
const chosen = (banners: Partial<BannerDefinition>[], routeName = "addons", themeId?: number) =>
  choosePromoBanner(
    banners.map((given, index) => banner(index + 1, given)),
    { routeName, account, themeId },
  )?.id;

// A null priority ranks as 100: it beats 101 and loses to 99. In the last row the web banner is
// dropped before priorities are compared.
test.each<[Partial<BannerDefinition>[], number | undefined]>([
  [[{ priority: 5 }, { priority: 3 }, { priority: null }], 2],
  [[{ priority: null }, { priority: 101 }], 1],
  [[{ priority: null }, { priority: 99 }], 2],
  [[{ priority: 3 }, { priority: 3, appText: "More" }], 2],
  [[{ priority: 3 }, { priority: 3 }], 1],
  [[{ priority: 1, platform: "Web" }, { platform: "App" }], 2],
])("of %j number %p is chosen", (banners, id) => {
  expect(chosen(banners)).toBe(id);
});

// `requiredPaths` has no effect, so that banner shows outside "join" too. Themes default to 1,
// which is why [1] passes and [6] does not.
test.each<[Partial<BannerDefinition>, string, boolean]>([
  [{ onePath: "boxPreview" }, "boxPreview", true],
  [{ onePath: "boxPreview" }, "addons", false],
  [{ excludePaths: ["addons"] }, "addons", false],
  [{ requiredPaths: ["join"] }, "addons", true],
  [{}, "ratedBooks", false],
  [{ validPolicies: [4] }, "addons", true],
  [{ validPolicies: [1, 2] }, "addons", false],
  [{ themes: [1] }, "addons", true],
  [{ themes: [6] }, "addons", false],
  [{ bffRequired: true }, "addons", false],
  [{ countryCode: "CA" }, "addons", false],
  [{ countryCode: null }, "addons", false],
])("a banner with %j on %p shows: %p", (given, routeName, isShown) => {
  expect(chosen([given], routeName) !== undefined).toBe(isShown);
});
