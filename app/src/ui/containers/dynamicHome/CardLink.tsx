/*
 * Draws a bordered row with an arrow link and decides on each press where it leads. External
 * targets open together with the member's account, and everything else is opened as a path in the
 * app.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { IconLink, TextSizes } from "@/ui/elements/navigation/IconLink";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { isExternalLink, openAppPath, openExternalLink } from "./cardTargets";

/** When a card opens the magazine's offer, these parameters give that page a header of its own. */
const upsell = "/lit-mag-upsell";
const upsellHeader =
  "?title=QUILLET&hideBox=true&showLogo=false&showMenu=false&showTitle=true&showTitleOnScroll=false&backPath=MainTabNavigator";

/** The arrow link under a card's picture. */
export const CardLink = ({ cta, ctaAction }: { cta?: string | null; ctaAction?: string | null }) => {
  const account = useAccount()?.account;
  // Without words there is no row. Words without a target still show, but a press on them does
  // nothing.
  if (!cta) return null;
  const follow = () => {
    if (!ctaAction) return;
    // Only app paths reach the comparison with the upsell path. It must match exactly:
    // "/lit-mag-upsell" gets the header parameters, while a path that already has a query is
    // opened as it stands.
    if (isExternalLink(ctaAction)) openExternalLink(ctaAction, account);
    else openAppPath(ctaAction === upsell ? upsell + upsellHeader : ctaAction);
  };
  return (
    <View style={look.row}>
      <IconLink cta={cta} action={follow} size={TextSizes.P2} width="full" top={0} arrowSize={24} />
    </View>
  );
};

const look = StyleSheet.create({
  row: {
    width: "100%",
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: ColorPalette.gray2,
  },
});
