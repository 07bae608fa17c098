/*
 * Asks the member to take or refuse the tote and sends the answer through the account provider.
 * Each request gets goOn as its callback, so this component moves on by itself only when there is
 * nothing to send or the tote was taken before. Its state holds the answer in flight and the text
 * of the last failure, and that text decides which of two layouts is drawn.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";

/**
 * Compared word for word with the message of a caught error and also shown to the member, so
 * editing it changes both.
 */
const TAKEN = "User has already redeemed their tote";

type ToteActionsProps = { slide: number; switchModalContent: (slide: number) => void };

/** The buttons with which a new BFF accepts or declines the free tote. */
export const ToteActions = ({ slide, switchModalContent }: ToteActionsProps) => {
  const { account, optIntoLoyaltyTote, optOutOfLoyaltyTote } = useAccount();
  const [running, setRunning] = useState<"accept" | "decline">();
  const [failure, setFailure] = useState("");
  const goOn = () => switchModalContent(slide + 1);

  const send = async (choice: "accept" | "decline") => {
    // Once a render has seen running set, further answers stop here, whichever button they come
    // from.
    if (running) return;
    setRunning(choice);
    try {
      await (choice === "accept" ? optIntoLoyaltyTote : optOutOfLoyaltyTote)(goOn);
    } catch (e) {
      logger.warn("TCL: ToteActions -> e", e);
      // Only the text in TAKEN changes the layout. Any other failure is logged and leaves both
      // buttons in place.
      setFailure(e instanceof Error ? e.message : "");
    }
    // Reached after success and failure alike, because the catch ends the error. Without it the
    // buttons would stay blocked after a failed try.
    setRunning(undefined);
  };
  const accept = () => {
    // The tote travels with a box: without one there is nothing to ask for yet.
    if (account?.cycleActions?.cycleResponseIsShipment) void send("accept");
    else if (!running) goOn();
  };

  if (failure === TAKEN) {
    return (
      <View style={look.column}>
        <FormError top={0} bottom={8} custom={look.failure}>
          {TAKEN}
        </FormError>
        <Button isFullWidth onPress={goOn}>
          Continue
        </Button>
      </View>
    );
  }
  return (
    <View style={look.column}>
      <Button isFullWidth isLoading={running === "accept"} onPress={accept}>
        Get the tote
      </Button>
      <Link size={16} custom={look.link} onPress={() => void send("decline")}>
        No thanks
      </Link>
    </View>
  );
};

const look = StyleSheet.create({
  column: { alignItems: "center", gap: 12 },
  failure: { alignSelf: "stretch" },
  link: { paddingVertical: 8, paddingHorizontal: 20 },
});
