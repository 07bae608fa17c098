import type { Cycle } from "@/types";
import type { Product } from "../state";
import { richText } from "./richText";

interface Poll {
  id: number;
  pollType: string;
  randomOrder: boolean;
  question: string;
  questionImageUrl: string;
  answers: {
    id: number;
    answer: string;
    imageUrl: string;
    answerPosition: number;
    voteCount: number;
    votePercentage: number;
  }[];
  totalVotesCount: number;
  userResponseAnswerId: number | null;
}

interface Varying {
  polls?: Poll[];
  openTextPromptId?: number | null;
  openTextPrompt?: object;
  [field: string]: unknown;
}

interface Link {
  cta: string;
  url: string;
}

const card = (id: number, type: string, given: Varying, links: Link[] = []) => ({
  id,
  type,
  position: id - 800,
  hed: "",
  dek: "",
  img: "",
  video: "",
  placeholder: "",
  cta: links[0]?.cta ?? null,
  action: links[0]?.url ?? "",
  ctas: Object.fromEntries(
    links.map(({ cta, url }, index) => [
      `cta${index + 1}`,
      { cta, url, ctaId: index + 1, id: id * 10 + index, style: null },
    ]),
  ),
  ctaNumber: links.length,
  ctaDividerColor: "",
  style: "TEXT_LINK",
  iconCopy: "",
  styles: [],
  cards: [],
  pollId: null,
  expandable: false,
  audience: { showCA: true, showMember: true, showNonMember: true, showUS: true },
  isCopied: 0,
  ...given,
  polls: given.polls ?? [],
  openTextPrompt: given.openTextPrompt ?? {},
  openTextPromptId: given.openTextPromptId ?? null,
});

const REACTIONS = [
  ["heart", "Heart"],
  ["confetti", "Confetti_still"],
  ["twoHands", "Hands"],
  ["smiley", "Smiley"],
  ["lightbulb", "Lightbulb_still"],
  ["tear", "Tear"],
];

/** The members’ home feed. */
export const homepage = ({ label }: Cycle, products: Record<string, Product>) => {
  const book = (pdpId: number) => products[pdpId]?.title ?? "this book";
  const pages = [1406, 1408, 1409].map((pdpId, index) => ({
    id: 8200 + index,
    position: index + 1,
    img: `dynamicHome/Selection_square_${pdpId}.png`,
    cta: `See ${book(pdpId)}`,
    ctaAction: `book/${pdpId}`,
    caption: "",
  }));
  return {
    homepageId: 1,
    welcomeMsg: `Happy ${label}!`,
    welcomeMsgStatus: "ACTIVE",
    reactions: REACTIONS.map(([reactionName, img], index) => ({
      reactionId: index + 1,
      reactionName,
      iOSImg: `Reactions/${img}.svg`,
      androidImg: `Reactions/${img}.svg`,
      sortOrder: index + 1,
    })),
    cards: [
      card(
        801,
        "pill",
        {
          img: "svgs/Icon_box.svg",
          hed: richText("Your box is waiting."),
          dek: richText("Take a look inside before it ships."),
        },
        [{ cta: "See my box", url: "my-box" }],
      ),
      card(
        802,
        "image",
        {
          img: "dynamicHome/Shortlist_square.png",
          hed: richText(`The ${label} shortlist`),
          dek: richText("Six books that we couldn’t stop talking about. Your turn."),
          styles: [{ id: 1, name: "SPECIAL_HEADER_ABOVE_ASSET" }],
        },
        [{ cta: "See the books", url: "bnb" }],
      ),
      card(803, "poll", {
        pollId: 31,
        polls: [
          {
            id: 31,
            pollType: "single book",
            randomOrder: false,
            question: "Where do you read best?",
            questionImageUrl: "",
            answers: Object.entries({
              "In bed": 412,
              "On the train": 187,
              "In the bath, carefully": 143,
              "Anywhere but my desk": 258,
            }).map(([answer, voteCount], index) => ({
              id: 311 + index,
              answer,
              imageUrl: "",
              answerPosition: index + 1,
              voteCount,
              votePercentage: Math.round(voteCount / 10),
            })),
            totalVotesCount: 1000,
            userResponseAnswerId: null,
          },
        ],
      }),
      card(
        804,
        "carousel",
        {
          hed: richText("First lines we love"),
          dek: richText("Swipe, then sleep on it. Or don’t sleep at all."),
          cards: pages,
        },
        [{ cta: pages[0]!.cta, url: pages[0]!.ctaAction }],
      ),
      card(805, "openTextPrompt", {
        openTextPromptId: 51,
        openTextPrompt: {
          openTextPromptId: 51,
          headline: "Describe your last book in three words.",
          subHeadline: "Spoilers count double.",
          confirmationSubHeadline: "Noted, and quietly admired.",
          ctaText: "Submit",
          imageUrl: "",
          characterLimit: 120,
          responseMax: 3,
          userResponses: [],
        },
      }),
      card(
        806,
        "image",
        {
          img: "dynamicHome/Bring_a_friend_square.png",
          hed: richText("Good books are better shared."),
          dek: richText("Bring a friend, and your next treat is on us."),
        },
        [{ cta: "Refer a friend", url: "refer-a-friend" }],
      ),
    ],
  };
};
