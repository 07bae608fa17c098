/*
 * Builds the membership part of the account page, and renders nothing for an account that isn't
 * member-like. `accountFacts` supplies the flags that choose the plan heading, the page behind it,
 * the request for a card and whether the cancel links appear. The payment block reads the facts
 * again for itself, since a failed renewal replaces the saved card with a warning.
 */
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useWayBack } from "@/navigation/useWayBack";
import { isMemberLike } from "@/services/account/accountRules";
import { addressLines } from "@/services/account/addressLines";
import { savedCard } from "@/services/account/savedCard";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import type { Account } from "@/types";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { H5, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AccountDetailBlock } from "./AccountDetailBlock";
import { AccountManagement } from "./AccountManagement";
import { accountFacts, planLabel } from "./accountFacts";

type MembershipBlocksProps = { account: Account; editShipping: () => void };

/** The shipping address, the payment method and the plan. */
export const MembershipBlocks = ({ account, editShipping }: MembershipBlocksProps) => {
  const { navigate } = useAppNavigation();
  const { showFeatureForRegion } = useAppFeatures();
  const { isRejoin, needsCard, isChoicePending } = accountFacts(account);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (!isMemberLike(account)) return null;

  const openPlan = () => {
    const params = { previousRouteState: "accountDetails" };
    // A member who still has to choose a plan goes to a different page from the rest, with the
    // same params.
    if (isChoicePending) navigate("membershipDetails", params);
    else navigate("audiobooksMembershipDetails", params);
  };

  return (
    <>
      <AccountDetailBlock
        hed="Shipping address"
        editCta="Edit"
        editAction={editShipping}
        content={<ShippingAddress account={account} />}
      />
      <PaymentBlock account={account} />
      {needsCard && (
        <H5 headingLevel={2} bottom={20}>
          Add a card to renew your membership.
        </H5>
      )}
      <AccountDetailBlock
        hed={isChoicePending ? "Membership" : "Plan"}
        editCta="View detail"
        editAction={openPlan}
        content={
          <P1Alt custom={{ color: ColorPalette.gray5 }}>
            {planLabel(account, showFeatureForRegion("Audio Books"))}
          </P1Alt>
        }
      />
      {!isRejoin && <AccountManagement />}
    </>
  );
};

/**
 * A missing address, or one that isn't an object, gives no lines at all, not even the name.
 * `filter(Boolean)` drops an absent name before joining, so a last name alone gets no leading
 * space.
 */
const ShippingAddress = ({ account: { address, firstName, lastName } }: { account: Account }) =>
  address && typeof address === "object" ? (
    <View>
      {[[firstName, lastName].filter(Boolean).join(" "), ...addressLines(address)].map((line) => (
        <P1Alt key={line}>{line}</P1Alt>
      ))}
    </View>
  ) : null;

const PaymentBlock = ({ account }: { account: Account }) => {
  const { updateCard } = useWayBack();
  const card = savedCard(account.paymentMethod);
  // Checked before the card, so the warning appears even when a card is saved.
  if (accountFacts(account).isCardFailure) {
    return (
      <AccountDetailBlock
        hed="Payment method"
        editCta="Update now"
        editAction={updateCard}
        content={
          <P1Alt custom={{ color: ColorPalette.error6 }}>
            We encountered an error when we tried to renew your membership. Your account is now inactive.
          </P1Alt>
        }
      />
    );
  }
  // Without a saved card the whole block is left out, heading included.
  return card ? (
    <AccountDetailBlock hed="Payment method" content={<CurrentPaymentMethodBlock {...card} alt />} />
  ) : null;
};
