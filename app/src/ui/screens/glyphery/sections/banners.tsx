/*
 * Demonstrates the four kinds of banners and messages, each with controls for its props. The key
 * of a control in `rows` is the name of the prop that `Live` receives, next to the values in
 * `fixed`. Two demos pass the real component as `Live`; the other two wrap it, to keep track of
 * opening and closing or to build an icon and default content.
 */
import { useState } from "react";
import { showAlert } from "@/platform/alert";
import { DismissableBanner, type DismissableBannerStyle } from "@/ui/containers/banners/DismissableBanner";
import { GlobalMessageBanner } from "@/ui/containers/banners/GlobalMessageBanner";
import { NonDismissableBanner } from "@/ui/containers/banners/NonDismissableBanner";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { ChallengeIcon } from "@/ui/elements/icons/ChallengeIcon";
import { RDVNIconNew } from "@/ui/elements/icons/RDVNIconNew";
import { H6Alt } from "@/ui/elements/text";
import { button, caption, choice, demo, flag, type Section, text } from "../demo";

const path = "containers/banners";
/**
 * One definition of the control serves three demos, so a new default shows in all of them.
 */
const ctaText = text("CTA Text", "Join today.");
const onCtaPress = () => showAlert("CTA Pressed");

/**
 * Serves both as the description of the demo and as the first text of its message.
 */
const aboutGlobal = "A banner whose message usually prompts the member to take an action.";

const GlobalMessagingBanners = demo({
  value: "globalMessagingBanners",
  label: "Global Messaging Banners",
  name: "GlobalMessageBanner",
  path,
  about: aboutGlobal,
  rows: [
    {
      style: choice(
        "Type",
        ["default-content", "error-content", "default-top", "error-top"],
        "default-content",
      ),
    },
    { message: text("Message", aboutGlobal, { lines: true }) },
    { ctaText },
  ],
  fixed: { onCtaPress },
  Live: GlobalMessageBanner,
});

const aboutDismissable =
  "A banner that the member can dismiss. Its message usually prompts them to take an action.";

/**
 * What the controls hand over. Beyond the props of the banner it has `presses`, which is used up
 * by the wrapper.
 */
type DismissableDemoProps = {
  /**
   * Counts the presses of the "Show Banner" button; the wrapper compares it with the count at the
   * last closing.
   */
  presses: number;
  style: DismissableBannerStyle;
  message: string;
  ctaText: string;
  /**
   * Text, because it comes from a text field. It is turned into a number just before use.
   */
  bottom: string;
};

/** A press opens the banner. Once closed, it stays closed until the next press. */
const BannerOnPress = ({ presses, message, bottom, ...banner }: DismissableDemoProps) => {
  // The value of `presses` when the banner was last closed. With `seen` 0 and `presses` 1 the
  // banner shows; closing it sets `seen` to 1, which hides it until `presses` is 2. As `seen` is
  // also the key, each closing that changes it gives the next banner fresh state.
  const [seen, setSeen] = useState(0);
  // Has to come after `useState`, since React needs the same hooks in each render. In the banner
  // below, an empty or non-numeric `bottom` falls back to 0.
  if (presses === seen) return null;
  return (
    <DismissableBanner
      // A press while the banner slides away opens a new one.
      key={seen}
      {...banner}
      icon={banner.style === "icon" && <ChallengeIcon />}
      bottom={Number(bottom) || 0}
      onCtaPress={onCtaPress}
      onClose={() => setSeen(presses)}
    >
      {message}
    </DismissableBanner>
  );
};

const DismissableBanners = demo({
  value: "dismissibleBanners",
  label: "Dismissalbe Banners",
  name: "DismissableBanner",
  path,
  about: aboutDismissable,
  controlsFirst: true,
  rows: [
    { presses: button("Show Banner") },
    { style: choice("Style", ["default", "error", "error-alt", "icon"], "default") },
    { message: text("Message", aboutDismissable, { lines: true }) },
    { ctaText, bottom: text("Bottom", "20") },
  ],
  Live: BannerOnPress,
});

/**
 * Passes the component itself as `Live`, so the controls have to be named `copy` and `ctaText`
 * like its props. The action does nothing.
 */
const NonDismissableBanners = demo({
  value: "nonDismissibleBanners",
  label: "Non Dismissalbe Banners",
  name: "NonDismissableBanner",
  path,
  about: "A banner that stays. Its message usually prompts the member to take an action.",
  controlsFirst: true,
  inset: 20,
  rows: [{ copy: text("Message", "This is a banner.", { lines: true }) }, { ctaText }],
  fixed: { action: () => {} },
  Live: NonDismissableBanner,
});

const StatusMessages = demo({
  value: "statusMessages",
  label: "Status Messages",
  name: "StatusMessage",
  path,
  about: "A box that shows a status, or an action that is needed.",
  rows: [
    {
      style: choice(
        "Type",
        ["default", "icon", "preOrder", "preOrder-lineItem", "earnings", "warning"],
        "default",
      ),
    },
    {
      hint: caption(
        "The parent component should handle the message proper styling. Content with proper font elements is passed as a child component",
      ),
    },
    { message: text("Message", "", { lines: true }) },
    { isEmbedded: flag("Embedded") },
  ],
  // `hint` is just a caption among the controls and isn't read here. The message starts empty, and
  // while it is empty the sample about June 16th is shown, which, unlike typed text, can hold a
  // styled date. The icon is passed with the "icon" style alone.
  Live: ({ style, message, isEmbedded }) => (
    <StatusMessage style={style} isEmbedded={isEmbedded} icon={style === "icon" && <RDVNIconNew />}>
      {message || (
        <>
          Coming soon! This book isn’t available yet. It will be available for download on{" "}
          <H6Alt>June 16th</H6Alt>.
        </>
      )}
    </StatusMessage>
  ),
});

export const banners: Section = {
  title: "Banners",
  demos: [GlobalMessagingBanners, DismissableBanners, NonDismissableBanners, StatusMessages],
};
