/*
 * Sends an invitation to an address that the member types, and shows how it goes on the button.
 * `stage` moves from "ready" to "sending" on a press; an error leads straight back to "ready" with
 * a message, a success passes through "sent" on two timers. The address is kept here, fed by the
 * form, and is cleared after a success and whenever the form is shown or hidden.
 */
import { useEffect, useRef, useState } from "react";
import { Keyboard, View } from "react-native";
import { accountApi } from "@/api/accountApi";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { EmailAddressForm } from "@/ui/components/entry/EmailAddressForm";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import type { RecommendedBook, ReferralLocation } from "./referral";

type ReferByEmailProps = {
  isActive: boolean;
  showBox: boolean;
  location: ReferralLocation;
  recommendedBook?: RecommendedBook;
  /** The member's review of the book, sent along from the reading challenge. */
  review?: string | null;
  inputToButtonPadding?: number;
};

/**
 * Both times count from the success, so the button goes on loading for 2 seconds, and "Sent!" then
 * stands from 2 to 4 seconds.
 */
const sentAfter = 2000;
const readyAfter = 4000;

export const ReferByEmail = ({ isActive, ...props }: ReferByEmailProps) => {
  // Mounted also while the link is shown, so that an invitation that is being sent still reports its result.
  const [stage, setStage] = useState<"ready" | "sending" | "sent">("ready");
  const [email, setEmail] = useState({ text: "", isValid: false });
  const [error, setError] = useState("");
  const [sentReview, setSentReview] = useState<string | null>();
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  // Clears the address, since the field comes back empty: "Send" would use an address that nobody sees.
  const [wasActive, setWasActive] = useState(isActive);
  // Setting state during render makes React render again at once, before the children.
  // `setWasActive` makes the condition false in that second pass, which prevents a loop.
  if (wasActive !== isActive) {
    setWasActive(isActive);
    setEmail({ text: "", isValid: false });
  }
  if (!isActive) return null;
  const { showBox, location, recommendedBook, review, inputToButtonPadding } = props;

  const later = (time: number, act: () => void) => timers.current.push(setTimeout(act, time));

  const send = () => {
    Keyboard.dismiss();
    // While "Sent!" shows, the button is enabled although the address has been cleared, so the
    // address has to be checked here too.
    if (!email.isValid || stage === "sending") return;
    // A new invitation can start while "Sent!" still shows. The earlier timer would then set
    // "ready" in the middle of the new request and allow a second press.
    timers.current.splice(0).forEach(clearTimeout);
    setStage("sending");
    setError("");
    // The review goes along only from the challenge, and not twice in a row: after a successful
    // invitation with "Lovely." the next one has `message: null`, until the review changes.
    const body = {
      email: email.text,
      message: (location === "challenge" && review !== sentReview && review) || null,
      isCreditMember: true,
      showBox,
      recommendedBook,
      trackId: 1,
    };
    const sending = accountApi.createReferral(
      body,
      () => {
        // Recorded only on success, so a repeat after an error still carries the review.
        setSentReview(review);
        logEvent("ShareViaEmail", { withBook: recommendedBook?.path ?? "no-book", from: location });
        // The address is cleared here and not at `readyAfter`, so that one typed while "Sent!"
        // shows is kept.
        later(sentAfter, () => {
          setStage("sent");
          setEmail({ text: "", isValid: false });
        });
        later(readyAfter, () => setStage("ready"));
      },
      (message) => {
        setStage("ready");
        setError(message);
      },
    );
    sending.catch((failure) => logger.warn("An invitation was not sent", failure));
  };

  return (
    <View>
      {error ? (
        <FormError left={20} right={20}>
          {error}
        </FormError>
      ) : null}
      <EmailAddressForm
        useAccount={false}
        noActions
        top={0}
        bottom={0}
        altClearTrigger={!email.text}
        inputToButtonPadding={inputToButtonPadding}
        onChangeTextCb={(text, isValid) => setEmail({ text, isValid })}
      />
      <View style={{ marginHorizontal: 20 }}>
        <Button
          isFullWidth
          isDisabled={!email.isValid && stage === "ready"}
          isLoading={stage === "sending"}
          onPress={send}
        >
          {stage === "sent" ? "Sent!" : "Send"}
        </Button>
      </View>
    </View>
  );
};
