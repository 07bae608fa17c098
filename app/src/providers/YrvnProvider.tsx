/** Stand-in: the annual award, with its finalists, ballot and votes. */

import { createContext, type ReactNode, useContext } from "react";

export interface YrvnFinalist {
  pdp?: { id: number; title?: string; author?: string };
  isWinner?: boolean;
  /** `image` is the name of the book's cover. */
  quoteMember?: { image?: string };
  [field: string]: unknown;
}

interface YrvnContextValue {
  /** `votes` is absent or empty until the member has voted. */
  yrvnVotes: { votes?: unknown[] };
  /** The copy of the free-finalist perk; every text is empty until it is read. */
  bffShipsFreeYrvnData: { hed: string; dek: string; cta: string; boxTeaser: string; boxTeaserIcon: string };
  /** The award's finalists, the winner first. */
  winnerSortedFinalists: YrvnFinalist[];
  getYrvnFinalists: (year: number) => Promise<void>;
}

export const YrvnContext = createContext<YrvnContextValue>({
  yrvnVotes: {},
  bffShipsFreeYrvnData: { hed: "", dek: "", cta: "", boxTeaser: "", boxTeaserIcon: "" },
  winnerSortedFinalists: [],
  getYrvnFinalists: async () => {},
});

export const YrvnProvider = ({ children }: { children?: ReactNode }) => children;

export const useYrvn = () => useContext(YrvnContext);
