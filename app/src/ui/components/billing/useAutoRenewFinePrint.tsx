/*
 * Offers the text of `autoRenewText` to components, as a plain string or, on request, with its
 * cancel words turned into a link to the member website.
 */
import type { ReactNode } from "react";
import { settings } from "@/settings";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";
import { autoRenewText, cancelWords, type Renewal, unlessYou } from "./autoRenewRules";

/** The words "cancel your membership" can be a link to the member website. */
export const useAutoRenewFinePrint = ({
  showCancelLink = false,
  ...renewal
}: Renewal & { showCancelLink?: boolean }): { autoRenewFinePrint: ReactNode } => {
  const text = autoRenewText(renewal);
  const start = unlessYou + cancelWords;
  // Only a text that begins with exactly these words can be cut at `start.length`. Others, such as
  // "You will be renewed today for $16.99 plus tax.", stay plain even when a link is asked for.
  if (!showCancelLink || !text.startsWith(start)) return { autoRenewFinePrint: text };
  return {
    autoRenewFinePrint: (
      <>
        {unlessYou}
        <BrowserLink
          type="inline"
          size={14}
          custom={{ lineHeight: 20 }}
          path={`${settings.websiteHost}cancel-pause`}
          logClickData={{ eventName: "clicked_tos_cancel_your_embership" }}
        >
          {cancelWords}
        </BrowserLink>
        {text.slice(start.length)}
      </>
    ),
  };
};
