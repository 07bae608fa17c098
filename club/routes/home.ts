/*
 * Builds the home feed for whoever asks, and records votes, written answers and reactions. The
 * cards and polls in club.state.homepage are shared and are not changed here; what a member chose
 * is kept on the member and merged in when an answer is built. The feed and the reaction counts
 * can be read without signing in, while voting, answering and reacting need a member.
 */
import { HTTPException } from "hono/http-exception";
import type { Club } from "../club";
import { signedIn, visitor } from "../identity";
import { feedCard } from "../seed/homepage";
import type { Member } from "../state";
import type { Routers } from ".";
import { boxMessage } from "./messages";

/** The pinned card that tells a member how the month's box stands. */
const boxPill = (club: Club, member: Member) => {
  const { cycleResponseIsShipment, cycleResponseIsSkip } = member.account.cycleActions ?? {};
  // A box that ships gets no button but can be expanded. A skipped one offers to undo the skip,
  // and any other state leads to the box.
  const cta = cycleResponseIsShipment ? null : cycleResponseIsSkip ? "Unskip" : "See my box";
  return feedCard(801, "pill", {
    position: -1,
    img: "svgs/Icon_box.svg",
    ...boxMessage(club, member),
    cta,
    action: "my-box",
    expandable: Boolean(cycleResponseIsShipment),
  });
};

/** The home feed with what members do on it. */
export const homeRoutes = ({ v1, club }: Routers) => {
  // Without an answer this gives the poll as stored. With one it gives a copy in which that vote
  // is counted, which serves both the feed and the reply to a new vote.
  const findPoll = (id: string, answerId?: number) => {
    const poll = club.state.homepage.cards
      .flatMap(({ polls }) => polls)
      .find((entry) => String(entry.id) === id);
    if (!poll) throw new HTTPException(404, { message: "This poll has closed." });
    if (!answerId) return poll;
    // The stored counts leave out the member's own vote. With 3 and 6 votes, choosing the first
    // gives 4 and 6 out of 10, so 40 and 60 percent. Adding one also keeps the total above zero
    // for the division.
    const totalVotesCount = poll.totalVotesCount + 1;
    const answers = poll.answers.map((answer) => {
      const voteCount = answer.voteCount + (answer.id === answerId ? 1 : 0);
      return { ...answer, voteCount, votePercentage: Math.round((voteCount / totalVotesCount) * 100) };
    });
    return { ...poll, answers, totalVotesCount, userResponseAnswerId: answerId };
  };

  v1.get("/dynamic_homepage", (c) => {
    const member = visitor(c, club);
    const { pollAnswers = {}, promptAnswers = {} } = member ?? {};
    const { cards, ...feed } = club.state.homepage;
    const isMember = member?.account.policy?.type === "Member";
    // A region in the address goes before the account's country. With neither, the feed is the one
    // for the US.
    const isCanadian = (c.req.query("region") ?? member?.account.countryCode) === "CA";
    // A card must suit both the membership and the country to be shown.
    const isFor = ({ audience }: (typeof cards)[number]) =>
      (isMember ? audience.showMember : audience.showNonMember) &&
      (isCanadian ? audience.showCA : audience.showUS);
    // The pill passes through the same filter and mapping as the stored cards. findPoll searches
    // only the stored cards, so a card added here must bring no polls of its own.
    const shown = isMember ? [boxPill(club, member), ...cards] : cards;
    return c.json({
      ...feed,
      cards: shown.filter(isFor).map((card) => ({
        ...card,
        polls: card.polls.map(({ id }) => findPoll(String(id), pollAnswers[id])),
        openTextPrompt: card.openTextPromptId
          ? { ...card.openTextPrompt, userResponses: promptAnswers[card.openTextPromptId] ?? [] }
          : {},
      })),
    });
  });
  v1.put("/dynamic_homepage/accountPollAnswers/:poll", async (c) => {
    const member = signedIn(c, club);
    const id = c.req.param("poll");
    const { pollAnswerId } = await c.req.json();
    // findPoll throws if the poll is gone, and this check makes sure that only an answer of that
    // poll is stored.
    if (!findPoll(id).answers.some((answer) => answer.id === pollAnswerId)) {
      throw new HTTPException(400, { message: "That answer is not on the list." });
    }
    // A vote is final: a second one is refused, not swapped for the first.
    if (member.pollAnswers[id]) throw new HTTPException(409, { message: "You have voted already." });
    member.pollAnswers[id] = pollAnswerId;
    return c.json(findPoll(id, member.pollAnswers[id]));
  });
  v1.post("/dynamic_homepage/openTextPrompt/:prompt", async (c) => {
    const member = signedIn(c, club);
    const id = c.req.param("prompt");
    const response = String((await c.req.json()).openTextResponse ?? "").trim();
    const card = club.state.homepage.cards.find(({ openTextPromptId }) => String(openTextPromptId) === id);
    if (!card) throw new HTTPException(404, { message: "This question has closed." });
    const { characterLimit = 120, responseMax = 3 } = card.openTextPrompt;
    const earlier = member.promptAnswers[id] ?? [];
    // The length is measured after trimming, so spaces alone count as empty. With the usual
    // responseMax of 3, the fourth answer is refused.
    if (!response || response.length > characterLimit || earlier.length >= responseMax) {
      throw new HTTPException(422, { message: "That’s more, or less, than we can take in." });
    }
    // The newest comes first, since the card shows only the first.
    member.promptAnswers[id] = [{ response }, ...earlier];
    return c.json({ openTextPromptId: Number(id), userResponses: member.promptAnswers[id] });
  });

  v1.post("/dynamic_homepage/summaryCardReactions", async (c) => {
    const { homepageCardIds = [] } = await c.req.json();
    // Someone who is not signed in sees the counts with nothing selected.
    const own = visitor(c, club)?.reactions ?? {};
    const summary = (cardId: number) =>
      club.state.homepage.reactions
        .map((reaction, index) => {
          const isSelected = Boolean(own[cardId]?.includes(reaction.reactionId));
          // Made-up reactions of other members, more on some cards than on others.
          const others = ((cardId * 7 + index * 13) % 5) * (6 - index);
          // The others' share depends only on the card and the position, so it stays the same
          // between requests. For card 3 and index 1 it is (21 + 13) % 5 = 4, times 5, so 20, or
          // 21 with the member's own. The factor shrinks along the list and reaches 0 at the
          // seventh reaction.
          return { ...reaction, count: others + Number(isSelected), isSelected };
        })
        .filter(({ count }) => count > 0);
    return c.json(Object.fromEntries(homepageCardIds.map((id: number) => [id, summary(id)])));
  });
  v1.put("/dynamic_homepage/accountCardReactions", async (c) => {
    const { reactions } = signedIn(c, club);
    const { homepageCardId, reactionId, removeReaction } = await c.req.json();
    // The reaction is taken out in either case, so sending it twice does not list it twice.
    const others = (reactions[homepageCardId] ?? []).filter((id) => id !== reactionId);
    reactions[homepageCardId] = removeReaction ? others : [...others, reactionId];
    return c.json({ ok: true });
  });
};
