import type { RichText } from "./richText";

export type DHCardType = "pill" | "video" | "image" | "carousel" | "poll" | "openTextPrompt";

/** Fields that a card does not use are sent empty: "", null, {} or []. */
export type CardText = RichText | null | Record<string, never>;

export interface DHLink {
  /** The link's text; in the "ICON" style the path of its picture. */
  cta?: string | null;
  /** The link's place on the card, from 1. */
  ctaId?: number;
  id?: number;
  style?: string | null;
  /** A path of the app, or a full https address. */
  url?: string | null;
  /** Six hex digits. */
  color?: string | null;
}

export interface CarouselPage {
  id: number;
  position?: number;
  img: string;
  cta?: string | null;
  ctaAction?: string | null;
  caption?: string;
}

export interface DHPollAnswer {
  id: number;
  answer: string;
  imageUrl?: string | null;
  answerPosition?: number;
  voteCount?: number;
  votePercentage?: number;
}

export interface DHPoll {
  id: number;
  pollType?: string;
  randomOrder?: boolean;
  question: string;
  questionImageUrl?: string | null;
  answers: DHPollAnswer[];
  totalVotesCount: number;
  /** Null until this member has voted. */
  userResponseAnswerId: number | null;
}

/** What a vote changes in its poll. */
export type PollTally = Pick<DHPoll, "totalVotesCount" | "userResponseAnswerId"> & {
  answers: Pick<DHPollAnswer, "id" | "voteCount" | "votePercentage">[];
};

export interface PromptAnswer {
  response: string;
}

export interface OpenTextPromptRecord {
  openTextPromptId: number;
  headline?: CardText;
  subHeadline?: CardText;
  confirmationSubHeadline?: CardText;
  ctaText?: CardText;
  imageUrl?: string | null;
  characterLimit?: number;
  responseMax?: number;
  userResponses?: PromptAnswer[];
}

/** One card of the home feed. The same record serves every kind. */
export interface DHCard {
  id: number;
  type: DHCardType;
  /** Negative for the pill that tells how the member's box stands. */
  position: number;
  hed?: CardText;
  dek?: CardText;
  img?: string | null;
  video?: string | null;
  /** The video's poster. */
  placeholder?: string | null;
  /** Height to width of the video. */
  ratio?: [number, number] | null;
  cta?: string | null;
  action?: string | null;
  ctas?: Record<string, DHLink> | null;
  ctaDividerColor?: string | null;
  style?: string | null;
  iconCopy?: string | null;
  styles?: { id: number; name: string }[] | null;
  cards?: CarouselPage[] | null;
  polls?: DHPoll[] | null;
  openTextPrompt?: OpenTextPromptRecord | Record<string, never> | null;
  expandable?: boolean;
}

export interface ReactionTemplate {
  reactionId: number;
  reactionName: string;
  iOSImg: string;
  androidImg: string;
  sortOrder?: number;
}

/** A reaction that a card has got, from this member or others. */
export interface ReactionItem extends ReactionTemplate {
  count: number;
  isSelected: boolean;
}

/** By card id. */
export type AllReactions = Record<string, ReactionItem[]>;

export interface DHContent {
  homepageId: number;
  welcomeMsg?: string;
  /** "ACTIVE" shows the greeting. */
  welcomeMsgStatus?: string;
  cards?: DHCard[];
  reactions?: ReactionTemplate[];
}
