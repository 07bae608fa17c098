/*
 * Draws a card with one mark per box needed for the BFF tier and a status line below. Marks and
 * text are worked out separately: the marks follow canJoin and the box count, the text follows the
 * policy type first. A change to one therefore doesn't carry over to the other. The required
 * number comes from boxesTo.BFF throughout.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { boxesTo } from "@/services/account/tiers";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Card } from "@/ui/elements/shared/Card";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The default object stands in for an account that isn't there, which then reads like a policy
 * that isn't under way.
 */
const setBoxStatusMessage = ({ policy, loyaltyStats }: Partial<Account> = {}) => {
  // Other policy types get the general invitation whatever their count, so a Rejoin policy with 4
  // boxes still reads "SHIP 12 BOXES".
  const isOnTheWay = policy?.type === "Member" || policy?.type === "Courtesy";
  if (!isOnTheWay) return `SHIP ${boxesTo.BFF} BOXES TO REACH BFF STATUS`;
  // With 12 boxes required, 10 shipped leave 2 and give "2 BOXES", 11 leave 1 and give "1 BOX",
  // and 15 leave -3, which counts as having arrived.
  const left = boxesTo.BFF - (loyaltyStats?.boxes ?? 0);
  return left > 0 ? `${left} BOX${left > 1 ? "ES" : ""} TO GO UNTIL YOU’RE A BFF` : "YOU’RE AN OFFICIAL BFF!";
};

/**
 * Takes a path below the loyalty folder without its extension, so a name may include a subfolder.
 */
const picture = (name: string) => ({ uri: `${settings.staticAssetHost}loyalty/${name}.png` });

/** A mark for each box that a member has shipped on the way to the BFF tier. */
export const PunchCard = ({ top = 0, bottom = 0 }: { top?: number; bottom?: number }) => {
  const { account, canJoin } = useAccount();
  // Visitors who haven't joined yet see a full card, as an example.
  const filled = canJoin ? boxesTo.BFF : Math.min(account?.loyaltyStats?.boxes ?? 0, boxesTo.BFF);
  return (
    <Card noShadow top={top} bottom={bottom} left={0} right={0} custom={look.card}>
      <View style={look.head}>
        <CachedImage source={picture("logos/logo")} contentFit="contain" style={look.logo} />
      </View>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`${filled} of ${boxesTo.BFF} boxes`}
        style={look.boxes}
      >
        {Array.from({ length: boxesTo.BFF }, (_, index) => (
          <View key={index} style={look.cell}>
            <View style={[look.mark, index < filled && look.filled]}>
              <CachedImage
                source={picture(`illustrations/box-${index < filled ? "filled" : "unfilled"}`)}
                contentFit="contain"
                style={look.box}
              />
            </View>
          </View>
        ))}
      </View>
      <View style={look.status}>
        <Label2 center>{setBoxStatusMessage(account)}</Label2>
      </View>
    </Card>
  );
};

/**
 * Cells of 25% put four marks in a row, so 12 boxes fill three rows. A horizontal gap would push
 * the fourth cell onto the next line, which is why only rowGap is set.
 */
const look = StyleSheet.create({
  card: { flexGrow: 0, alignSelf: "stretch", borderWidth: 2, borderColor: ColorPalette.black },
  head: { alignItems: "center", padding: 12, backgroundColor: ColorPalette.bffPrimary },
  logo: { width: 250, maxWidth: "100%", height: 32 },
  boxes: { flexDirection: "row", flexWrap: "wrap", rowGap: 16, padding: 20 },
  cell: { width: "25%", alignItems: "center" },
  mark: { width: 40, height: 40, borderRadius: 20, alignItems: "center", justifyContent: "center" },
  filled: { backgroundColor: ColorPalette.bffPrimary },
  box: { width: 24, height: 24 },
  status: { paddingVertical: 12, paddingHorizontal: 20, backgroundColor: ColorPalette.gray2 },
});
