/*
 * Loads the home feed and sends what members do on its cards. Feed and reaction requests carry the
 * device's country as region, while poll and prompt answers are addressed by id alone. Those two
 * also take optional callbacks and run through reported.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue } from "@/api/encode";
import { device } from "@/platform/device";
import { reported } from "@/services/outcome";
import type { AllReactions, DHContent, OpenTextPromptRecord, PollTally } from "@/types";

type OnSuccess<T> = (answer: T) => void;
type OnFailure = (message: string) => void;

/**
 * A function rather than a constant, so that each request asks the device for its country again.
 */
const region = () => `region=${queryValue(device.country())}`;

/** The home feed and what members do on its cards. */
export const dynamicHomeApi = {
  getDHContent: () => apiClient.get<DHContent>(`dynamic_homepage?${region()}`),

  getSummaryCardReactions: (homepageCardIds: number[]) =>
    apiClient.post<AllReactions>(`dynamic_homepage/summaryCardReactions?${region()}`, { homepageCardIds }),

  // One endpoint both sets and takes back a reaction; removeReaction is either true or left out.
  createDHReaction: (
    homepageCardId: number,
    reactionId: number,
    reactionName: string,
    removeReaction?: true,
  ) =>
    apiClient.put(`dynamic_homepage/accountCardReactions?${region()}`, {
      homepageCardId,
      reactionId,
      reactionName,
      removeReaction,
    }),

  // The request is passed as a function, so nothing is encoded or sent until reported calls it.
  setPollResponse: (
    { pollId, pollAnswerId }: { pollId: number; pollAnswerId: number },
    onSuccess?: OnSuccess<PollTally>,
    onFailure?: OnFailure,
  ) =>
    reported(
      () =>
        apiClient.put<PollTally>(`dynamic_homepage/accountPollAnswers/${pathSegment(pollId)}`, {
          pollAnswerId,
        }),
      onSuccess,
      onFailure,
    ),

  setOpenTextPromptResponse: (
    { promptId, promptResponse }: { promptId: number; promptResponse: string },
    onSuccess?: OnSuccess<Partial<OpenTextPromptRecord>>,
    onFailure?: OnFailure,
  ) =>
    reported(
      () =>
        apiClient.post<Partial<OpenTextPromptRecord>>(
          `dynamic_homepage/openTextPrompt/${pathSegment(promptId)}`,
          { openTextResponse: promptResponse },
        ),
      onSuccess,
      onFailure,
    ),
};
