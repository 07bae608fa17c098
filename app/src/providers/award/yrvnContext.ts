import { createContext } from "react";
import type {
  BffShipsFreeYrvnData,
  BffShipsFreeYrvnImages,
  YrvnCopy,
  YrvnFinalist,
  YrvnFinalistsRecord,
  YrvnMessage,
  YrvnVote,
  YrvnVotes,
} from "@/types";

const noCopy: YrvnCopy = { hed: "", dek: "", img: "" };
export const noFinalists: YrvnFinalistsRecord = {
  books: [],
  plumetCopy: noCopy,
  quotesHeader: "",
  canonHeader: "",
  finalistsPageCopy: noCopy,
  winnerPageCopy: noCopy,
  winnerBlockHeader: "",
};
export const noPerkCopy: BffShipsFreeYrvnData = {
  hed: "",
  dek: "",
  cta: "",
  boxTeaser: "",
  boxTeaserIcon: "",
};

/** The member's votes, and the state of sending them. */
interface MemberVote {
  yrvnVotes: YrvnVotes;
  message: YrvnMessage;
  isPending: boolean;
  showVoteSuccess: boolean;
}
export const firstVote: MemberVote = {
  yrvnVotes: {},
  message: { message: "" },
  isPending: false,
  showVoteSuccess: false,
};

interface YrvnContextValue extends MemberVote {
  /** The ballot that is yet to be sent: always three slots, the first choice first. */
  yrvnBallot: YrvnVote[];
  setYrvnBallot: (ballot: YrvnVote[]) => void;
  addToYrvnBallot: (pdpId: number) => void;
  setMessage: (message: YrvnMessage) => void;
  castVote: () => Promise<void>;
  setShowVoteSuccess: (isShown: boolean) => void;
  yrvnFinalists: YrvnFinalistsRecord;
  /** The winner first. */
  winnerSortedFinalists: YrvnFinalist[];
  /** The copy of the free-finalist perk; every text is empty until it is read. */
  bffShipsFreeYrvnData: BffShipsFreeYrvnData;
  bffShipsFreeYrvnImages: BffShipsFreeYrvnImages;
  /** These four throw if the request fails, and then leave the state as it is. */
  getYrvnVotes: () => Promise<void>;
  getYrvnFinalists: (year: number) => Promise<void>;
  getBffShipsFreeYrvnImages: () => Promise<void>;
  getBffShipsFreeYrvnData: () => Promise<void>;
}

const nothing = () => {};
const nothingYet = async () => {};

export const YrvnContext = createContext<YrvnContextValue>({
  ...firstVote,
  yrvnBallot: [],
  setYrvnBallot: nothing,
  addToYrvnBallot: nothing,
  setMessage: nothing,
  castVote: nothingYet,
  setShowVoteSuccess: nothing,
  yrvnFinalists: noFinalists,
  winnerSortedFinalists: [],
  bffShipsFreeYrvnData: noPerkCopy,
  bffShipsFreeYrvnImages: { ios: "", android: "" },
  getYrvnVotes: nothingYet,
  getYrvnFinalists: nothingYet,
  getBffShipsFreeYrvnImages: nothingYet,
  getBffShipsFreeYrvnData: nothingYet,
});
