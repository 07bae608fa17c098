/*
 * Draws a card with badges, a sentence and a link, all switched together by `isUserAlmostFriend`.
 * With it, the BFF badge goes, the text asks for the January box and the link leads to where it
 * can be shipped; without it, both badges stay and the link opens the relationship status.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

/**
 * `name` is part of the file's name and keeps its case: "friend", but "BFF".
 */
const badge = (name: string) =>
  `${settings.staticAssetHost}Relationship/BrandRefresh/loyalty_badge_${name}.svg`;

/** Explains who may vote, and what a member who is one box short can do about it. */
export const YrvnRelationshipBlock = ({ isUserAlmostFriend = false }: { isUserAlmostFriend?: boolean }) => {
  const { navigate } = useAppNavigation();
  // The target is nested: the tab navigator, then the stack within it, then the screen within that
  // stack.
  const openHome = () =>
    navigate("MainTabNavigator", { screen: "DaRireStack", params: { screen: "darire" } });
  const openTiers = () =>
    navigate("MainTabNavigator", { screen: "AccountStack", params: { screen: "relationshipStatus" } });
  return (
    <View style={look.card}>
      <View style={look.row}>
        <View style={look.badges}>
          <SVGImage uri={badge("friend")} width={32} height={32} style={look.friend} />
          {!isUserAlmostFriend && <SVGImage uri={badge("BFF")} width={32} height={32} style={look.bff} />}
        </View>
        <H5 headingLevel={2} custom={look.heading}>
          {isUserAlmostFriend
            ? "Ship your January box now to reach Friend status and become an eligible YRVN voter."
            : "Only Friends and BFFs can vote for the 2024 Yearvane."}
        </H5>
      </View>
      <Link size={16} custom={look.link} onPress={isUserAlmostFriend ? openHome : openTiers}>
        {isUserAlmostFriend ? "Ship box to vote" : "Learn more"}
      </Link>
    </View>
  );
};

/**
 * `friend` has the higher `zIndex` and `bff` a margin of -4, so the second badge tucks 4 points
 * under the first. `flex: 1` on the heading makes its text wrap in the width that the badges
 * leave.
 */
const look = StyleSheet.create({
  card: {
    alignSelf: "stretch",
    gap: 12,
    marginTop: 8,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorPalette.friendPrimary,
    backgroundColor: ColorPalette.white,
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
  },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  badges: { flexDirection: "row" },
  friend: { zIndex: 1 },
  bff: { marginLeft: -4 },
  heading: { flex: 1 },
  link: { textAlign: "right" },
});
