/*
 * Sends the typed address to the server as a new account, and lets the answer choose the way.
 * Success and the refusal of a known address both lead to the password step, which tells them
 * apart by the address left in the temporary data. Other failures stay here as an error under the
 * form.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch, useAppSelector } from "@/store";
import { setTempData } from "@/store/actions";
import { EmailAddressForm } from "@/ui/components/entry/EmailAddressForm";
import { EntryPage } from "@/ui/components/entry/EntryPage";
import { hasMovedOn, useEntryRoad } from "@/ui/components/entry/entryRoad";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/**
 * Compared word for word with the message of the refusal. With another wording, members would get
 * the general error instead of the log-in.
 */
const KNOWN_ADDRESS = "Looks like you already have an account.";

/** Asks for the address: a new one becomes a prospect, a known one leads to the log-in. */
export const EntryStart = () => {
  const { createAccount } = useAccount();
  const { countryHeader } = useRegion();
  const { navigate } = useAppNavigation();
  const road = useEntryRoad();
  const dispatch = useAppDispatch();
  const { isBusy, run } = useBusy();
  const [submitError, setSubmitError] = useState("");

  // The address of a password that was just reset fills the field, also when this step was open before.
  const tokenEmail = useAppSelector((state) => state.tempData?.tokenEmailAddress);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. The form has the address as its `key`, so a new one mounts a fresh form that
  // starts with it.
  const [prefilledEmail, setPrefilledEmail] = useState(tokenEmail);
  if (tokenEmail && tokenEmail !== prefilledEmail) setPrefilledEmail(tokenEmail);

  // The answer can come after the user has left this step, and must not pull them back.
  const askPassword = (params?: typeof road.params) => {
    if (!hasMovedOn()) navigate(road.password, params);
  };

  const createLead = async (email: string) => {
    // Stored before the request, because the answer for a known address goes straight to the
    // log-in.
    dispatch(setTempData({ email }));
    await createAccount(
      { account: { trackId: 1, email, countryCode: countryHeader } },
      () => {
        setSubmitError("");
        // Must be empty before the password step opens: a typed address there means "log in", and
        // a newcomer would be asked for a password they don't have yet.
        dispatch(setTempData({}));
        acceptTerms(countryHeader);
        askPassword(road.params);
      },
      (message) => {
        // The log-in step reads the address from the temporary data.
        if (message === KNOWN_ADDRESS) return askPassword();
        // The server's own message is replaced by a general one, and the address is dropped, so
        // that a later password step doesn't take it for a log-in.
        setSubmitError("Oops, something went wrong!");
        dispatch(setTempData({}));
      },
    );
  };

  return (
    <EntryPage>
      <View style={styles.header}>
        <HeaderAndSubheader hed="First things first." dek="Let’s see if you have an account." />
      </View>
      <EmailAddressForm
        key={prefilledEmail}
        buttonText="Continue"
        showTerms
        forMemberPassword
        altEmailAddress={prefilledEmail}
        overrideAction={(email) => void run(() => createLead(email))}
        overrideIsSubmitting={isBusy}
        overrideSubmitError={submitError}
        onChangeTextCb={() => setSubmitError("")}
      />
    </EntryPage>
  );
};

const styles = StyleSheet.create({ header: { paddingHorizontal: 20, paddingTop: 32 } });
