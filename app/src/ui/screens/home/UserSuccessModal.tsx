/*
 * Shows a sheet when the `userCreate` flag of the temp data reads "completed", with a look and
 * actions chosen by platform. On iOS both actions ask for a permission before they close the
 * sheet; elsewhere a single button just closes it. Either set of actions takes `close` as its only
 * prop, so the sheet can render it without knowing which one it got.
 */
import { useRef } from "react";
import { Platform } from "react-native";
import { FBAnalyticsBridge, NotificationBridge } from "@/platform/nativeBridges";
import { logger } from "@/services/logger";
import { settings } from "@/settings";
import { useHandOver } from "@/store/useHandOver";
import type { Account } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SuccessContent } from "./SuccessContent";

type ActionsProps = { close: () => void };

const TRACKING_DELAY_MS = 500;

/** Never throws: the sheet must close even if the phone can't show the prompt. */
const ask = async (permission: string, request: (() => Promise<unknown>) | undefined) => {
  try {
    // Without a bridge `request` is undefined: the call is skipped and `ask` resolves as if the
    // prompt had been answered.
    await request?.();
  } catch (error) {
    logger.warn(`The ${permission} permission could not be asked for`, error);
  }
};
const askForTracking = () => ask("tracking", FBAnalyticsBridge?.requestTrackingPermission);

const PermissionActions = ({ close }: ActionsProps) => {
  const isAsking = useRef(false);

  // Wraps a task so that taps made while it runs are ignored. The flag is a ref because it changes
  // at once, whereas state would change only with the next render and let a quick second tap
  // through. Both actions share it, so "Maybe later" does nothing while the notification request
  // is pending.
  const once = (task: () => Promise<void>) => async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    await task();
    // Reached after a refused prompt too, because `ask` swallows the error. A task that threw
    // would leave both actions dead and the sheet open.
    isAsking.current = false;
    close();
  };
  // The timer isn't awaited, so the sheet closes as soon as the notification request has settled,
  // and the tracking request follows 500 ms after it.
  const turnOn = once(async () => {
    await ask("notification", NotificationBridge?.turnOnNotifications);
    // The phone shows one prompt at a time; the next one comes once the sheet is on its way out.
    setTimeout(askForTracking, TRACKING_DELAY_MS);
  });
  return (
    <>
      <Button isFullWidth onPress={turnOn}>
        Turn on notifications
      </Button>
      <Link onPress={once(askForTracking)}>Maybe later</Link>
    </>
  );
};

const BrowseAction = ({ close }: ActionsProps) => (
  <Button isFullWidth onPress={close}>
    Browse the books
  </Button>
);

const looks = {
  ios: {
    image: "elements/notification_gif.gif",
    size: 80,
    dek: "Before you dive in, turn on push notifications so you can be the first to know about new books. ",
    Actions: PermissionActions,
  },
  android: {
    image: "elements/check.gif",
    size: 55,
    dek: "Welcome to the app for page-turners, heart-stoppers, and up-all-nighters. Your new favorite book could be right here.",
    Actions: BrowseAction,
  },
};

/** Greets a new account. */
export const UserSuccessModal = ({ account }: { account: Account }) => {
  const { isVisible, close } = useHandOver(({ userCreate }) => userCreate === "completed");
  const { image, size, dek, Actions } = Platform.OS === "ios" ? looks.ios : looks.android;
  return (
    <SlideModal visible={isVisible} closeAction={close} noHeader>
      <SuccessContent
        accessibilityLabel="User success modal"
        image={
          <CachedImage
            source={{ uri: settings.staticAssetHost + image }}
            style={{ width: size, height: size }}
          />
        }
        hed={account.firstName ? `${account.firstName}, you’re all set up.` : "You’re all set up."}
        dek={dek}
      >
        <Actions close={close} />
      </SuccessContent>
    </SlideModal>
  );
};
