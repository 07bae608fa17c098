/*
 * Shows a modal with confetti and the member's votes after a ballot has been sent. Both its
 * visibility and the votes come from the shared YRVN provider, so whoever sends the vote opens it
 * by setting the flag there, and closing it only clears that flag. The votes are listed without
 * links, so the modal can't navigate away from under itself.
 */
import { ScrollView, StyleSheet } from "react-native";
import { useYrvn } from "@/providers/YrvnProvider";
import { hasVoted } from "@/services/award/ballot";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { VotedRankBlock } from "./VotedRankBlock";

/** Thanks the member for a vote that has just been taken. */
export const YrvnVoteSuccessModal = () => {
  const { showVoteSuccess, setShowVoteSuccess, yrvnVotes } = useYrvn();
  // Serves both the modal's own close control and the system's request to close, so that the
  // shared flag is reset either way.
  const close = () => setShowVoteSuccess(false);
  return (
    <ErrorBoundary>
      <PageModal
        visible={showVoteSuccess}
        title="YRVN 2024"
        closeAction={close}
        onRequestClose={close}
        bottom={0}
        left={0}
        right={0}
      >
        <ConfettiBlock
          name="standard"
          time={80}
          colors={[ColorPalette.YRVNPrimary, ColorPalette.yrvnPrimary1]}
        />
        <ScrollView contentContainerStyle={look.page}>
          <H2 center headingLevel={2}>
            Thank you for voting, and may the best book win.
          </H2>
          <P1 center>Here’s how you voted:</P1>
          {hasVoted(yrvnVotes) && <VotedRankBlock data={yrvnVotes.votes ?? []} />}
        </ScrollView>
      </PageModal>
    </ErrorBoundary>
  );
};

const look = StyleSheet.create({ page: { gap: 20, padding: 20, paddingTop: 40, paddingBottom: 40 } });
