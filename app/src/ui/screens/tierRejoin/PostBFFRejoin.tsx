/*
 * Thanks a returned member with a badge, a greeting and a button that leads onwards. Both the
 * greeting and the block below the button depend on the entry point in the store, which the rejoin
 * frame saved from the link. The button decides for itself where to go, by the route's
 * `hasSelection`.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectEntryPoint } from "@/store/slices/entryPoint";
import { BFFBenefitsBlock } from "@/ui/components/loyalty/BFFBenefitsBlock";
import { PunchCard } from "@/ui/components/loyalty/PunchCard";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H2 } from "@/ui/elements/text";
import { PageDek } from "@/ui/elements/text/Headers";
import { bffGreeting } from "./rejoinCopy";
import { WelcomeBackButton } from "./WelcomeBackButton";

/**
 * Built once outside the component, so that each render hands the image the same source object.
 */
const badge = { uri: `${settings.staticAssetHost}loyalty/logos/bff_badge.png` };

/** Greets a member who has come back, while the club has no loyalty tiers yet. */
export const PostBFFRejoin = () => {
  const { account } = useAccount();
  // "bff1" and no entry point share a greeting but not the block below: only "bff1" brings the
  // punch card, while null shows the benefits.
  const entryPoint = useAppSelector(selectEntryPoint);
  const { hed, dek } = bffGreeting(entryPoint, account?.firstName);
  return (
    <DynamicHeaderScrollView pageTitle="Welcome back">
      <View style={look.content}>
        <CachedImage source={badge} style={look.badge} />
        <H2 center headingLevel={1}>
          {hed}
        </H2>
        <PageDek bottom={0}>{dek}</PageDek>
        <WelcomeBackButton />
        {entryPoint === "bff1" ? <PunchCard /> : <BFFBenefitsBlock />}
      </View>
    </DynamicHeaderScrollView>
  );
};

const look = StyleSheet.create({
  content: { alignItems: "center", gap: 24, padding: 20 },
  badge: { width: 80, height: 80 },
});
