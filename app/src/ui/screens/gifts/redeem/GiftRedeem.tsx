/*
 * Renders the page where a gift code is typed and decides what happens to it. A press on Continue
 * runs `redeem`, which checks the input and hands over to `redeemFor`. That looks up the plan
 * through `findPlan`, then either redeems at once for an account whose policy type is "Member" or
 * moves on to "giftUserRedeem". The next page gets the plan and the code from the join slice, so
 * both are stored before the navigation. An error thrown on the way ends up in `message`, under
 * the field.
 */
import { useState } from "react";
import { Keyboard, View } from "react-native";
import { giftApi } from "@/api/giftApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { acceptTerms } from "@/services/account/legalDocs";
import { signedInMember } from "@/services/account/signedInMember";
import { messageOf } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import { settings } from "@/settings";
import { useAppDispatch } from "@/store";
import { readOrderHistory } from "@/store/operations/orderHistory";
import { setJoinGiftCode, setJoinPlan } from "@/store/slices/join";
import type { Account, Plan } from "@/types";
import { TermsAgreementBlock } from "@/ui/components/terms/TermsAgreementBlock";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { GiftRedeemSuccess } from "./GiftRedeemSuccess";
import { redeemedPlan, redeemGift } from "./redeemGift";
import { useRedeemer } from "./useRedeemer";

export const presentPicture = { uri: `${settings.staticAssetHost}gift/Present_Icon.png` };

/** Takes the code of a gift: members get its credits at once, anybody else goes on to the address. */
export const GiftRedeem = () => {
  const { navigate } = useAppNavigation();
  const { fromAccount } = useRouteParams("giftEnterCode");
  const { setAccount } = useAccount();
  const { countryHeader } = useRegion();
  const dispatch = useAppDispatch();
  const account = useRedeemer();
  const { isBusy, run } = useBusy();
  const [code, setCode] = useState("");
  // Undefined until `findPlan` succeeds. The success modal takes the number of credits from it.
  const [plan, setPlan] = useState<Partial<Plan>>();
  const [isInFocus, setIsInFocus] = useState(false);
  // Turns true at the first focus and stays so, which keeps the short placeholder after the field
  // is left. `isInFocus` follows the focus both ways.
  const [wasInFocus, setWasInFocus] = useState(false);
  const [message, setMessage] = useState("");
  // Set for members only. Somebody who isn't one yet sees the success modal on the address page
  // instead.
  const [isRedeemed, setIsRedeemed] = useState(false);

  // Keeps the plan twice: the local state feeds this page's modal, the join slice feeds the
  // address page. If the lookup throws, neither is touched and the caller gets the error.
  const findPlan = async (redeemer: Account) => {
    // The club refuses a code that was redeemed before. If this member did so, `redeemedPlan` still knows its plan.
    const found = (await redeemedPlan(code, redeemer)) ?? (await giftApi.getGiftPlan(code));
    setPlan(found);
    dispatch(setJoinPlan(found));
    dispatch(setJoinGiftCode(code));
    return found;
  };

  const redeemFor = async (redeemer: Account) => {
    // Marked before the first wait. The requests below take time, and the check after them keeps
    // the result from being written over the account of somebody who signed in meanwhile.
    const isSameMember = signedInMember.mark();
    const isMember = redeemer.policy?.type === "Member";
    const found = await findPlan(redeemer);
    // For a non-member this is false and nothing is sent, since the redemption has to wait for the
    // address. For a member it is the fresh record, or undefined if that couldn't be read.
    const read = isMember && (await redeemGift(code, found, redeemer));
    if (!isSameMember()) return;
    // The redemption has succeeded by now, as a failure would have thrown. A missing record
    // therefore only skips the update, and the member still sees the success modal.
    if (read) {
      setAccount(read);
      void dispatch(readOrderHistory());
    }
    acceptTerms(countryHeader);
    if (isMember) setIsRedeemed(true);
    else navigate("giftUserRedeem", { transition: "fadeIn" });
  };

  const redeem = async () => {
    // Without an account `useRedeemer` is already leading to the sign-in, so the press does
    // nothing.
    if (!account) return;
    // The field shows its error only once the keyboard has gone.
    Keyboard.dismiss();
    acceptTerms(countryHeader);
    if (!code) {
      setMessage("Please enter a gift code.");
      return;
    }
    setMessage("");
    // The error ends here as the text under the field, so the promise given to `run` resolves
    // after a refusal too.
    await redeemFor(account).catch((error) => setMessage(messageOf(error)));
  };

  return (
    <>
      <DynamicSubHeaderScrollView
        pageTitle="Gifts"
        showRightOption={false}
        backAction={fromAccount ? "giftLanding" : ""}
      >
        <PageSection top={20} bottom={0} isCentered>
          <CachedImage source={presentPicture} style={{ width: 80, height: 80 }} />
          <PageHeader top={16}>Claim your gift.</PageHeader>
          <PageDek>Please enter your gift code to redeem your credits.</PageDek>
        </PageSection>
        <PageSection top={0}>
          <DynamicInput
            label="Gift code"
            placeholder={wasInFocus ? "Code" : "Gift code"}
            value={code}
            onChangeText={setCode}
            isInFocus={isInFocus}
            onFocus={() => {
              setIsInFocus(true);
              setWasInFocus(true);
              // Otherwise a press on the button would miss it: the field loses the focus, so the message would appear
              // again and move the button down.
              setMessage("");
            }}
            onBlur={() => setIsInFocus(false)}
            error={message}
          />
          <TermsAgreementBlock cta="Continue" paddingHorizontal={0} top={0} />
          <View>
            <Button isFullWidth isDisabled={!code} isLoading={isBusy} onPress={() => run(redeem)}>
              Continue
            </Button>
          </View>
        </PageSection>
      </DynamicSubHeaderScrollView>
      <GiftRedeemSuccess
        isMemberRedeemSuccess
        isOpen={isRedeemed}
        closeModal={() => setIsRedeemed(false)}
        giftPlan={plan}
      />
    </>
  );
};
