import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { Pdp, RequestEntry } from "@/types";
import { AudioBookCTABlock } from "@/ui/components/audio-books/AudioBookCTABlock";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { BookSelectionWithMessage } from "@/ui/components/product/BookSelectionWithMessage";
import { CardPending } from "@/ui/components/product/CardPending";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";

type CurrentSelectionsProps = { pdpList?: RequestEntry<Pdp>[]; isAudiobook: boolean };

export const CurrentSelections = ({ pdpList, isAudiobook }: CurrentSelectionsProps) => {
  const { navigate } = useAppNavigation();
  if (!pdpList) return null;

  const open = ({ pdpId, title }: Pdp) =>
    navigate(isAudiobook ? "audioPdp" : "pdp", { itemId: pdpId, isSelection: true, pageTitle: title });

  return (
    <View style={look.list}>
      {pdpList.map(({ pending, data }, index) =>
        data && !pending ? (
          <ErrorBoundary key={data.pdpId} forComponent>
            <BookSelectionWithMessage
              pdp={data}
              onPress={open}
              accessibilityLabel={`My Rdvn Feature${index}`}
            >
              {isAudiobook ? (
                <AudioBookCTABlock pdp={data} forDaRire isCardBlock />
              ) : (
                <PdActions pdp={data} forDaRire isPdp />
              )}
            </BookSelectionWithMessage>
          </ErrorBoundary>
        ) : (
          <CardPending key={`pending-${index}`} index={index} />
        ),
      )}
    </View>
  );
};

const look = StyleSheet.create({ list: { gap: 24 } });
