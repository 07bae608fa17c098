/*
 * Lists things to do while the box travels, each leading to another part of the app. The referral
 * and community links are shown to everyone, while the loyalty and podcast links depend on the
 * account. Without an account the list still works, with the defaults described below.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { CommunityIcon } from "@/ui/elements/icons/CommunityIcon";
import { HeartIcon } from "@/ui/elements/icons/HeartIcon";
import { PodcastIcon } from "@/ui/elements/icons/PodcastIcon";
import { RafIcon } from "@/ui/elements/icons/RafIcon";
import { IconRelationshipStatusBarLink } from "@/ui/elements/listItems/IconRelationshipStatusBarLink";
import { IconTextLink } from "@/ui/elements/listItems/IconTextLink";
import { H2 } from "@/ui/elements/text";

/** Ideas for a member whose box is on its way. */
export const WhereToNext = () => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  // Any of the three may be undefined, so the conditions below have to make sense without them. An
  // absent country hides the podcast, and an absent tier is treated as the lowest one.
  const { countryCode, loyaltyTier, loyaltyStats } = account ?? {};
  // The loyalty link names the next step up: "Friend" reads "Become a BFF", and any other tier, or
  // none, reads "Become a Friend". A "BFF" has nothing further to reach and doesn't see it.
  // Missing statistics count as 0 boxes. The podcast is compared with "US" exactly, so other
  // countries go straight from the referral to the community link.
  return (
    <View style={look.list}>
      <H2 center accessibilityRole="header">
        A good to-do list:
      </H2>
      {loyaltyTier !== "BFF" && (
        <IconRelationshipStatusBarLink
          iconComponent={<HeartIcon size={24} />}
          hed={`Become a ${loyaltyTier === "Friend" ? "BFF" : "Friend"}`}
          boxesShipped={loyaltyStats?.boxes ?? 0}
          cta="View Relationship Status"
          ctaPath={() => navigate("AccountStack", { screen: "relationshipStatus" })}
        />
      )}
      <IconTextLink
        iconComponent={<RafIcon size={24} />}
        hed="Refer a friend and get a free credit"
        dek="Get a free book credit and a new reading buddy when your friend joins."
        cta="Refer a friend"
        ctaPath={() => navigate("AccountStack", { screen: "raf" })}
      />
      {countryCode === "US" && (
        <IconTextLink
          iconComponent={<PodcastIcon size={24} />}
          hed="Have a listen"
          dek="The next best thing to reading, our editorial team hosts your favorite RDVN authors on our podcast."
          cta="Start listening"
          ctaPath={() => navigate("listen", { screen: "listenLanding" })}
        />
      )}
      <IconTextLink
        iconComponent={<CommunityIcon size={24} />}
        hed="App-ier than ever"
        dek="Watch videos, participate in community polls and quizzes, and try your hand at our reading challenge."
        cta="Good times this way"
        ctaPath={() => navigate("DaRireStack", { screen: "darire" })}
      />
    </View>
  );
};

/**
 * The gap applies only between children that are drawn, so a hidden link leaves no hole.
 */
const look = StyleSheet.create({ list: { gap: 24 } });
