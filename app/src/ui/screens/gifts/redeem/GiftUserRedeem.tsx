/*
 * Collects a shipping address and redeems the gift with it for an account that isn't a member yet.
 * The plan and the code come from the join slice, where `GiftRedeem` put them. The form's callback
 * only stores the address in `saved`; an effect then calls `redeem` with the current account, and
 * `redeemFor` sends the gift, updates the account and opens the success modal. `begin` and `end`
 * enclose this whole path, so the form stays busy until the result or the error is there.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { trancheApi } from "@/api/trancheApi";
import { useKeyboardHeight } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { signedInMember } from "@/services/account/signedInMember";
import { messageOf, tryRead } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch, useAppSelector } from "@/store";
import { readOrderHistory } from "@/store/operations/orderHistory";
import { selectJoinData } from "@/store/slices/join";
import { setTempData } from "@/store/slices/tempData";
import type { Account, Address } from "@/types";
import { ShippingAddressForm } from "@/ui/components/address/ShippingAddressForm";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { Error as FormError } from "@/ui/elements/form/Error";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { presentPicture } from "./GiftRedeem";
import { GiftRedeemSuccess } from "./GiftRedeemSuccess";
import { redeemGift } from "./redeemGift";
import { useRedeemer } from "./useRedeemer";

/** Asks a newcomer where the books go, and makes them a member with their gift. */
export const GiftUserRedeem = () => {
  const { setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const account = useRedeemer();
  // An open keyboard raises the space below the form from 40 to 300, so that the lower fields can
  // be scrolled into view.
  const hasKeyboard = useKeyboardHeight() > 0;
  // Read once: an order summary that is opened meanwhile replaces `joinPlan` with its own.
  const [{ joinPlan: plan, joinGiftCode: code }] = useState(useAppSelector(selectJoinData));
  // `begin` and `end` are used apart because the work starts in the form's callback and finishes
  // in an effect, so no single function could enclose it.
  const { isBusy, begin, end } = useBusy();
  /** A new record for each press. */
  const [saved, setSaved] = useState<{ address: Address }>();
  const [message, setMessage] = useState("");
  const [isRedeemed, setIsRedeemed] = useState(false);

  const redeemFor = async (redeemer: Account, address: Address) => {
    // Thrown rather than returned, so that it takes the same way as a refused redemption: `redeem`
    // catches it and shows it above the form.
    if (!code) throw new Error("No gift code found.");
    const isSameMember = signedInMember.mark();
    // Passing the address makes `redeemGift` send it together with the plan. The members' call in
    // `GiftRedeem` leaves it out, and then neither is sent.
    const read = await redeemGift(code, plan, redeemer, address);
    // The gift is already redeemed here. A date that can't be read must not look like a failed
    // redemption, so it is merely left out of the record below.
    const renewalDate = await tryRead("The renewal date was not read", trancheApi.getRenewalDate);
    // Checked after both waits, so that nothing below changes the state of another member.
    if (!isSameMember()) return;
    // The order matters: the address just entered wins over the one in the record, and the renewal
    // date is added only if it was read, which keeps a missing one from overwriting the record's
    // own.
    setAccount({ ...read, address, ...(renewalDate && { renewalDate }) });
    void dispatch(readOrderHistory());
    // Has to come before `setIsRedeemed`, as the modal stays hidden unless this number is above 0.
    dispatch(setTempData({ giftRedeemed: plan?.credits }));
    acceptTerms(countryHeader);
    setIsRedeemed(true);
  };

  // Runs in an effect, as `account` holds the address that the form has saved only after the next render.
  const redeem = useEffectEvent(async (address: Address) => {
    setMessage("");
    if (account) await redeemFor(account, address).catch((error) => setMessage(messageOf(error)));
    // Reached after success, after a caught error and without an account, so the button is
    // released in each case.
    end();
  });
  // Depends on the identity of the record, not on its content: sending the same address again
  // after an error still starts a new attempt. On the first render `saved` is undefined and
  // nothing happens.
  useEffect(() => {
    if (saved) void redeem(saved.address);
  }, [saved]);

  return (
    <>
      <DynamicSubHeaderScrollView pageTitle="Gifts" keyboardOpenScroll={300}>
        <PageSection top={20} bottom={0} isCentered>
          <CachedImage source={presentPicture} style={{ width: 60, height: 60 }} />
          <PageHeader top={16}>{`You’ve been gifted\n${plan?.credits} new books!`}</PageHeader>
          <PageDek>Enter your shipping information to finish claiming your gift.</PageDek>
          {message ? <FormError>{message}</FormError> : null}
        </PageSection>
        <PageSection top={0} left={0} right={0} bottom={hasKeyboard ? 300 : 40}>
          <ShippingAddressForm
            top={0}
            buttonText="Redeem gift"
            overrideIsSubmitting={isBusy}
            successCB={(address) => {
              // While a redemption is running `begin` yields false, and a second submit neither
              // replaces `saved` nor starts another one.
              if (begin()) setSaved({ address });
            }}
          />
          {!isRedeemed && <TermsAgreementBlock cta="Redeem gift" isCentered={false} top={0} />}
        </PageSection>
      </DynamicSubHeaderScrollView>
      <GiftRedeemSuccess isOpen={isRedeemed} closeModal={() => setIsRedeemed(false)} />
    </>
  );
};
