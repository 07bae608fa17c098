import { HTTPException } from "hono/http-exception";
import { signedIn, visitor } from "../identity";
import type { Routers } from ".";

/** The home feed with what members do on it. */
export const homeRoutes = ({ v1, club }: Routers) => {
  const findPoll = (id: string, answerId?: number) => {
    const poll = club.state.homepage.cards
      .flatMap(({ polls }) => polls)
      .find((entry) => String(entry.id) === id);
    if (!poll) throw new HTTPException(404, { message: "This poll has closed." });
    if (!answerId) return poll;
    const totalVotesCount = poll.totalVotesCount + 1;
    const answers = poll.answers.map((answer) => {
      const voteCount = answer.voteCount + (answer.id === answerId ? 1 : 0);
      return { ...answer, voteCount, votePercentage: Math.round((voteCount / totalVotesCount) * 100) };
    });
    return { ...poll, answers, totalVotesCount, userResponseAnswerId: answerId };
  };

  v1.get("/dynamic_homepage", (c) => {
    const { pollAnswers = {}, promptAnswers = {} } = visitor(c, club) ?? {};
    const { cards, ...feed } = club.state.homepage;
    return c.json({
      ...feed,
      cards: cards.map((card) => ({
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
    member.pollAnswers[id] = (await c.req.json()).pollAnswerId;
    return c.json(findPoll(id, member.pollAnswers[id]));
  });
  v1.post("/dynamic_homepage/openTextPrompt/:prompt", async (c) => {
    const member = signedIn(c, club);
    const id = c.req.param("prompt");
    const { openTextResponse } = await c.req.json();
    member.promptAnswers[id] = [...(member.promptAnswers[id] ?? []), { response: openTextResponse }];
    return c.json({ openTextPromptId: Number(id), userResponses: member.promptAnswers[id] });
  });

  v1.post("/dynamic_homepage/summaryCardReactions", async (c) => {
    const { homepageCardIds = [] } = await c.req.json();
    const own = visitor(c, club)?.reactions ?? {};
    const summary = (cardId: number) =>
      club.state.homepage.reactions
        .map((reaction, index) => {
          const isSelected = Boolean(own[cardId]?.includes(reaction.reactionId));
          // Others have been here before, and liked some cards more than others.
          const others = ((cardId * 7 + index * 13) % 5) * (6 - index);
          return { ...reaction, count: others + Number(isSelected), isSelected };
        })
        .filter(({ count }) => count > 0);
    return c.json(Object.fromEntries(homepageCardIds.map((id: number) => [id, summary(id)])));
  });
  v1.put("/dynamic_homepage/accountCardReactions", async (c) => {
    const { reactions } = signedIn(c, club);
    const { homepageCardId, reactionId, removeReaction } = await c.req.json();
    const others = (reactions[homepageCardId] ?? []).filter((id) => id !== reactionId);
    reactions[homepageCardId] = removeReaction ? others : [...others, reactionId];
    return c.json({ ok: true });
  });
};
