/*
 * Invites members to vote for the annual award, if the feature is active and their policy isn't
 * among the closed ones. The feature's status and the current cycle come from the store, the
 * policy from the `account` prop. The cycle's start also gives the year for which the votes are
 * requested.
 */
import { StyleSheet, View } from "react-native";
import { yrvnApi } from "@/api/yrvnApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { findFeature } from "@/services/features/showAppFeature";
import { useClubRead } from "@/services/useClubRead";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { Account } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { PageDek } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Compared with the policy's type and with its subtype. A policy of type "Courtesy" and subtype
 * "Rejoin C" is turned away by its subtype alone.
 */
const closedTo = ["Rejoin", "User", "Rejoin A", "Rejoin C", "Rejoin F"];

/** Links the month's selections to the annual award. */
export const YrvnHeaderCallout = ({ account }: { account?: Account }) => {
  const { navigate } = useAppNavigation();
  const isOn = useAppSelector((state) => findFeature(selectAppFeatures(state), "YRVN")?.status === "Active");
  const startDate = useAppSelector(selectCurrentCycle)?.startDate;

  // 0 stands for a cycle that isn't known yet, and keeps the read below from being wanted.
  const year = startDate ? new Date(startDate).getFullYear() : 0;
  // The response isn't used: the texts here are the same before and after voting.
  useClubRead(["votesOf", year], () => yrvnApi.getYrvn(year), { isWanted: year > 0 });

  const { type, subType } = account?.policy ?? {};
  // This return has to stay below the hooks, because React needs them to run in the same order on
  // each render. Without an account both values become "", which isn't in the list, so somebody
  // who is not signed in still sees the invitation.
  if (!isOn || closedTo.includes(type ?? "") || closedTo.includes(subType ?? "")) return null;
  return (
    <View style={look.section}>
      <SVGImage
        uri={`${settings.staticAssetHost}yrvn/2022/Logo_Gold_YRVN2022.svg`}
        width={160}
        height={160}
      />
      <PageDek custom={look.dek}>Twenty nominees, five finalists, one winner.</PageDek>
      <View style={look.action}>
        <Button custom={look.button} onPress={() => navigate("AccountStack", { screen: "yrvn" })}>
          Vote now
        </Button>
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  section: { alignItems: "center", paddingTop: 24, paddingHorizontal: 20 },
  dek: { maxWidth: 300 },
  action: {
    alignItems: "center",
    alignSelf: "stretch",
    paddingBottom: 32,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  button: { maxWidth: 160 },
});
