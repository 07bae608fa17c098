/*
 * Stacks the row that opens the receipt, the club's offers and the links onward. The account is
 * read here only to decide whether the card about a failed magazine payment belongs in the stack.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { ArrowForward } from "@/ui/elements/icons/ArrowForward";
import { ListItem } from "@/ui/elements/listItems/ListItem";
import { H5Alt } from "@/ui/elements/text";
import { LitMagFailureCard } from "./LitMagFailureCard";
import { LitMagSubscriptionCard } from "./LitMagSubscriptionCard";
import { RafSkipRenewalOfferPromoCard } from "./RafSkipRenewalOfferPromoCard";
import { WhereToNext } from "./WhereToNext";

/** The month's receipt, what the club offers beside it, and where to go from here. */
export const BoxSummaryBlock = () => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  // Only the failure card has a condition here. The components after it are mounted every time.
  return (
    <View style={look.column}>
      <ListItem accessibilityLabel="Box Confirmation" onPress={() => navigate("BoxOrderSummary")}>
        <H5Alt>Box summary</H5Alt>
        <ArrowForward size={24} />
      </ListItem>
      {account?.litMagPolicy?.type === "CC Fail" && <LitMagFailureCard />}
      <RafSkipRenewalOfferPromoCard />
      <LitMagSubscriptionCard />
      <WhereToNext />
    </View>
  );
};

/**
 * The spacing is a `gap` and not a margin on the children, so a card that draws nothing leaves no
 * hole.
 */
const look = StyleSheet.create({ column: { gap: 32 } });
