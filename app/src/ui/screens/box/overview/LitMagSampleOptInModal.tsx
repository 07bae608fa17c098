/*
 * Shows a free magazine story as an offer and turns to a thank-you once the member accepts. Both
 * answers run through one function, which blocks repeats, marks the message as seen, sends the
 * choice and reports failure. Acceptance keeps the modal open to show the thanks, while a
 * successful refusal closes it through the parent, which owns visibility.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2, P1 } from "@/ui/elements/text";

type LitMagSampleOptInModalProps = { visible: boolean; closeModal: () => void };

const OFFER_MESSAGE = 50;

export const LitMagSampleOptInModal = ({ visible, closeModal }: LitMagSampleOptInModalProps) => {
  const { markMessageAsSeen, optIntoLitMagSample, optOutOfLitMagSample } = useAccount();
  const [error, setError] = useState("");
  const [isLoading, setIsLoading] = useState(false);
  const [isAccepted, setIsAccepted] = useState(false);
  // A ref changes at once, whereas `isLoading` is seen only after the next render. Two quick taps
  // would both pass a check on the state.
  const isAnswering = useRef(false);

  // Sends one answer at a time. `send` is the account operation, `failure` is the log text, and
  // `onSuccess` runs only if `send` resolves. A failure is caught here, so the callers don't need
  // to handle a rejection.
  const answer = async (send: () => Promise<void>, failure: string, onSuccess: () => void) => {
    if (isAnswering.current) return;
    isAnswering.current = true;
    // The offer isn't made again, even if sending the answer fails.
    void markMessageAsSeen(OFFER_MESSAGE);
    // Drives the button's spinner. The decline link has no such sign, but the ref guards it as
    // well.
    setIsLoading(true);
    try {
      await send();
      onSuccess();
    } catch (e) {
      logger.warn(failure, e);
      // The message isn't cleared by a later success, which is why the page shows it only while
      // the offer is unaccepted. After a refused first try and an accepted second one, the thanks
      // appear without it.
      setError("Something went wrong. Please try again.");
    }
    // Reached after success and failure alike, because the catch block doesn't throw again.
    // Leaving the ref set would make every later tap do nothing.
    setIsLoading(false);
    isAnswering.current = false;
  };

  // Success swaps the content instead of closing, so the member sees the thanks.
  const accept = () => answer(optIntoLitMagSample, "LitMagOptIn error --> ", () => setIsAccepted(true));
  const decline = () => answer(optOutOfLitMagSample, "LitMagOptOut error --> ", closeModal);
  // Closing the offer counts as a refusal. After acceptance it must only close, or the member
  // would be opted out of the story just accepted.
  const close = isAccepted ? closeModal : decline;

  return (
    <PageModal
      visible={visible}
      title="Storytime!"
      closeAction={close}
      // The back button closes the offer until the next visit, without declining it.
      onRequestClose={closeModal}
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollView contentContainerStyle={look.page}>
        {error && !isAccepted ? (
          <FormError left={20} right={20} bottom={16}>
            {error}
          </FormError>
        ) : null}
        {isAccepted ? <Thanks closeModal={closeModal} /> : <Offer {...{ isLoading, accept, decline }} />}
      </ScrollView>
    </PageModal>
  );
};

type OfferProps = { isLoading: boolean; accept: () => void; decline: () => void };

/**
 * The button and the link both lead to `answer`, so pressing one while the other is being sent has
 * no effect.
 */
const Offer = ({ isLoading, accept, decline }: OfferProps) => (
  <>
    <CachedImage
      source={{ uri: `${settings.staticAssetHost}Lit_Mag/Dec_Free_story.jpg` }}
      contentFit="contain"
      style={look.picture}
    />
    <View style={look.text}>
      <H2 center accessibilityRole="header">
        Free story for you.
      </H2>
      <P1 center>
        Want a taste of our new lit mag QUILLET? Sample one of our scrumptious stories in your box this month.
      </P1>
      <Button isFullWidth top={16} isLoading={isLoading} onPress={accept}>
        Send my free story
      </Button>
      <Link size={16} type="center" onPress={decline} custom={look.decline}>
        No, thank you
      </Link>
    </View>
  </>
);

/**
 * Takes the plain `closeModal`, since nothing remains to be sent once the story is accepted.
 */
const Thanks = ({ closeModal }: { closeModal: () => void }) => (
  <View style={[look.text, look.thanks]}>
    <CachedImage
      source={{ uri: `${settings.staticAssetHost}Lit_Mag/Quillet_Logo.png` }}
      contentFit="contain"
      style={look.logo}
    />
    <P1 center>{"Look forward to a tasty story from \nQUILLET in your box this month."}</P1>
    <Button isFullWidth top={16} onPress={closeModal}>
      Yum
    </Button>
  </View>
);

const look = StyleSheet.create({
  page: { paddingBottom: 40 },
  picture: { width: "100%", aspectRatio: 1.5 },
  text: { alignItems: "center", gap: 8, paddingTop: 32, paddingHorizontal: 20 },
  decline: { paddingVertical: 12 },
  thanks: { gap: 24, paddingTop: 64 },
  logo: { width: 180, height: 24 },
});
