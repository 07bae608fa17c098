import { StyleSheet, View } from "react-native";
import { formatDate } from "@/services/formatDate";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H3, H6, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { constructNumber } from "./constructNumber";

const figures = [
  ["box", "boxes"],
  ["book", "books"],
  ["page", "pages"],
  ["month", "months"],
] as const;

/** What a member has read with the club. */
export const StatsBlock = ({ account, isCCFail }: { account: Account; isCCFail: boolean }) => {
  const stats = account.loyaltyStats;
  const began = stats?.streakType === "Rejoin" ? "rejoined" : "joined";
  const praise = stats?.boxes ? "Nicely done!" : "";
  return (
    <View style={look.block}>
      <H3 center headingLevel={2}>
        {account.firstName ? `${account.firstName}’s stats` : "Your stats"}
      </H3>
      {stats && (
        <P1 center>
          {`Your stats since you ${began} in ${formatDate(stats.streakStart, "UTC:mmmm yyyy")}. ${praise}`}
        </P1>
      )}
      <View style={look.tiles}>
        {figures.map(([one, many]) => {
          const count = stats?.[many] ?? 0;
          return (
            <View key={many} style={look.tile}>
              <View
                accessible
                accessibilityRole="image"
                accessibilityLabel={String(count)}
                style={look.digits}
              >
                {constructNumber(count).map((name, index) => (
                  <CachedImage
                    key={index}
                    source={{ uri: `${settings.staticAssetHost}loyalty/number_icons/${name}.png` }}
                    contentFit="contain"
                    style={look.digit}
                  />
                ))}
              </View>
              <H6 center custom={look.caption}>
                {count === 1 ? one : many}
              </H6>
            </View>
          );
        })}
      </View>
      {isCCFail && (
        <P1 center>
          FYI: If you rejoin after your account is officially canceled, you’ll start back at 0 boxes. Don’t
          let it happen to you—skip instead!
        </P1>
      )}
    </View>
  );
};

const look = StyleSheet.create({
  block: { gap: 20 },
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  tile: {
    flexGrow: 1,
    flexBasis: "40%",
    alignItems: "center",
    gap: 12,
    paddingVertical: 20,
    borderWidth: 2,
    borderColor: ColorPalette.black,
  },
  digits: { flexDirection: "row", justifyContent: "center" },
  digit: { width: 26, height: 38 },
  caption: { textTransform: "uppercase" },
});
