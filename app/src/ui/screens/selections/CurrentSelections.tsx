/*
 * Draws the month's books as a column of cards, one for each request entry. An entry that has its
 * data and is no longer pending becomes a `Selection` inside its own error boundary, so one broken
 * card doesn't take the others down. Other entries get a placeholder. `isAudiobook` decides both
 * the buttons in the card and the page it opens.
 */
import { StyleSheet, View } from "react-native";
import { latePart } from "@/navigation/latePart";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Pdp, RequestEntry } from "@/types";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { BookSelectionWithMessage } from "@/ui/components/product/BookSelectionWithMessage";
import { CardPending } from "@/ui/components/product/CardPending";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

/**
 * Imported through a function, so the audiobook buttons are not loaded together with this module.
 */
const AudioBookCTABlock = latePart(
  async () => (await import("@/ui/components/audio-books/AudioBookCTABlock")).AudioBookCTABlock,
);

/**
 * `index` counts from 0 and serves only the accessibility label: the first card is "My Rdvn
 * Feature0".
 */
type SelectionProps = { pdp: Pdp; index: number; isAudiobook: boolean };

/** A component of its own, so that a book that has loaded doesn't render the others again. */
const Selection = ({ pdp, index, isAudiobook }: SelectionProps) => {
  const { navigate } = useAppNavigation();
  const open = ({ pdpId, title }: Pdp) =>
    navigate(isAudiobook ? "audioPdp" : "pdp", { itemId: pdpId, isSelection: true, pageTitle: title });
  return (
    <BookSelectionWithMessage pdp={pdp} onPress={open} accessibilityLabel={`My Rdvn Feature${index}`}>
      {isAudiobook ? (
        <AudioBookCTABlock pdp={pdp} forDaRire isCardBlock />
      ) : (
        <PdActions pdp={pdp} forDaRire isPdp />
      )}
    </BookSelectionWithMessage>
  );
};

type CurrentSelectionsProps = { pdpList?: RequestEntry<Pdp>[]; isAudiobook: boolean };

export const CurrentSelections = ({ pdpList, isAudiobook }: CurrentSelectionsProps) => {
  // Without a list nothing is drawn, not even the empty column.
  if (!pdpList) return null;
  // A loaded card is keyed by its book and a placeholder by its place, so a card is mounted afresh
  // when its book arrives. An entry that is being read again shows the placeholder even if it
  // still has data, as does one that ended without any.
  return (
    <View style={look.list}>
      {pdpList.map(({ pending, data }, index) =>
        data && !pending ? (
          <ErrorBoundary key={data.pdpId} forComponent>
            <Selection pdp={data} index={index} isAudiobook={isAudiobook} />
          </ErrorBoundary>
        ) : (
          <CardPending key={`pending-${index}`} index={index} />
        ),
      )}
    </View>
  );
};

const look = StyleSheet.create({ list: { gap: 24 } });
