/*
 * Renders the menu's last group of links. With `isExternal`, `routeName` holds a web address
 * instead of a screen name. The careers path is appended without a slash, so `websiteHost` must
 * end in one.
 */
import { IconMenuNav } from "@/navigation/drawer/IconMenuNav";
import { LinkGroup } from "@/navigation/drawer/LinkGroup";
import { settings } from "@/settings";

export const DrawerNavOtherLinkGroup = () => (
  <LinkGroup>
    <IconMenuNav
      border="top"
      data={[
        {
          data: [
            { label: "App settings", routeStack: "AccountStack", routeName: "appSettings" },
            { label: "Help center", routeName: settings.helpCenterUrl, isExternal: true },
            { label: "Careers", routeName: `${settings.websiteHost}join-our-team`, isExternal: true },
          ],
        },
      ]}
    />
  </LinkGroup>
);
