/*
 * Connects a card's prompt with the form's state and the frame around it. The outer component
 * checks that there is a prompt, and the inner one runs the hook and hands its result to the form
 * along with the converted texts.
 */
import { settings } from "@/settings";
import type { CardText, DHCard, OpenTextPromptRecord } from "@/types";
import { cardText } from "@/ui/components/dynamicHome/cardText";
import { InViewPortLogger } from "./InViewPortLogger";
import { OpenTextPrompt } from "./OpenTextPrompt";
import { OpenTextPromptForm } from "./OpenTextPromptForm";
import { useOpenTextPromptForm } from "./useOpenTextPromptForm";

type OpenTextPromptBlockProps = { data: DHCard; homePageId?: number };

/**
 * Gives all texts of the prompt the same font.
 */
const copy = (text: CardText | undefined) => cardText(text, "FoldGrotesquePro");

/**
 * A component of its own, because useOpenTextPromptForm needs a prompt and a hook must not be
 * called after an early return.
 */
const HeldPrompt = ({
  data,
  homePageId,
  prompt,
}: OpenTextPromptBlockProps & { prompt: OpenTextPromptRecord }) => {
  // The whole result is spread into the form below, so the hook's names have to match the form's
  // props.
  const form = useOpenTextPromptForm(prompt);
  return (
    <InViewPortLogger data={data} homePageId={homePageId} eventName="DH_hasSeen_open_text_response_block">
      <OpenTextPrompt
        title="#RDVNPrompts"
        header={copy(prompt.headline)}
        imageUrl={prompt.imageUrl ? settings.staticAssetHost + prompt.imageUrl : undefined}
      >
        <OpenTextPromptForm
          {...form}
          openTextPromptId={prompt.openTextPromptId}
          subHeadline={copy(prompt.subHeadline)}
          confirmationSubHeadline={copy(prompt.confirmationSubHeadline)}
          characterLimit={prompt.characterLimit}
          responseMax={prompt.responseMax}
          ctaText={copy(prompt.ctaText)}
        />
      </OpenTextPrompt>
    </InViewPortLogger>
  );
};

/** A feed card that asks for an answer in the member's own words. */
export const OpenTextPromptBlock = ({ data, homePageId }: OpenTextPromptBlockProps) => {
  const prompt = data.openTextPrompt;
  // An object without the key openTextPromptId counts as no prompt. The cast below rests on this
  // check of one key, so the other fields are not verified.
  if (!prompt || !("openTextPromptId" in prompt)) return null;
  return <HeldPrompt data={data} homePageId={homePageId} prompt={prompt as OpenTextPromptRecord} />;
};
