/*
 * Turns the outcome of a log-in into nothing, a plain error or a notice with a reset link. The
 * choice rests on comparing the message with the `notUpdated` code; other texts are shown as they
 * are. `UpdateNotice` keeps the progress of the reset request in its own state, so it starts over
 * when the notice is mounted anew.
 */
import { useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useBusy } from "@/services/useBusy";
import { useAppSelector } from "@/store";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Error as ErrorMessage } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { H6Alt, P2Alt } from "@/ui/elements/text";

/** The server's codes for the state of a member's password. Only an outdated one (`notUpdated`) stops the log-in. */
export const StrongPasswordStatusType = {
  notInBetaPop: "NOT_IN_BETA_POP",
  notUpdated: "STRONG_PASSWORD_NOT_UPDATED",
  updated: "STRONG_PASSWORD_UPDATED",
} as const;

/** Shows why a log-in failed. An outdated password can be reset here. */
export const StrongPasswordFormMessage = ({ message }: { message?: string }) => {
  if (!message) return null;
  if (message !== StrongPasswordStatusType.notUpdated) return <ErrorMessage>{message}</ErrorMessage>;
  return <UpdateNotice />;
};

/**
 * Moves from "asking" to "sent" or "failed". "sent" replaces the link, so it can't be pressed
 * again, while "failed" keeps it below the error for another try.
 */
const UpdateNotice = () => {
  const { account, resetPassword } = useAccount();
  const typedEmail = useAppSelector((state) => state.tempData?.email);
  // The address typed during this log-in goes before the stored one. An empty string falls through
  // to the account too.
  const email = typedEmail || account?.email;
  const { run } = useBusy();
  const [state, setState] = useState<"asking" | "failed" | "sent">("asking");

  const requestReset = async () => {
    // Without an address the press does nothing, and no event is logged.
    if (!email) return;
    logEvent("clicked_strong_password_update", { email });
    await resetPassword(
      email,
      () => setState("sent"),
      () => setState("failed"),
    );
  };

  if (state === "sent") {
    return (
      <StatusMessage>
        <P2Alt center>
          A password reset link has been sent to <H6Alt>{email}</H6Alt>. Please check your email for
          instructions.
        </P2Alt>
      </StatusMessage>
    );
  }
  return (
    <>
      {state === "failed" && <ErrorMessage>Oops, something went wrong!</ErrorMessage>}
      <StatusMessage>
        <P2Alt center>
          We are improving our password security and have detected your password needs an update.{"\n"}
          <Link mod="p2" type="inline" onPress={() => run(requestReset)}>
            Update now
          </Link>
          .
        </P2Alt>
      </StatusMessage>
    </>
  );
};
