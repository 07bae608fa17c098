import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { accountApi } from "@/api/accountApi";
import { useAccount } from "@/providers/AccountProvider";
import { createMemberState, useMemberState } from "@/providers/memberState";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { logger } from "@/services/logger";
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
  const accountId = account?.id;
  const [offer] = useState(() => createMemberState(emptyContent));
  const content = useMemberState(offer);

  const feature = findFeature(appFeatures, "RAF Skip Renewal Offer");
  const subType = account?.policy?.subType;
  const showRafSkipRenewalOfferFeature101 =
    showAppFeature(feature, account?.countryCode) && subType !== "Grace Period" && subType !== "CC Fail";

  const fetchRafSkipRenewalOfferData = async () => {
    const read = offer.begin("offer");
    try {
      const answer = await accountApi.getRafSkipRenewalOfferData();
      if (answer) read.set(answer);
    } catch (e) {
      logger.error("TCL: fetchRafSkipRenewalOfferData -> e", e);
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one load per member and per turn of the switch
  useEffect(() => {
    if (showRafSkipRenewalOfferFeature101) fetchRafSkipRenewalOfferData();
  }, [showRafSkipRenewalOfferFeature101, accountId]);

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
  if (!value) throw new Error("useAppFeature101 must be used within an AppFeature101Provider");
  return value;
};
