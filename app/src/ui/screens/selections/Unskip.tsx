/*
 * Lets a member take back the month's skip. Whether the sheet is open, pending or failed is held
 * by the provider, so a screen elsewhere can open it. `confirm` runs the store operation and is
 * handed to the provider's `unskip`; on success it leaves a flag in the temporary data, on which
 * the success page opens.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useUnskip } from "@/providers/UnskipProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { unskipThisMonth } from "@/store/operations/box";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/** The sheet in which a member takes the month's skip back. */
export const Unskip = () => {
  const { account, setAccount } = useAccount();
  const { isUnskipModalVisible, showUnskipModal, error, isPending, unskip } = useUnskip();
  const dispatch = useAppDispatch();
  const close = () => showUnskipModal(false);

  // Turns an operation that reports through callbacks into a promise that rejects on failure,
  // which is how `unskip` learns of it.
  const confirm = async () => {
    // The operation calls neither callback if the member signs out meanwhile, which counts as a failure.
    const outcome = { isDone: false, message: "The month is still skipped" };
    // Awaited so that the callbacks have had their say before `outcome` is read.
    await dispatch(
      unskipThisMonth(
        account,
        setAccount,
        () => {
          outcome.isDone = true;
        },
        (message) => {
          // This message travels in the thrown error; the sheet shows its own fixed text.
          outcome.message = message;
        },
      ),
    );
    // Must come before the two lines below, or a failed unskip would open the success page and be
    // logged as confirmed.
    if (!outcome.isDone) throw new Error(outcome.message);
    dispatch(setTempData({ unskipSuccess: true }));
    logEvent("clicked_confirm_unskip");
  };

  // The failure is hidden while a new try is pending, so an old message doesn't stand above a
  // button that is loading.
  return (
    <SlideModal visible={isUnskipModalVisible} closeAction={close} closesOthers noHeader>
      <View style={look.sheet}>
        {error && !isPending && <FormError>Your skip couldn’t be taken back. Please try again.</FormError>}
        <HeaderAndSubheader
          size="h4"
          hed="Are our books calling your name?"
          dek="Once you confirm you will be able to ship a box or purchase an audiobook selection."
        />
        <Button
          isFullWidth
          top={20}
          isLoading={isPending}
          accessibilityLabel="Confirm unskip"
          onPress={() => void unskip(confirm)}
        >
          Unskip
        </Button>
        <Link type="center" size={16} top={20} onPress={close}>
          Nevermind
        </Link>
      </View>
    </SlideModal>
  );
};

const look = StyleSheet.create({ sheet: { width: "100%" } });
