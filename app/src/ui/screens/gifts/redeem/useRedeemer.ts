/*
 * Gives the redeem pages their account and guards them. Without an account id, the focused page
 * notes "giftRedeem" as the entry point and gives way to "giftEntryStart". Once somebody is signed
 * in, the entry point goes back to "default". The account may still be undefined while this
 * happens, so callers have to check it.
 */
import { StackActions, useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectEntryPoint, setEntryPoint } from "@/store/slices/entryPoint";

/** The account that redeems the gift. Sends a visitor to the sign-in first, which leads back to the code. */
export const useRedeemer = () => {
  const { account } = useAccount();
  const { navigation } = useAppNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isOnGiftRoad = useAppSelector(selectEntryPoint) === "giftRedeem";
  const isSignedIn = Boolean(account?.id);

  useEffect(() => {
    // A page that lies under another one in the stack stays mounted and must not redirect from
    // there.
    if (!isFocused) return;
    if (!isSignedIn) {
      dispatch(setEntryPoint("giftRedeem"));
      // Replacing instead of pushing means that going back doesn't return to a page that would
      // redirect again.
      navigation.dispatch(StackActions.replace("giftEntryStart"));
    } else if (isOnGiftRoad) dispatch(setEntryPoint("default"));
  }, [dispatch, navigation, isFocused, isSignedIn, isOnGiftRoad]);

  return account;
};
