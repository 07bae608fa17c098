/** One pick of a ballot. */
export interface YrvnVote {
  /** 0 marks an empty slot. */
  pdpId: number;
  /** From 1, the first choice, to 3. */
  voteRank: number;
}

/** `votes` is absent or empty until the member has voted. */
export interface YrvnVotes {
  votes?: YrvnVote[];
}

/** The message above the vote button. With an empty text there is none. */
export interface YrvnMessage {
  type?: "alert" | "warn";
  message: string;
}

/** The server's copy of a block. `img` names a picture. */
export interface YrvnCopy {
  hed: string;
  dek: string;
  img: string;
}

export interface YrvnFinalist {
  pdp?: { id: number; title?: string; author?: string };
  /** A path on the static-asset host, like `winnerVideo` and its placeholder. */
  img?: string;
  isWinner?: boolean;
  /** `image` is the name of the book's cover. */
  quoteMember?: { image?: string; quote?: string; member?: string; memberLocation?: string };
  description?: string;
  winnerVideo?: string;
  winnerVideoPlaceholder?: string;
}

export interface YrvnFinalistsRecord {
  /** Empty until they are read. */
  books: YrvnFinalist[];
  plumetCopy: YrvnCopy;
  quotesHeader: string;
  canonHeader: string;
  finalistsPageCopy: YrvnCopy;
  winnerPageCopy: YrvnCopy;
  winnerBlockHeader: string;
}

/** What the club says of the finalist that BFFs get for free. */
export interface BffShipsFreeYrvnData {
  hed: string;
  dek: string;
  cta: string;
  boxTeaser: string;
  boxTeaserIcon: string;
}

/** Whole addresses. */
export interface BffShipsFreeYrvnImages {
  ios: string;
  android: string;
}
