/*
 * Builds the first group of menu links and, below it, the buttons that a membership's state calls
 * for. All conditions are derived from the account during rendering, so the group keeps no state
 * and follows each account change. The gift buttons navigate to screens of the account stack,
 * while the button for a "Rejoin" policy calls the actions of `useWayBack`.
 */
import { IconMenuNav } from "@/navigation/drawer/IconMenuNav";
import { LinkGroup } from "@/navigation/drawer/LinkGroup";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useWayBack } from "@/navigation/useWayBack";
import { useAccount } from "@/providers/AccountProvider";
import { isMemberLike, mustChoosePlan } from "@/services/account/accountRules";
import { savedCard } from "@/services/account/savedCard";
import { Button } from "@/ui/elements/form/Button";

/**
 * Links to the member's own pages, and buttons for memberships that have ended, are paused or lack a plan or a card.
 */
export const DrawerNavPrimaryLinkGroupComponent = () => {
  const { navigate } = useAppNavigation();
  const { rejoin, updateCard } = useWayBack();
  const { account, canJoin } = useAccount();
  // Without an account or a policy all three are undefined. Each button below compares at least
  // one of them with a fixed text, so none appears until the account is there.
  const { type, subType, name } = account?.policy ?? {};

  // The two gift buttons exclude each other, as the first needs a renewal plan and the second
  // needs it to be absent. The second and the last exclude each other by `type`. The first and the
  // last can appear together: a "Gift" policy of type "Rejoin" with a renewal plan but no saved
  // card gets both. In the last button, "CC Fail" leads to the card update instead of `rejoin`.
  return (
    <LinkGroup>
      <IconMenuNav
        border="top"
        data={[
          {
            data: [
              { label: "My account", routeStack: "AccountStack", routeName: "accountDetails", isBold: true },
              {
                label: "Order history",
                routeStack: "AccountStack",
                routeName: "orderHistory",
                isBold: true,
                isHidden: !isMemberLike(account),
              },
              {
                label: "My plan",
                routeStack: "AccountStack",
                routeName: "audiobooksMembershipDetails",
                isBold: true,
                isHidden: canJoin || mustChoosePlan(account),
              },
            ],
          },
        ]}
      />
      {name === "Gift" && account?.renewalPlan && !savedCard(account.paymentMethod) && (
        <Button
          top={24}
          onPress={() => navigate("AccountStack", { screen: "giftRejoinReview" })}
          logClickData={{ eventName: "click_join_acct" }}
        >
          Add billing info
        </Button>
      )}
      {subType === "Gift" && type !== "Rejoin" && !account?.renewalPlan && (
        <Button
          top={24}
          isFullWidth
          onPress={() => navigate("AccountStack", { screen: "giftConvert" })}
          logClickData={{ eventName: "click_renew_account" }}
        >
          Choose a renewal plan
        </Button>
      )}
      {type === "Rejoin" && (
        <Button
          top={24}
          onPress={subType === "CC Fail" ? updateCard : rejoin}
          logClickData={{ eventName: "click_rejoin_acct" }}
        >
          {name === "Pause" ? "Resume early" : subType === "CC Fail" ? "Update your card" : "Rejoin"}
        </Button>
      )}
    </LinkGroup>
  );
};
