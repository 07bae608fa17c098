import { createContext, type ReactNode, useContext, useState } from "react";
import { dynamicHomeApi } from "@/api/dynamicHomeApi";
import { logger } from "@/services/logger";
import type { AllReactions, ReactionTemplate } from "@/types";
import { updateReaction } from "./updateReaction";

interface DHCardReactions {
  /** The reactions in the menu, in its order. */
  reactionTemplates: ReactionTemplate[];
  allReactions: AllReactions;
  updateReaction: (reaction: ReactionTemplate, cardId: number, isFromMenu: boolean) => void;
}

const DHCardReactionsContext = createContext<DHCardReactions>({
  reactionTemplates: [],
  allReactions: {},
  updateReaction: () => {},
});

export const useDHCardReactions = () => useContext(DHCardReactionsContext);

type DHCardReactionsProviderProps = {
  children?: ReactNode;
  reactionTemplates: ReactionTemplate[];
  /** As last read. A newer record replaces the shown reactions, including the member's taps since. */
  allReactions: AllReactions;
};

/** The reactions on the cards of one feed. A tap shows at once and is sent afterwards. */
export const DHCardReactionsProvider = ({
  children,
  reactionTemplates,
  allReactions: read,
}: DHCardReactionsProviderProps) => {
  const [state, setState] = useState({ read, shown: read });
  if (state.read !== read) setState({ read, shown: read });

  const update: DHCardReactions["updateReaction"] = (reaction, cardId, isFromMenu) =>
    setState((now) => ({ ...now, shown: updateReaction(now.shown, reaction, cardId, isFromMenu) }));

  return (
    <DHCardReactionsContext.Provider
      value={{ reactionTemplates, allReactions: state.shown, updateReaction: update }}
    >
      {children}
    </DHCardReactionsContext.Provider>
  );
};

/** Shows the member's tap, then sends it. If the request fails, the tap stays visible until the next read. */
export const useReact = (cardId: number) => {
  const { allReactions, updateReaction: update } = useDHCardReactions();
  return (reaction: ReactionTemplate & { isSelected?: boolean }, isFromMenu: boolean) => {
    const { reactionId, reactionName } = reaction;
    const held = allReactions[cardId]?.find((item) => item.reactionId === reactionId);
    const isRemoval = (held ?? reaction).isSelected;
    update(reaction, cardId, isFromMenu);
    dynamicHomeApi
      .createDHReaction(cardId, reactionId, reactionName, isRemoval ? true : undefined)
      .catch((error) => logger.warn("TCL: createDHReaction -> e", error));
  };
};
