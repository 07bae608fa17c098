/*
 * Shows a poll question with its answers and takes one vote. The member's choice is held here as
 * `choice` and reaches each `PollSelector` as `isSelected`; a press comes back through
 * `setChoice`, and nothing is sent until Submit calls `submitPoll`. Once the props carry a
 * `userResponseAnswerId`, the button goes, the answers show their shares and the recorded vote
 * outranks the local choice. The card doesn't record the vote itself: the loading state, the error
 * and the result all come from the parent.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import type { DHPoll, DHPollAnswer } from "@/types";
import { dhCardWrapperStyles } from "@/ui/containers/dynamicHome/dhCardWrapperStyles";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { H5, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { CardTitleBar } from "./CardTitleBar";
import { PollSelector } from "./PollSelector";
import { votersLine } from "./votersLine";

export type PollAnswer = Pick<DHPollAnswer, "id" | "answer" | "votePercentage" | "imageUrl">;

/**
 * The total may come as text, so `votersLine` converts it with `Number` before it compares or
 * subtracts.
 */
type PollCardProps = Omit<DHPoll, "answers" | "totalVotesCount"> & {
  answers: PollAnswer[];
  totalVotesCount: number | string;
  isLoading: boolean;
  submitPoll: (pollId: number, answerId: number) => void;
  error?: string;
};

/** A question with one vote for each member. */
export const PollCard = ({
  id,
  question,
  questionImageUrl,
  totalVotesCount,
  answers,
  userResponseAnswerId,
  isLoading,
  submitPoll,
  error,
}: PollCardProps) => {
  const [choice, setChoice] = useState<number>();
  // Compared with null and undefined instead of tested for truth, so that an answer with the id 0
  // would still count as a vote.
  const hasVoted = userResponseAnswerId !== null && userResponseAnswerId !== undefined;
  // With a recorded vote for 5 and a local choice of 7, answer 5 is marked. Before any press
  // `choice` is undefined, which equals no id, so no answer is marked.
  const marked = hasVoted ? userResponseAnswerId : choice;
  // A total of 250 gives "You + 249 members voted!" after the vote and "250 members voted!" before
  // it. A total of 80 gives an empty string before the vote, and the line is then left out.
  const voters = votersLine(totalVotesCount, hasVoted);
  // Texts that may be empty choose between an element and null. With `&&` an empty string would
  // itself become a child of the `View`, and React Native accepts text only inside a text
  // component.
  return (
    <View style={dhCardWrapperStyles.outerWrapper}>
      <CardTitleBar>#RDVNpolls</CardTitleBar>
      {questionImageUrl ? (
        <CachedImage
          source={{ uri: settings.staticAssetHost + questionImageUrl }}
          contentFit="contain"
          style={look.picture}
        />
      ) : null}
      <View style={look.content}>
        <H5 headingLevel={2}>{question}</H5>
        <View accessibilityRole="radiogroup" aria-label={question} style={look.answers}>
          {answers.map((entry) => (
            <View key={entry.id} style={look.answer}>
              {entry.imageUrl ? (
                <CachedImage
                  source={{ uri: settings.staticAssetHost + entry.imageUrl }}
                  contentFit="contain"
                  style={look.answerPicture}
                />
              ) : null}
              <PollSelector
                id={entry.id}
                answer={entry.answer}
                votePercentage={entry.votePercentage}
                selectResponse={setChoice}
                isSelected={entry.id === marked}
                showResult={hasVoted}
              />
            </View>
          ))}
        </View>
        {error ? (
          <LiveRegion>
            <P2Alt center custom={look.error}>
              {error}
            </P2Alt>
          </LiveRegion>
        ) : null}
        {!hasVoted && (
          <Button
            isFullWidth
            isDisabled={choice === undefined}
            isLoading={isLoading}
            onPress={() => choice !== undefined && submitPoll(id, choice)}
          >
            Submit
          </Button>
        )}
        {voters ? (
          <P2Alt center custom={look.voters}>
            {voters}
          </P2Alt>
        ) : null}
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  picture: { width: "100%", height: 160 },
  content: { padding: 16, gap: 16 },
  answers: { gap: 12 },
  answer: { flexDirection: "row", alignItems: "center", gap: 12 },
  answerPicture: { width: 41, height: 62 },
  error: { color: ColorPalette.error6 },
  voters: { color: ColorPalette.gray5 },
});
