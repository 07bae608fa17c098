/*
 * Shows the first poll of a feed card and reports when it is seen. A card whose first poll has no
 * answers renders nothing.
 */
import type { DHCard, DHPoll } from "@/types";
import { PollCard } from "@/ui/components/dynamicHome/PollCard";
import { InViewPortLogger } from "./InViewPortLogger";
import { usePollCard } from "./usePollCard";

type PollBlockProps = { poll: DHCard; homePageId?: number };

/**
 * Separate from PollBlock, so that usePollCard runs only once a poll is known.
 */
const HeldPoll = ({ poll: card, homePageId, first }: PollBlockProps & { first: DHPoll }) => {
  // The hook's poll is displayed, not the one passed in; its other results are spread last and win
  // over fields of the same name.
  const { poll, ...vote } = usePollCard(first);
  return (
    <InViewPortLogger data={card} homePageId={homePageId} eventName="DH_hasSeen_poll">
      <PollCard {...poll} {...vote} />
    </InViewPortLogger>
  );
};

/** A feed card with a poll, the first that it carries. */
export const PollBlock = ({ poll, homePageId }: PollBlockProps) => {
  const first = poll.polls?.[0];
  return first?.answers?.length ? <HeldPoll poll={poll} homePageId={homePageId} first={first} /> : null;
};
