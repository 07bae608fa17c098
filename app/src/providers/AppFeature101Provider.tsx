/*
 * Decides whether the member may see the referral offer and holds what the server answers about
 * it. The feature switch, the country and the policy's subtype give one flag, which both goes to
 * the consumers and decides whether the offer is read at all. Answers are kept in a member state
 * that starts from empty content, so consumers can use the texts before the first answer.
 */
import { createContext, type ReactNode, useContext, useState } from "react";
import { accountApi } from "@/api/accountApi";
import { useAccount } from "@/providers/AccountProvider";
import { createMemberState, useMemberState } from "@/providers/memberState";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { RafSkipRenewalOfferContent } from "@/types";

type AppFeature101 = RafSkipRenewalOfferContent & {
  fetchRafSkipRenewalOfferData: () => Promise<void>;
  showRafSkipRenewalOfferFeature101: boolean;
};

const emptyContent: RafSkipRenewalOfferContent = {
  hasEarnedRafSkipRenewalOffer: false,
  rafContent: {
    RAF_MEMBER_PAGE: {
      referralBlock: { hed: "", dek: "" },
      freeMonthDetail: { hed: "", dek: "" },
      expander: { hed: "", dek: "" },
    },
    RAF_SKIP_RENWAL_OFFER_PROMO_BANNER: { message: "", cta: "" },
    RAF_SKIP_RENWAL_OFFER_STATUS_MESSAGE: { dek: "" },
    RAF_SKIP_RENWAL_OFFER_PROMO_CARD: { image: "", hed: "", dek: "", cta: "" },
  },
};

const AppFeature101Context = createContext<AppFeature101 | null>(null);

/** The referral offer that skips a renewal: whether the member may see it, and what the server says of it. */
export const AppFeature101Provider = ({ children }: { children?: ReactNode }) => {
  const account = useAccount()?.account;
  const appFeatures = useAppSelector(selectAppFeatures);
  // Created once for each mounted provider. A new state at each render would lose the answers.
  const [offer] = useState(() => createMemberState(emptyContent));
  const content = useMemberState(offer);

  const feature = findFeature(appFeatures, "RAF Skip Renewal Offer");
  const subType = account?.policy?.subType;
  // With the feature on, a "CC Fail" subtype still gives false, while a missing account has no
  // subtype and isn't held back by this check.
  const showRafSkipRenewalOfferFeature101 =
    showAppFeature(feature, account?.countryCode) && subType !== "Grace Period" && subType !== "CC Fail";

  const readOffer = async () => {
    // Begun before the request, so that the answer is tied to the time of asking and a late one
    // can't show for the next member.
    const read = offer.begin("offer");
    const answer = await accountApi.getRafSkipRenewalOfferData();
    // Throwing before `set` keeps the present content, and lets `useClubRead` see an empty answer
    // as a failed read.
    if (!answer) throw new Error("The club says nothing of the offer");
    read.set(answer);
  };
  // The endpoint logs its own failures.
  const fetchRafSkipRenewalOfferData = () => readOffer().catch(() => {});
  // Gets `readOffer` itself, whose failures reach the hook. Consumers get the wrapper above, whose
  // promise resolves even after a failure.
  useClubRead("skipRenewalOffer", readOffer, { isWanted: showRafSkipRenewalOfferFeature101 });

  return (
    <AppFeature101Context.Provider
      value={{ fetchRafSkipRenewalOfferData, showRafSkipRenewalOfferFeature101, ...content }}
    >
      {children}
    </AppFeature101Context.Provider>
  );
};

export const useAppFeature101 = () => {
  const value = useContext(AppFeature101Context);
  // The context's default is null, so a use outside the provider fails here instead of at a later
  // property access.
  if (!value) throw new Error("useAppFeature101 must be used within an AppFeature101Provider");
  return value;
};
