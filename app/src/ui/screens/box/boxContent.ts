export type BoxContentState = "preview" | "boxCart" | "boxOverview" | "dualView";

interface BoxFacts {
  hasCycleResponse: boolean;
  hasItems: boolean;
}

/** Decides the title and the header's tabs. `useBoxSlide` decides which pane is visible. */
export const getCurrentContent = ({
  hasCycleResponse,
  hasItems,
  justShipped,
}: BoxFacts & { justShipped: boolean }): BoxContentState => {
  if (!hasCycleResponse) return "preview";
  return hasItems && !justShipped ? "dualView" : "boxOverview";
};

interface SecondPaneFacts extends BoxFacts {
  /** The header's tab of this month is chosen. */
  isCurrentTab: boolean;
  isSkip: boolean;
  /** An audiobook was taken in place of a box. */
  isAudiobook: boolean;
  /** Both this month's box and its shipping status have been read. */
  hasShipment: boolean;
}

/** What the pane beside the preview shows. */
export const secondPane = (facts: SecondPaneFacts) => {
  if (!facts.hasCycleResponse || (facts.hasItems && !facts.isCurrentTab)) return "cart";
  if (facts.isSkip || facts.hasShipment) return "overview";
  return facts.isAudiobook ? "audiobook" : "spinner";
};
