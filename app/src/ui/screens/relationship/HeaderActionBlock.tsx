/*
 * Picks the top of the relationship page from the member's standing. A lapsed membership or a
 * failed card is checked first, so `canJoin` matters only to the others, and whoever is left gets
 * the greeting. The way back is a separate component, which keeps its hooks out of the other two
 * cases.
 */
import { StyleSheet, View } from "react-native";
import { useWayBack } from "@/navigation/useWayBack";
import { useAccount } from "@/providers/AccountProvider";
import { greet } from "@/services/account/greet";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { selectIsLoyaltyEntry } from "@/store/slices/entryPoint";
import type { Account } from "@/types";
import { ImageHero } from "@/ui/containers/hero/ImageHero";
import { Button } from "@/ui/elements/form/Button";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { rejoinCopy } from "./rejoinCopy";
import { hasCardFailed, hasLapsed } from "./standing";
import { _NON_MEMBER_HERO_DATA } from "./tierContent";

/** A greeting for members, a way back for those who have left or whose card has failed, a picture for prospects. */
export const HeaderActionBlock = ({ account }: { account: Account }) => {
  const { canJoin } = useAccount();
  if (hasLapsed(account) || hasCardFailed(account)) return <RejoinHeader account={account} />;
  if (canJoin) return <ImageHero {..._NON_MEMBER_HERO_DATA} />;
  return <HeaderAndSubheader hed={greet("Making moves", account.firstName, ".")} custom={look.greeting} />;
};

const RejoinHeader = ({ account }: { account: Account }) => {
  const isLoyaltyEntry = useAppSelector(selectIsLoyaltyEntry);
  const { rejoin, updateCard } = useWayBack();
  const { hed, dek, cta } = rejoinCopy(account);
  // Stays false for a member who has lapsed without a failed card, which leads to `rejoin` and its
  // own event.
  const isCardUpdate = hasCardFailed(account);

  // Only a failed card outside the loyalty entry goes to the card update. With the loyalty entry
  // the same member is sent to `rejoin`, yet the event still names the card update, because it
  // depends on the standing and not on the route taken.
  const goOn = () => {
    if (isCardUpdate && !isLoyaltyEntry) updateCard();
    else rejoin();
    logEvent(isCardUpdate ? "click_relationship_status_update_card" : "click_relationship_status_rejoin", {
      loyaltyTier: account.loyaltyStats?.loyaltyTier,
    });
  };
  return (
    <View style={look.rejoin}>
      <HeaderAndSubheader hed={hed} dek={dek} />
      <Button isFullWidth accessibilityLabel={cta} onPress={goOn}>
        {cta}
      </Button>
    </View>
  );
};

const look = StyleSheet.create({
  greeting: { paddingHorizontal: 20 },
  rejoin: { gap: 24, paddingHorizontal: 20 },
});
