/*
 * Asks for the member's name and then ends the sign-up, on the home page or, for a gift, on the
 * page for the gift code. The form does the saving and reports back through two callbacks; only
 * the successful one leads on from here.
 */
import { StyleSheet, View } from "react-native";
import { forgetEntry } from "@/navigation/forgetEntry";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logger } from "@/services/logger";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { EntryPage } from "@/ui/components/entry/EntryPage";
import { useEntryRoad } from "@/ui/components/entry/entryRoad";
import { FirstLastNameForm } from "@/ui/components/entry/FirstLastNameForm";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/** The last step of the sign-up. */
export const EnterAccountInfo = () => {
  const { navigate, goHome } = useAppNavigation();
  const { isGift, params } = useEntryRoad();
  const dispatch = useAppDispatch();

  // Runs after the form reports success. The sign-up is marked as completed before the move, and
  // forgetEntry comes last, once params have been handed to the gift page.
  const finish = () => {
    dispatch(setTempData({ userCreate: "completed" }));
    if (isGift) navigate("giftEnterCode", params);
    else goHome();
    forgetEntry();
  };
  // A failure does not call finish, so the member stays on the form. It is logged only if it comes
  // with a message.
  return (
    <EntryPage>
      <View style={styles.header}>
        <HeaderAndSubheader
          hed={isGift ? "Your name, please." : "Last, but not least."}
          dek={isGift ? "We’d guess but we’d probably be wrong." : "Tell us your name."}
        />
      </View>
      <FirstLastNameForm
        top={32}
        buttonText="Create account"
        successCB={finish}
        failCB={(message) => message && logger.warn(`The name was not saved: ${message}`)}
      />
    </EntryPage>
  );
};

const styles = StyleSheet.create({ header: { paddingHorizontal: 20, paddingTop: 32 } });
