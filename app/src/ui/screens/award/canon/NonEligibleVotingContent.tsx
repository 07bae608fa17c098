/*
 * Stacks the nominees, earlier winners and the trophy. Eligibility is fixed to false, so a tap on
 * a nominee opens its book page and never changes the ballot, even while voting is open.
 */
import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { NomineesBlock } from "../nominees/NomineesBlock";
import { PastYrvnWinners } from "./PastWinners";
import { PlumetBlock } from "./PlumetBlock";

/** The award during the vote, for members who may not take part. */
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
