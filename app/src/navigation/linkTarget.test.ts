/*
 * Checks the two steps from a link to a screen: `appPath` cuts an address down to a path inside
 * the app, and `linkTarget` turns that path into nested route names and cleaned parameters.
 */
import { appPath, linkTarget } from "@/navigation/linkTarget";

// Only a slug at the very start becomes a book's path in lower case. "bff1/x" has no hyphen before
// its digit and "book/x-12" meets a slash first, so both stay as they are, and "My-Box" keeps its
// capitals. An address inside a query is left whole.
it.each([
  ["https://links.readvane.example/my-box", "my-box"],
  ["https://links.readvane.example/The-Title-12", "book/the-title-12"],
  ["/the-salt-road-1401", "book/the-salt-road-1401"],
  ["darire://My-Box", "My-Box"],
  ["darire://bff1/x", "bff1/x"],
  ["darire://book/x-12", "book/x-12"],
  ["/lit-mag-upsell", "lit-mag-upsell"],
  ["/my-box?from=https://readvane.example/a?b=1", "my-box?from=https://readvane.example/a?b=1"],
  ["https://links.readvane.example/quillet?from=darire://tbr&x=1", "quillet?from=darire://tbr&x=1"],
  ["http://localhost/my-box", undefined],
  ["mailto:a@example.com", undefined],
])("%s is the path %s", (link, path) => {
  expect(appPath(link)).toBe(path);
});

/**
 * Follows `screen` down through the nested `params` and returns the route names joined by spaces,
 * with the innermost parameters. "merchery" gives "MainTabNavigator SwagShopStack swagShop" and
 * undefined; an unknown path gives an empty name.
 */
const names = (path: string, showLoyaltyTier = false) => {
  const target = linkTarget(path, showLoyaltyTier);
  const found: unknown[] = target ? [target.name] : [];
  let params = target?.params;
  while (typeof params?.screen === "string") {
    found.push(params.screen);
    params = params.params as typeof params;
  }
  return [found.join(" "), params?.screen === undefined ? params : undefined];
};

// Besides the routes, the rows cover what a link may set: "yes" reads as false, since only "true"
// is true; of a repeated parameter the first value counts; `backPath` must be a known route name;
// `pageTitle`, `screen` and the like are dropped.
it.each([
  ["book/the-salt-road-1401", "pdp", { itemId: "the-salt-road-1401" }],
  ["tbr/book/1401", "pdp", { itemId: "1401" }],
  ["all-books/1401", "pdp", { itemId: "1401" }],
  ["account/1401", "pdp", { itemId: "1401" }],
  ["bnb/audiobook/7?pageTitle=Card+refused!+Call+555", "audioPdp", { itemId: "7" }],
  ["all-books", "MainTabNavigator AddonsStack addons", undefined],
  ["merchery", "MainTabNavigator SwagShopStack swagShop", undefined],
  ["merchery/9", "hatPdp", { itemId: "9" }],
  ["swag/size-chart", "MainTabNavigator SwagShopStack sizeChart", undefined],
  ["my-account", "MainTabNavigator AccountStack accountDetails", undefined],
  ["my-account/my-membership", "MainTabNavigator AccountStack audiobooksMembershipDetails", undefined],
  ["bff1", "BFFRejoinStack bffRejoinShipping", undefined],
  ["bff1/gift", "BFFRejoinStack bffRejoinShipping", { originalPath: "gift" }],
  ["reset-password?token=a%2Bb", "EntryStack resetPassword", { token: "a+b" }],
  ["lit-mag-upsell", "litMagUpsell", undefined],
  ["lit-mag-upsell?showMenu=true&hideBox=yes", "litMagUpsell", { showMenu: true, hideBox: false }],
  ["my-box?modalType=error&modalMessage=Call+555&onClose=x&screen=pdp&isModal=true", "boxPreview", undefined],
  [
    "quillet?showMenu=false&backPath=tbr&title=a&title=b",
    "litMagPdp",
    { showMenu: false, backPath: "tbr", title: "a" },
  ],
  ["quillet?backPath=toString", "litMagPdp", undefined],
  ["bookshelf/my-rating/5?itemId=6", "MainTabNavigator BookshelfStack myRating", { pdpId: "5", itemId: "6" }],
  ["TRLK", "MainTabNavigator TourlarkStack trlk", undefined],
  ["trlk", "", undefined],
  ["no/such/page", "", undefined],
])("%s leads to %s", (path, route, params) => {
  expect(names(path)).toEqual([route, params]);
});

// The switch is applied by comparing the whole path, so "bff-rewards?x=1" matches neither page's
// name and keeps its own route even with the switch on.
it("leads to the loyalty page that the member's switch names, unless the link has a query", () => {
  const page = (path: string, isOn: boolean) => String(names(path, isOn)[0]).split(" ").pop();
  expect(page("bff-rewards", true)).toBe("relationshipStatus");
  expect(page("relationship-status", false)).toBe("loyaltyOverview");
  expect(page("bff-rewards?x=1", true)).toBe("loyaltyOverview");
});
