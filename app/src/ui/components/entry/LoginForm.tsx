/*
 * Signs a member in with an e-mail address and a password. `logIn` checks both fields, becomes
 * busy, calls `accountApi.login` and hands the answer to `setLogin`; then it shows the tab bar
 * again and opens `nextPath` if there is one. A failed request ends the busy state and shows its
 * message above the fields. The typed address is also kept in `tempData`, where
 * `ForgotPasswordModal` finds it.
 */
import { HeaderShownContext } from "@react-navigation/elements";
import { useIsFocused } from "@react-navigation/native";
import { use, useEffect, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { accountApi } from "@/api/accountApi";
import { forgetEntry } from "@/navigation/forgetEntry";
import type { RouteName } from "@/navigation/routeNames";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { KeyboardScrollView } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { logger } from "@/services/logger";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch, useAppSelector } from "@/store";
import { setEntryPoint, setHideNavigationTabBar, setTempData } from "@/store/actions";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { validationRegExp } from "@/ui/elements/form/validationRegExp";
import { Link } from "@/ui/elements/navigation/Link";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { P1 } from "@/ui/elements/text";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { ForgotPasswordModal } from "./ForgotPasswordModal";
import { isLoginPassword } from "./passwordRequirements";
import { StrongPasswordFormMessage, StrongPasswordStatusType } from "./StrongPasswordFormMessage";

type Field = "emailAddress" | "password";

type LoginFormProps = {
  /** Opened after the sign-in. Without it the screen around the form shows its own content then. */
  nextPath?: RouteName;
  hed?: string;
  dek?: string;
  /** The least room above the form on a page without a header. A phone's status bar may need more. */
  top?: number;
};

/** Stands in for the content of a screen that needs a member. */
export const LoginForm = ({ nextPath, hed = "Hey, you.", dek, top = 0 }: LoginFormProps) => {
  const hasHeader = use(HeaderShownContext);
  // Reads the context itself because `useSafeAreaInsets` throws without a provider, while this
  // falls back to 0. With `top` at 20 and a status bar of 47 the form starts 47 down; below a
  // header it starts at 0.
  const statusBar = use(SafeAreaInsetsContext)?.top ?? 0;
  const { setLogin } = useAccount();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const tempData = useAppSelector((state) => state.tempData);
  const isTabBarHidden = useAppSelector(({ ui }) => ui.hideNavigationTabBar);
  const emailInput = useRef<TextInput>(null);
  const passwordInput = useRef<TextInput>(null);
  // `begin` and `end` are used separately because the form has to stay busy after a successful
  // sign-in and be released after a failed one.
  const { isBusy, begin, end } = useBusy();
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  const [focus, setFocus] = useState<Field>();
  // Holds one field at a time, for errors found before sending. Errors of the request itself go
  // into `message`.
  const [failedField, setFailedField] = useState<Field>();
  const [message, setMessage] = useState("");
  const [isModalOpen, setIsModalOpen] = useState(false);

  useEffect(() => {
    dispatch(setEntryPoint("dontnavigate"));
  }, [dispatch]);

  // Hides the tab bar each time: `Navigator` shows it at every change of screen, even from one log-in form to another.
  const hidesTabBar = useIsFocused() && !isBusy;
  // Pauses while busy: `logIn` shows the tab bar while this form may still be mounted, and the
  // effect would otherwise hide it again at once.
  useEffect(() => {
    if (hidesTabBar && !isTabBarHidden) dispatch(setHideNavigationTabBar(true));
  }, [dispatch, hidesTabBar, isTabBarHidden]);

  const logIn = async () => {
    // The keyboard can submit while the button is disabled, so its conditions are repeated here.
    if (isBusy || !email || !password) return;
    // Names the first field that fails, or is false if both pass. The address comes first, so with
    // two mistakes the password is marked at the next attempt.
    const wrong = !validationRegExp.email.test(email)
      ? ("emailAddress" as const)
      : !isLoginPassword(password) && ("password" as const);
    if (wrong) {
      // Focusing the input clears `message` but not this mark, so the error stays until the member
      // edits a field.
      setFailedField(wrong);
      (wrong === "emailAddress" ? emailInput : passwordInput).current?.focus();
      return;
    }
    // Comes after the checks, so that a refused form isn't left busy. `isBusy` above dates from
    // the last render; `begin` has the final word if a second press arrives before the next one.
    if (!begin()) return;
    setMessage("");
    // Stored before the request, so the address is there for a password reset even if the sign-in
    // fails.
    dispatch(setTempData({ ...tempData, email }));
    try {
      const answer = await accountApi.login({
        email,
        password,
        fbId: null,
        fbToken: null,
        rememberMe: "true",
      });
      // The form stays busy, since the screen around it replaces it as soon as the account is stored.
      setLogin(answer).catch((error) => {
        // `setLogin` isn't awaited, so its failure arrives here and not in the `catch` below.
        // Without `end` the button would go on loading.
        logger.warn("The sign-in was not taken over", error);
        end();
      });
      // Runs without waiting for `setLogin` to finish, as do the steps after it.
      dispatch(setHideNavigationTabBar(false));
      forgetEntry();
      if (nextPath) navigate(nextPath);
    } catch (error) {
      logger.warn("The sign-in failed", error);
      // This text also decides the layout: if it equals `StrongPasswordStatusType.notUpdated`, the
      // notice gets extra room below.
      setMessage((error as Error).message);
      end();
    }
  };

  // Gives both inputs the same focus handling. Entering either field removes the message of the
  // last attempt, and a late blur event of the field just left can't clear the focus of the new
  // one.
  const fieldProps = (field: Field) => ({
    isInFocus: focus === field,
    onFocus: () => {
      setFocus(field);
      setMessage("");
    },
    onBlur: () => setFocus((current) => (current === field ? undefined : current)),
  });
  const openModal = () => {
    // Stored before the modal opens, because the form inside takes its starting text at its first
    // render. If the field is empty, an address stored earlier is kept.
    if (email) dispatch(setTempData({ ...tempData, email }));
    setIsModalOpen(true);
  };
  const closeModal = () => setIsModalOpen(false);
  return (
    <KeyboardScrollView
      style={{ marginTop: hasHeader ? 0 : Math.max(top, statusBar) }}
      contentContainerStyle={styles.page}
    >
      <PageHeader top={32}>{hed}</PageHeader>
      {dek ? <PageDek>{dek}</PageDek> : null}
      <View style={styles.form}>
        <View style={message === StrongPasswordStatusType.notUpdated && styles.notice}>
          <StrongPasswordFormMessage message={message} />
        </View>
        <DynamicInput
          {...fieldProps("emailAddress")}
          textInputRef={emailInput}
          label="Email"
          placeholder={focus === "emailAddress" ? "jane@example.com" : "Email"}
          keyboardType="email-address"
          contentType="username"
          noSpaces
          value={email}
          onChangeText={(text) => {
            // An edit of either field removes the mark, even when the mark is on the other one.
            setFailedField(undefined);
            setEmail(text);
          }}
          onSubmitEditing={() => passwordInput.current?.focus()}
          error={failedField === "emailAddress" && "Please enter a valid email."}
        />
        <DynamicInput
          {...fieldProps("password")}
          textInputRef={passwordInput}
          label="Password"
          placeholder={focus === "password" ? "" : "Password"}
          contentType="password"
          secureTextEntry
          value={password}
          onChangeText={(text) => {
            setFailedField(undefined);
            setPassword(text);
          }}
          onSubmitEditing={logIn}
          error={failedField === "password" && "Password must be more than 3 characters."}
        />
        <Button isFullWidth bottom={16} isLoading={isBusy} isDisabled={!email || !password} onPress={logIn}>
          Log in
        </Button>
        <Link type="center" mod="p1" onPress={openModal}>
          Forgot password?
        </Link>
        <P1 center top={24}>
          New around here?{" "}
          <Link mod="p1" onPress={() => navigate("EntryStack", { screen: "entryStart" })}>
            Join now
          </Link>
        </P1>
      </View>
      <PageModal visible={isModalOpen} closeAction={closeModal} onRequestClose={closeModal}>
        <ForgotPasswordModal closeAction={closeModal} />
      </PageModal>
    </KeyboardScrollView>
  );
};

const styles = StyleSheet.create({
  page: { paddingBottom: 140 },
  form: { paddingHorizontal: 20 },
  notice: { marginBottom: 24 },
});
