import type { Walker } from "./walk";

/** The same build with the address of a development network, as testers get it. */
export const asTestBuild = ({ page, url }: Walker) =>
  page.route("**/*.js", async (route) => {
    const response = await route.fetch();
    const settings = String.raw`\"extra\":{\"DEVELOPMENT_HOSTS_URL\":\"${url}api/hosts\",`;
    const body = (await response.text()).replace(String.raw`\"extra\":{`, settings);
    await route.fulfill({ response, body });
  });
