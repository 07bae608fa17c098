/*
 * Answers links to the club's website with a plain page that says what would be there.
 * `websitePath` packs the full address into the `page` query; `website` reads it back, has
 * `pageAt` choose a title and text by host and path, and puts them into one HTML template. An
 * address that matches nothing still gets a general page, so no link ends in an error.
 */
import type { Context } from "hono";
import { html } from "hono/html";

/** What the club's real website has at each of the addresses that the app opens. */
const pages: Record<string, [title: string, text: string]> = {
  "terms-of-membership": [
    "Terms of membership",
    "What the club and its members promise each other: credits, renewals, shipping, and how to leave.",
  ],
  "privacy-policy": [
    "Privacy policy",
    "What the club knows about its members, what for, and how they can have it deleted.",
  ],
  "cancel-pause": [
    "Pause or cancel",
    "How members take a break for a few months, or end their membership for good.",
  ],
  "my-account/account": [
    "Your account",
    "Members pause or end their membership here. They are signed in already.",
  ],
  "my-account/my-membership": ["Your membership", "The plan, its next renewal, and the ways to change both."],
  "help-center": [
    "Help center",
    "Answers to what members ask most, and how to write to the people who know the rest.",
  ],
  "about-us": ["About us", "Who picks the books, and why they read so many."],
  "join-our-team": ["Careers", "The club’s open positions."],
  trlk: ["Tourlark", "All episodes of the podcast, to hear in the browser."],
  plans: ["Plans", "What a membership costs, by the month and by the year."],
  track: ["Your parcel", "Where the box has been since it left, and when it arrived."],
};

/**
 * Compared with the start of the host; on such a host the path is ignored and the help center is
 * shown.
 */
const SUPPORT = "support.";

const pageAt = (address: string): [title: string, text: string] => {
  // `new URL` throws on an empty or relative address, so those get an empty path instead, which
  // matches no page.
  const { host, pathname } = URL.canParse(address) ? new URL(address) : { host: "", pathname: "" };
  const path = host.startsWith(SUPPORT) ? "help-center" : pathname.replace(/^\/|\/$/g, "");
  // The slash added to both sides makes whole segments match: "track/1Z500" finds "track", but
  // "plansets" doesn't find "plans". The first match in the order of the list wins, so a longer
  // name must stand before a shorter one that it begins with.
  const page = Object.keys(pages).find((name) => `${path}/`.startsWith(`${name}/`));
  return page ? pages[page]! : ["The member website", "A page for members of the club."];
};

/** The path at which this club shows a page of the member website. */
export const websitePath = (address: string) => `/website?page=${encodeURIComponent(address)}`;

/** The member website doesn't run on this machine. A plain page describes what the website has at the address. */
export const website = (c: Context) => {
  // Without a `page` the general text is shown, with an empty address in the footer.
  const address = c.req.query("page") ?? "";
  const [title, text] = pageAt(address);
  // The `html` tag escapes the values put into it, so markup in the address appears as text.
  // Building the page from a plain string would lose that.
  return c.html(html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} – Readvane</title>
<style>
  body { margin: 0; font: 1.125rem/1.6 system-ui, sans-serif; color: #020202; background: #fbf8f4; }
  header { padding: 1rem 1.5rem; color: #fff; background: #0a68a6; }
  main { max-width: 34rem; margin: 0 auto; padding: 2rem 1.5rem; }
  h1 { margin: 0 0 1rem; font: 2.25rem/1.2 Georgia, serif; }
  footer { margin-top: 2.5rem; padding-top: 1rem; border-top: 1px solid #dcdee0; font-size: 1rem; color: #55595c; }
  code { overflow-wrap: anywhere; }
</style>
<header>Readvane</header>
<main>
  <h1>${title}</h1>
  <p>${text}</p>
  <footer>
    <p>On the club’s real website this page is at <code>${address}</code>. The club on this machine has the app alone: close this tab to go back to it.</p>
  </footer>
</main>
</html>`);
};
