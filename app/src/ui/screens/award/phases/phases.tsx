/*
 * Stacks the blocks of the award's page, one component for each phase. Both read the same
 * yrvnFinalists from useYrvn and hand parts of it down as props; they hold no state. Blocks
 * without data drop out on their own or through a check here.
 */
import { StyleSheet, View } from "react-native";
import { useYrvn } from "@/providers/YrvnProvider";
import { PastWinnersBlock } from "../canon/PastWinners";
import { PlumetBlockV2 } from "../canon/PlumetBlock";
import { FinalistsSpotlightBlock } from "./FinalistsSpotlightBlock";
import { QuoteBlock } from "./QuoteBlock";
import { WinnerBlock } from "./WinnerBlock";
import { WinnerFinalistsBlock } from "./WinnerFinalistsBlock";

/** The finalists are known, the winner is not. */
export const FinalistsPhase = () => {
  const { books, quotesHeader, plumetCopy, canonHeader } = useYrvn().yrvnFinalists;
  return (
    <View style={look.column}>
      {books.length > 0 && (
        <>
          <FinalistsSpotlightBlock yrvnFinalists={books} forWinner={false} />
          <QuoteBlock yrvnFinalists={books} quotesHeader={quotesHeader} />
        </>
      )}
      <PlumetBlockV2 plumetCopy={plumetCopy} />
      <PastWinnersBlock hed={canonHeader} />
    </View>
  );
};

/** The winner is known. */
export const WinnersPhase = () => {
  // The flag is compared strictly with true and false, so a book without isWinner is neither the
  // winner nor listed among the others. If no book has won, find gives undefined and WinnerBlock
  // renders nothing.
  const { books, winnerBlockHeader, plumetCopy, canonHeader } = useYrvn().yrvnFinalists;
  return (
    <View style={look.column}>
      <WinnerBlock winnerData={books.find(({ isWinner }) => isWinner === true)} hed={winnerBlockHeader} />
      <WinnerFinalistsBlock />
      <FinalistsSpotlightBlock yrvnFinalists={books.filter(({ isWinner }) => isWinner === false)} forWinner />
      <PlumetBlockV2 plumetCopy={plumetCopy} />
      <PastWinnersBlock hed={canonHeader} />
    </View>
  );
};

const look = StyleSheet.create({ column: { gap: 32 } });
