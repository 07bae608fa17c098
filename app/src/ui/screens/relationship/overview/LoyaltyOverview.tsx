import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useWayBack } from "@/navigation/useWayBack";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import type { Account } from "@/types";
import { forMember } from "@/ui/components/entry/forMember";
import { type Benefit, BenefitList } from "@/ui/components/loyalty/BenefitList";
import { PunchCard } from "@/ui/components/loyalty/PunchCard";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H1, H3, P1 } from "@/ui/elements/text";
import { BirthdayBanner } from "../BirthdayBanner";
import { callClub, writeToClub } from "../contact";
import { overviewCopy, standingOf } from "./overviewCopy";
import { StatsBlock } from "./StatsBlock";

const Overview = ({ account }: { account: Account }) => {
  const { isBffByBoxes, isMember, isPaused, isCCFail } = standingOf(account);
  return (
    <View style={look.page}>
      <ScrollViewWithAnimatedPosition contentContainerStyle={look.content}>
        <Header account={account} />
        <WayOn account={account} />
        <PunchCard />
        {isBffByBoxes && <NeedUs />}
        {(isMember || isPaused || isCCFail) && <StatsBlock account={account} isCCFail={isCCFail} />}
        <BenefitsBlock />
      </ScrollViewWithAnimatedPosition>
      <BirthdayBanner />
    </View>
  );
};

/** The older page of the loyalty programme, about its BFFs alone. */
export const LoyaltyOverview = forMember(Overview);

const Header = ({ account }: { account: Account }) => {
  const { hed, dek } = overviewCopy(account);
  const hasShortName = account.policy?.type === "Member" && (account.firstName ?? "").length <= 5;
  return (
    <View style={look.header}>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}loyalty/logos/bff_badge.png` }}
        style={look.badge}
      />
      <H1 center headingLevel={1} custom={[look.hed, hasShortName ? look.large : look.small]}>
        {hed}
      </H1>
      <P1 center custom={look.dek}>
        {dek}
      </P1>
    </View>
  );
};

/** The button to join, come back or update the card, for those who aren't members now. */
const WayOn = ({ account }: { account: Account }) => {
  const { navigate } = useAppNavigation();
  const { canJoin } = useAccount();
  const wayBack = useWayBack();
  const { mayRejoin, isCCFail } = standingOf(account);

  const join = () => {
    navigate("JoinStack", { screen: "join" });
    logEvent("click_join_BFF");
  };
  const rejoin = () => {
    wayBack.rejoin();
    logEvent("click_rejoin_BFF");
  };
  const updateCard = () => {
    navigate("RejoinStack", { screen: "rejoin", params: { showHeader: true } });
    logEvent("click_ccFail_BFF");
  };
  if (canJoin) {
    return (
      <Button isFullWidth onPress={join}>
        Join now
      </Button>
    );
  }
  if (mayRejoin) {
    return (
      <Button isFullWidth onPress={rejoin}>
        Rejoin now
      </Button>
    );
  }
  return isCCFail ? (
    <Button isFullWidth accessibilityLabel="Update your card" onPress={updateCard}>
      Update your card
    </Button>
  ) : null;
};

const NeedUs = () => (
  <View style={look.block}>
    <H3 center headingLevel={2}>
      Need us?
    </H3>
    <P1 center>
      BFF members get exclusive customer service access. Email us at{" "}
      <Link size={16} onPress={writeToClub}>
        {settings.bffEmail}
      </Link>{" "}
      or give us a call at{" "}
      <Link size={16} onPress={callClub}>
        {settings.bffHotline.shown}
      </Link>
      .
    </P1>
  </View>
);

const benefits: [Benefit, ...Benefit[]] = [
  {
    image: "benefit1",
    title: "Welcome tote",
    text: "Reading looks good on you. Once you get your 12th box, you’ll get a stylin’ tote with a special pocket just for your RDVN.",
  },
  {
    image: "benefit2",
    title: "Birthday gift",
    text: "We love a BFF b-day. Get a free add-on during your birthday month and treat yourself.",
  },
  {
    image: "benefit3",
    title: "Yearvane",
    text: "Every winter when we announce the five Yearvane Finalists, you’ll get to choose the one you want for free.",
  },
  {
    image: "Benefit4",
    title: "A private line",
    text: "If it's important to you, it's important to us. That's why BFF members get exclusive service access.",
  },
];

const BenefitsBlock = () => (
  <View style={look.block}>
    <H3 center headingLevel={2}>
      This friendship has benefits.
    </H3>
    <BenefitList benefits={benefits} headingLevel={3} />
  </View>
);

const look = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 40, paddingHorizontal: 20, paddingTop: 32, paddingBottom: 120 },
  header: { alignItems: "center", gap: 16 },
  badge: { width: 140, height: 140 },
  hed: { maxWidth: 280 },
  large: { fontSize: 64, lineHeight: 64 },
  small: { fontSize: 40, lineHeight: 48 },
  dek: { width: 320, maxWidth: "100%" },
  block: { gap: 20 },
});
