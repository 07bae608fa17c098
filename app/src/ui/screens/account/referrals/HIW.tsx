/*
 * Draws a fixed explanation of referrals by mapping pairs of heading and text to centred blocks
 * under one title. It loads nothing and holds no state, so the wording changes only with the list.
 */
import { StyleSheet, View } from "react-native";
import { H2, H4, P1 } from "@/ui/elements/text";

/**
 * The heading also serves as the React key, so no two steps may share one.
 */
const steps = [
  [
    "Share your referral link.",
    "Know someone who’d love RDVN? Pass your link along to them, or share via email or Facebook. ",
  ],
  [
    "Get your friends to join.",
    "Make sure they sign up with your link. That way, you can get your well-earned reward.",
  ],
  [
    "Earn free stuff every time.",
    "For every redeemed referral, you’ll get a free book credit and eternal bragging rights as The Cool Friend.",
  ],
] as const;

/** How referrals work. */
export const HIW = () => (
  <View style={look.section}>
    <H2 center headingLevel={2}>
      How do referrals work?
    </H2>
    {steps.map(([heading, text]) => (
      <View key={heading} style={look.step}>
        <H4 center headingLevel={3}>
          {heading}
        </H4>
        <P1 center>{text}</P1>
      </View>
    ))}
  </View>
);

const look = StyleSheet.create({
  section: { gap: 32, paddingVertical: 40, paddingHorizontal: 20 },
  step: { gap: 8 },
});
