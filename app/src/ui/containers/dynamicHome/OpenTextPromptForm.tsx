/*
 * Shows either a field for an answer or the answer already given, with a note below. The caller
 * holds the text, the answers and the switch between the two views; only the focus of the field is
 * kept here. A press on the button submits through the caller, and the link under an answer asks
 * the caller to show the field again.
 */
import { type ReactNode, useState } from "react";
import { Keyboard, Platform, StyleSheet, View } from "react-native";
import type { PromptAnswer } from "@/types";
import { Counter } from "@/ui/components/dynamicHome/Counter";
import { OpenTextResponse } from "@/ui/components/dynamicHome/OpenTextResponse";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { keepFocus } from "@/ui/elements/form/fieldFocus";
import { Link } from "@/ui/elements/navigation/Link";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type OpenTextPromptFormProps = {
  error: string;
  isLoading: boolean;
  promptResponse: string;
  setPromptResponse: (text: string) => void;
  submitResponse: () => void;
  /**
   * The first entry is the one displayed, and the length is the count shown next to the link.
   */
  postSubmitResponses: PromptAnswer[];
  /**
   * Also chooses the button's words: ctaText while it is disabled, "Submit" once it can be
   * pressed.
   */
  isDisabled: boolean;
  isFormVisible: boolean;
  setIsFormVisible: (isVisible: boolean) => void;
  /**
   * Decides whether the link and the counter appear under an answer.
   */
  canSubmitMore: boolean;
  openTextPromptId: number;
  subHeadline?: ReactNode;
  confirmationSubHeadline?: ReactNode;
  /**
   * Caps the input and also chooses how large the focused field is.
   */
  characterLimit?: number;
  /**
   * Only the total in the counter. Whether another answer is allowed comes from canSubmitMore.
   */
  responseMax?: number;
  ctaText?: ReactNode;
};

/** The most lines that the field grows to on phones. A browser would make the field that high at once. */
const mostLines = (isFocused: boolean) => {
  if (Platform.OS === "web") return 1;
  return isFocused ? 40 : 10;
};

const AnswerField = ({
  error,
  isLoading,
  promptResponse,
  setPromptResponse,
  submitResponse,
  isDisabled,
  characterLimit,
  ctaText,
}: OpenTextPromptFormProps) => {
  // Focus opens the field: it changes the input type, the number of lines, the remaining
  // characters and the label together.
  const [isFocused, setIsFocused] = useState(false);
  // A limit of 31 gives the large field, while 30 gives the small one. A missing limit counts as 0
  // and so gives the small one too.
  const openType = (characterLimit ?? 0) > 30 ? "multiLineLarge" : "multiLineSmall";
  return (
    <View>
      <DynamicInput
        multiline
        value={promptResponse}
        onChangeText={setPromptResponse}
        placeholder="Write your response here"
        maxLength={characterLimit ?? undefined}
        autoCorrect
        spellCheck
        returnKeyType="done"
        error={error}
        inputType={isFocused ? openType : "multiLineClosed"}
        numberOfLines={mostLines(isFocused)}
        showRemainingCharacters={isFocused}
        accessibilityLabel={isFocused ? "open-response-prompt-input-active" : "open-response-prompt-input"}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      <View {...keepFocus}>
        <Button
          isFullWidth
          isDisabled={isDisabled}
          isLoading={isLoading}
          accessibilityLabel={isDisabled ? "submitInactive" : "submitActive"}
          onPress={() => {
            // Dismissing the keyboard takes the focus from the field, so it closes while the
            // answer is being sent.
            Keyboard.dismiss();
            submitResponse();
          }}
        >
          {isDisabled ? ctaText : "Submit"}
        </Button>
      </View>
    </View>
  );
};

/** The field for an answer, or the last answer with a button to write another. */
export const OpenTextPromptForm = (props: OpenTextPromptFormProps) => {
  const { postSubmitResponses, isFormVisible, setIsFormVisible, canSubmitMore, responseMax } = props;
  // Undefined while there are no answers; the field is then shown whatever isFormVisible says.
  const answer = postSubmitResponses[0]?.response;
  const note = isFormVisible ? props.subHeadline : props.confirmationSubHeadline;
  // Serves as both label and visible words, so that the two can't drift apart.
  const more = "Submit another response";
  return (
    <View style={look.column}>
      {answer && !isFormVisible ? (
        <>
          <OpenTextResponse responseText={answer} />
          {canSubmitMore && (
            <View style={look.more}>
              <Link size={16} accessibilityLabel={more} onPress={() => setIsFormVisible(true)}>
                {more}
              </Link>
              <Counter count={postSubmitResponses.length} total={responseMax} />
            </View>
          )}
        </>
      ) : (
        <AnswerField {...props} />
      )}
      {note ? <P2Alt custom={look.note}>{note}</P2Alt> : null}
    </View>
  );
};

const look = StyleSheet.create({
  column: { gap: 16 },
  more: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    alignItems: "center",
    gap: 8,
  },
  note: { color: ColorPalette.gray5 },
});
