/*
 * Shows how the membership stands, with the one step that the member can take next.
 * `renewalStatus` turns the account into a heading, a text and perhaps an action, and
 * `StatusAction` turns that action into a link or button. The wording of the status is decided
 * there, the wording and target of the step here.
 */
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useWayBack } from "@/navigation/useWayBack";
import type { Account } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { H3, P1 } from "@/ui/elements/text";
import { MemberServicesLink } from "../MemberServicesLink";
import { type RenewalStatus, renewalStatus } from "./renewalStatus";

export const StatusSection = ({ account }: { account: Account }) => {
  // Without an `action` the section ends after the text, as it does for a plan that simply renews
  // or expires.
  const { hed, dek, action } = renewalStatus(account);
  return (
    <>
      <H3 center headingLevel={2}>
        {hed}
      </H3>
      <P1 center>{dek}</P1>
      {action && <StatusAction action={action} />}
    </>
  );
};

/**
 * `NonNullable` removes the undefined case, which `StatusSection` has already ruled out before it
 * draws this.
 */
const StatusAction = ({ action }: { action: NonNullable<RenewalStatus["action"]> }) => {
  const { navigate } = useAppNavigation();
  const { rejoin } = useWayBack();
  switch (action) {
    // Both lead to the same place through `rejoin` and differ in the words of the link.
    case "rejoin":
    case "renew":
      return (
        <P1 center>
          <Link type="inline" size={16} onPress={rejoin}>
            {action === "rejoin" ? "Rejoin today." : "Renew my plan"}
          </Link>
        </P1>
      );
    // Resuming takes the same way back as rejoining. Cancelling has no button here, just the link
    // to member services.
    case "resume":
      return (
        <>
          <Button isFullWidth onPress={rejoin}>
            Resume early
          </Button>
          <P1 center>
            If you want to cancel instead, call us: <MemberServicesLink type="standalone" size={16} />.
          </P1>
        </>
      );
    // Goes to the rejoin screen directly, not through `useWayBack`, because it has to pass
    // `showHeader`.
    case "updateCard":
      return (
        <View style={{ alignSelf: "center", width: 228 }}>
          <Button
            isFullWidth
            onPress={() => navigate("RejoinStack", { screen: "rejoin", params: { showHeader: true } })}
          >
            Update your card
          </Button>
        </View>
      );
    case "addCard":
      return (
        <P1 center>
          <Link
            type="inline"
            size={16}
            onPress={() => navigate("AccountStack", { screen: "giftRejoinReview" })}
          >
            Add your billing info
          </Link>{" "}
          to renew your membership.
        </P1>
      );
  }
};
