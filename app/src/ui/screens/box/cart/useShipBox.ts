/*
 * Ships the month's box from the cart and tells the screen how that went. `shipBox` starts `run`,
 * which settles the box, makes sure that a card covers any amount due and then dispatches the
 * shipment. `follow` turns the outcome into the pending flag, the confetti and the error. The
 * running shipment is held by `shipment` under the account's id and not in this hook, so a cart
 * that opens again midway can follow the same promise.
 */
import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { messageApi } from "@/api/messageApi";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { savedCard } from "@/services/account/savedCard";
import { signedInMember } from "@/services/account/signedInMember";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { appEmitter } from "@/services/appEmitter";
import { messageOf } from "@/services/outcome";
import { type RootState, useAppDispatch } from "@/store";
import { settleBox, ship } from "@/store/operations/box";
import { setTempData } from "@/store/slices/tempData";
import { type ShipOutcome, shipment } from "@/ui/screens/box/overview/shipment";

const paymentError =
  'We were unable to charge you for your extra book. Please add a valid payment method and click "Ship my box" again.';

/**
 * `needsCard` makes `follow` open the billing form beside the message.
 */
const reportMissingPayment = (): ShipOutcome => {
  logEvent("payment_error", {});
  return { refusal: { message: paymentError, needsCard: true } };
};

/** A refusal may mean that the membership has ended; then the account's notice takes over. */
const checkAccountStatus = async () => {
  // A failure of this check is only logged, so the member still gets the refusal that led here.
  try {
    const status = await messageApi.getAccountStatus();
    if (status === "OK" || status?.origin !== "Cancelled") return;
    analyticsService.trackScreenView(`${status.origin} Notification Screen`);
    appEmitter.emit("accountNotice", {});
  } catch (error) {
    logEvent((error as Error).message);
  }
};

const explainRefusal = async (message: string, status?: number): Promise<ShipOutcome> => {
  if (message === "payment") return reportMissingPayment();
  // After a 403 the app has already opened the welcome page.
  if (status !== 403) await checkAccountStatus();
  return { refusal: { message: message || "Oops. Something went wrong." } };
};

type ShipBoxProps = {
  setShipConfetti: (isShown: boolean) => void;
  setJustShipped: (hasShipped: boolean) => void;
  scrollToTop: () => void;
};

export const useShipBox = ({ setShipConfetti, setJustShipped, scrollToTop }: ShipBoxProps) => {
  const dispatch = useAppDispatch();
  const { account, getPaymentMethod, setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const { getRCRewards } = useReadingChallenge2024();
  const { getState } = useStore<RootState>();
  // Read in the initializer, so a cart that opens during a shipment is pending from its first
  // render, before the effect below runs.
  const [isPendingShip, setIsPendingShip] = useState(() => Boolean(shipment.underWay(account?.id)));
  const [error, setError] = useState("");
  const [isBillingOpen, setIsBillingOpen] = useState(false);
  // Holds the promise and not the card, so the read started on opening and the one in `run` share
  // a single request.
  const cardRead = useRef<ReturnType<typeof getPaymentMethod>>(undefined);

  /** Reads the card once. Reads it again only if that request failed, which resolves to undefined. */
  const readCard = () => {
    cardRead.current ??= getPaymentMethod().then((card) => {
      if (card === undefined) cardRead.current = undefined;
      return card;
    });
    return cardRead.current;
  };

  const celebrate = (isShipped: boolean) => {
    setJustShipped(isShipped);
    setShipConfetti(isShipped);
  };

  // Runs only after a shipment that succeeded.
  const finishShip = () => {
    acceptTerms(countryHeader);
    void getRCRewards();
    dispatch(setTempData({ justTookCycleAction: true }));
  };

  // Turns the callbacks of `ship` into one promise. The first `resolve` wins: once `fail` has
  // passed on the promise of `explainRefusal`, the later call of `end` can't replace it, even
  // while the account check is still running.
  const sendBox = () =>
    new Promise<ShipOutcome>((resolve) => {
      const succeed = () => {
        finishShip();
        resolve({});
      };
      const fail = (message: string, status?: number) => resolve(explainRefusal(message, status));
      // `ship` calls neither `succeed` nor `fail` if the member has signed out meanwhile.
      const end = () => resolve({});
      dispatch(ship(account, setAccount, succeed, fail)).then(end, end);
    });

  const run = async (): Promise<ShipOutcome> => {
    // Taken before the first wait, so that the check after the waits can tell whether the account
    // has changed in between.
    const isSameMember = signedInMember.mark();
    try {
      await dispatch(settleBox());
    } catch (error) {
      return { refusal: { message: messageOf(error) } };
    }
    // Read from the store at this moment, because `settleBox` may have changed the total since the
    // last render. A box with nothing to pay skips the card check.
    const total = getState().box?.total ?? 0;
    // The request for the card may still be pending, or may have failed.
    if (total > 0 && !savedCard(account?.paymentMethod) && !savedCard(await readCard())) {
      return reportMissingPayment();
    }
    if (!isSameMember()) return {};
    const { policy, credits = 0, renewalPlan } = account ?? {};
    // A gift membership with 6 credits and no renewal plan is marked here, one with 7 is not.
    // Missing credits count as 0.
    if (policy?.subType === "Gift" && credits <= 6 && !renewalPlan) {
      dispatch(setTempData({ giftConvert: "started" }));
    }
    return sendBox();
  };

  const follow = async (outcome: Promise<ShipOutcome>) => {
    setError("");
    setIsPendingShip(true);
    // The celebration starts before the answer is known. A refusal takes it back below, clears the
    // pending flag and scrolls up to the error.
    celebrate(true);
    const { refusal } = await outcome;
    celebrate(!refusal);
    setIsPendingShip(false);
    if (!refusal) return;
    setError(refusal.message);
    setIsBillingOpen(Boolean(refusal.needsCard));
    scrollToTop();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the cart opens
  useEffect(() => {
    const running = shipment.underWay(account?.id);
    if (running) void follow(running);
    else if (!savedCard(account?.paymentMethod)) void readCard();
  }, []);

  return {
    isPendingShip,
    error,
    isBillingOpen,
    setIsBillingOpen,
    shipBox: () => {
      // A second tap while a shipment is under way does nothing, so the box isn't sent twice.
      if (!shipment.underWay(account?.id)) void follow(shipment.start(account?.id, run));
    },
  };
};
