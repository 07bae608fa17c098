import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { NomineesBlock } from "../nominees/NomineesBlock";
import { PastYrvnWinners } from "./PastWinners";
import { PlumetBlock } from "./PlumetBlock";

/** The award while others vote. */
export const NonEligibleVotingContent = ({ votingOpen }: { votingOpen: boolean }) => (
  <>
    <View style={look.nominees}>
      <NomineesBlock isEligibleToVote={false} votingOpen={votingOpen} />
    </View>
    <PastYrvnWinners />
    <PlumetBlock />
  </>
);

const look = StyleSheet.create({ nominees: { paddingTop: 32, backgroundColor: ColorPalette.offWhite1 } });
