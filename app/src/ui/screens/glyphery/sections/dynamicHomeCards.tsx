/*
 * Defines the home page demos for cards with media, prompts and polls, and the `cardCopy` rows
 * that the promo card's demo reuses. The demos are only described here; the home page's section
 * lists them and wraps them in its reactions provider. Several swap samples or override single
 * props as the controls change, while the text prompt also keeps state of its own.
 */
import { useState } from "react";
import { showAlert } from "@/platform/alert";
import { settings } from "@/settings";
import { ImageTextCard } from "@/ui/components/dynamicHome/ImageTextCard";
import { PollCard } from "@/ui/components/dynamicHome/PollCard";
import { OpenTextPrompt } from "@/ui/containers/dynamicHome/OpenTextPrompt";
import { OpenTextPromptForm } from "@/ui/containers/dynamicHome/OpenTextPromptForm";
import { SpotlightBlock } from "@/ui/containers/dynamicHome/SpotlightBlock";
import { VideoTextCard } from "@/ui/containers/dynamicHome/VideoTextCard";
import { demo, flag, text } from "../demo";
import { openTextPromptCard, POLL_DATA } from "../samples/homeFeed";
import {
  _SPOTLIGHT_BLOCKS_DATA,
  _SPOTLIGHT_BLOCKS_DATA_CTA,
  _VIDEO_TEXT_CARDS_DATA,
  _VIDEO_TEXT_CARDS_DATA_CTA,
} from "../samples/mediaCards";

const containers = "containers/dynamicHome";
const imageUri = `${settings.placeholderImageHost}600/800`;

export const VideoTextCards = demo({
  value: "videoTextCard",
  label: "Video text card",
  name: "VideoTextCard",
  path: containers,
  about: "Shows a video on the home page, and plays it there.",
  rows: [{ hasLink: flag("Show CTA") }],
  // The switch swaps the whole sample and doesn't add a link to one, so the rest of the content
  // comes from the chosen sample too.
  Live: ({ hasLink }) => (
    <VideoTextCard data={hasLink ? _VIDEO_TEXT_CARDS_DATA_CTA : _VIDEO_TEXT_CARDS_DATA} homePageId={1234} />
  ),
});

export const SpotlightCards = demo({
  value: "spotlightCard",
  label: "Spotlight card",
  name: "SpotlightCard",
  path: containers,
  about: "Always the first card of the home page, right below the status of the box.",
  rows: [{ hasLink: flag("Show CTA") }],
  // No link is followed here: `goTo` only shows an alert, so the catalogue stays open.
  Live: ({ hasLink }) => (
    <SpotlightBlock
      data={hasLink ? _SPOTLIGHT_BLOCKS_DATA_CTA : _SPOTLIGHT_BLOCKS_DATA}
      homePageId={123}
      goTo={() => showAlert("goTo")}
    />
  ),
});

/** The controls of a card with a picture. */
export const cardCopy = [
  {
    headline: text("Headline", "Headline with a max of 2 lines or max character limit of ~75", {
      lines: true,
    }),
  },
  { description: text("Description", "Descriptive text with a max of 4 lines.") },
  { cta: text("CTA", "CTA") },
] as const;

/**
 * The control keys `headline`, `description` and `cta` have to be the names of the card's props,
 * because `Live` is the card itself and nothing translates between them.
 */
export const ImageTextCards = demo({
  value: "imageTextCard",
  label: "Image Text Cards",
  name: "ImageTextCard",
  path: "components/dynamicHome",
  about: "Shows content on the home page: a picture with a text.",
  rows: cardCopy,
  fixed: { cardId: 1233, imageUri, ctaAction: "ctaAction" },
  Live: ImageTextCard,
});

const { subHeadline, confirmationSubHeadline, characterLimit, responseMax, ctaText } = openTextPromptCard;

export const OpenTextPrompts = demo({
  value: "openTextPrompts",
  label: "Open Text Prompts",
  name: "OpenTextPrompt",
  path: containers,
  about: "Invites members to share what they think.",
  rows: [
    { hasResponse: flag("Has Response", true), canSubmitMore: flag("Can Submit More", true) },
    { isLoading: flag("Is Loading"), isDisabled: flag("Form Disabled") },
  ],
  fixed: { subHeadline, confirmationSubHeadline, characterLimit, responseMax, ctaText },
  // `hasResponse` is taken out of the props and becomes a list with one earlier response, or an
  // empty list. The other controls and the fixed values go on to the form unchanged.
  Live: ({ hasResponse, ...form }) => {
    // The form gets both values and their setters as props, so the demo has to hold the state;
    // otherwise typed text and the opened form would not be kept.
    const [promptResponse, setPromptResponse] = useState("");
    const [isFormVisible, setIsFormVisible] = useState(false);
    return (
      <OpenTextPrompt
        title="#RDVNprompts"
        header="Header text goes here with a max of 3 lines or 80 characters."
        imageUrl={imageUri}
      >
        <OpenTextPromptForm
          {...form}
          error=""
          openTextPromptId={1}
          promptResponse={promptResponse}
          setPromptResponse={setPromptResponse}
          submitResponse={() => {}}
          postSubmitResponses={hasResponse ? [{ response: "Test Response" }] : []}
          isFormVisible={isFormVisible}
          setIsFormVisible={setIsFormVisible}
        />
      </OpenTextPrompt>
    );
  },
});

export const PollCards = demo({
  value: "pollCards",
  label: "Poll Cards",
  name: "PollCard",
  path: "components/dynamicHome",
  about: "Gets members talking on the home page.",
  rows: [
    { votes: text("Number of votes", String(POLL_DATA.totalVotesCount), { keys: "numeric" }) },
    { hasResults: flag("Show Results", true), hasImage: flag("Has Image", true) },
    { isLoading: flag("Is Loading") },
  ],
  // `POLL_DATA` is spread first so that the props after it win. Switching off the results or the
  // image passes `null` in place of the sample's value, and `votes` goes on as the typed text,
  // without conversion to a number.
  Live: ({ votes, hasResults, hasImage, isLoading }) => (
    <PollCard
      {...POLL_DATA}
      totalVotesCount={votes}
      userResponseAnswerId={hasResults ? POLL_DATA.userResponseAnswerId : null}
      questionImageUrl={hasImage ? POLL_DATA.questionImageUrl : null}
      isLoading={isLoading}
      submitPoll={() => {}}
    />
  ),
});
