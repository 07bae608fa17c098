/*
 * Sends links through `linkTarget`, builds a navigation state from each target and checks the
 * address that `pageAddress` reads back from it. The address may differ from the link: a tab's
 * prefix or a spare query is dropped, and some pages yield "/".
 */
import { linkTarget } from "@/navigation/linkTarget";
import { pageAddress } from "@/navigation/pageAddress";

type Params = { screen?: string; params?: Params } | undefined;
/**
 * Turns nested `screen` params into nested `state`, since `pageAddress` walks down through `state`
 * and takes params only from the innermost route.
 */
const routeOf = (name: string, params: Params): object =>
  params?.screen
    ? { name, state: { index: 0, routes: [routeOf(params.screen, params.params)] } }
    : { name, params };

it.each([
  ["my-box", "/my-box"],
  ["tbr/book/the-salt-road-1401", "/book/the-salt-road-1401"],
  ["my-account", "/my-account"],
  ["yrvn-finalists", "/yrvn-finalists"],
  ["about-selections/yrvn-finalists", "/about-selections/yrvn-finalists"],
  ["bookshelf/my-rating/5?itemId=6", "/bookshelf/my-rating/5"],
  ["podcast/TRLK?episodeId=3&podEpId=1-3", "/podcast/TRLK?episodeId=3"],
  ["the-best-new-books", "/"],
  ["reset-password?token=secret", "/"],
])("the page of %s has the address %s", (link, address) => {
  const target = linkTarget(link, false);
  const appStack = {
    name: "AppStack",
    state: { index: 0, routes: [routeOf(target!.name, target!.params as Params)] },
  };
  expect(pageAddress({ index: 0, routes: [appStack] } as never)).toBe(address);
});

it('is "/" when a parameter of the path is missing', () => {
  // Neither state has an `index`, so this also covers the fallback to the first route.
  const routes = [{ name: "AppStack", state: { routes: [{ name: "pdp", params: {} }] } }];
  expect(pageAddress({ routes } as never)).toBe("/");
  expect(pageAddress(undefined)).toBe("/");
});
