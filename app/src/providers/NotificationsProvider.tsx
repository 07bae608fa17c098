/*
 * Decides whether the free audiobook notice may show. It takes variant 1 of experiment 158 plus an
 * active coupon and an active message, both looked up on the account.
 */
import { createContext, type ReactNode, useContext } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";

interface NotificationsValue {
  showFreeAudiobookNotification: () => boolean;
}

export const NotificationsContext = createContext<NotificationsValue>({
  showFreeAudiobookNotification: () => false,
});

type Props = { children?: ReactNode };

const Notices = ({ variant, children }: Props & { variant: number }) => {
  const { getActiveCouponByType, getActiveMessageByName } = useAccount();
  // A function, so the account is searched when a screen asks and not on each render. In other
  // variants the && ends before any search.
  const showFreeAudiobookNotification = () =>
    variant === 1 &&
    Boolean(getActiveCouponByType("Free Audiobook") && getActiveMessageByName("Free Audiobook"));
  return <NotificationsContext value={{ showFreeAudiobookNotification }}>{children}</NotificationsContext>;
};

/** Tells whether to show the notice of a free audiobook. */
export const NotificationsProvider = ({ children }: Props) => (
  <VariantLoader experimentId={158}>
    <Variant>{({ variant }) => <Notices variant={variant}>{children}</Notices>}</Variant>
  </VariantLoader>
);

export const useNotifications = () => useContext(NotificationsContext);
