/*
 * Links to the account page of the website with a fixed look; the caller supplies just the content
 * and the click data.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { settings } from "@/settings";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";

/**
 * Joined without a separator, so `websiteHost` must end in a slash.
 */
const page = `${settings.websiteHost}my-account/account`;

/** Members pause and end their subscriptions on the website. */
export const CancelLink = (props: Pick<ComponentProps<typeof BrowserLink>, "children" | "logClickData">) => (
  <BrowserLink {...props} path={page} type="standalone" size={16} custom={look.link} />
);

const look = StyleSheet.create({ link: { lineHeight: 22 } });
