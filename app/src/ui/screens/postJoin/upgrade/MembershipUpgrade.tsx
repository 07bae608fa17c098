/*
 * Sells the yearly plan, either as a page of its own or as part of the confirmation after joining.
 * `MembershipUpgrade` makes sure of an account and an experiment variant, then `Upgrade` picks a
 * plan, works out its amounts and runs the payment. Members who can't use the offer get
 * `MembershipUpgradeConf` instead. In the account the button pays at once, while after joining it
 * opens `UpgradeSheet`, whose confirmation calls the same `upgrade`. Both routes share one busy
 * state, one error and one `upgraded` flag.
 */
import { useState } from "react";
import { View } from "react-native";
import { addressApi } from "@/api/addressApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { unlessRefused } from "@/services/outcome";
import { useBusy } from "@/services/useBusy";
import type { Account, Plan } from "@/types";
import { useLatestPlan } from "@/ui/components/billing/useLatestPlan";
import { useMembershipPurchase } from "@/ui/components/billing/useMembershipPurchase";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { useExperiment93Plan } from "@/ui/components/plans/useExperiment93Plan";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button, ButtonStyle } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P2 } from "@/ui/elements/text";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { useHoldPrompts } from "../useHoldPrompts";
import { FakeHeader } from "./FakeHeader";
import { MembershipUpgradeConf } from "./MembershipUpgradeConf";
import { UpgradePlans } from "./UpgradePlans";
import { UpgradeSheet } from "./UpgradeSheet";
import { UpgradeSummary } from "./UpgradeSummary";
import { offeredPlan, upgradeAmounts, upgradeGuard } from "./upgradeRules";

type MembershipUpgradeProps = {
  /** Leaves out `FakeHeader` and the title. */
  noHeader?: boolean;
  /** Right after joining, where a sheet asks for confirmation before the payment. */
  forJoin?: boolean;
  /**
   * Text of the button that starts the purchase; it gives way to "Upgraded!" afterwards.
   */
  actionText?: string;
};

/** Offers the yearly plan, paid by the saved card. */
const Upgrade = ({
  account,
  exp93,
  noHeader = false,
  forJoin = false,
  actionText = "Renew now",
}: MembershipUpgradeProps & { account: Account; exp93: number }) => {
  const { navigate } = useAppNavigation();
  const { setAccount } = useAccount();
  // `mayHavePaid` covers the attempt whose outcome is uncertain; it keeps the plan of that attempt
  // on the page.
  const { mayHavePaid, agree, buy, leaveScreens } = useMembershipPurchase();
  const { isBusy: formSubmitting, run } = useBusy();
  // The account decides only the first value; after that the result of a purchase does. A missing
  // plan gives `NaN`, which counts as not upgraded.
  const [upgraded, setUpgraded] = useState(Number(account.lastPlan?.cycles) === 12);
  const [showUpgradeConf, setShowUpgradeConf] = useState(false);
  const experimentPlan = useExperiment93Plan(account, exp93);
  /**
   * The plan that is being bought, and the one that the member had before. While a payment runs or may have succeeded,
   * the page shows these two and the next press goes on with them: by then the account may name other plans.
   */
  const [atPress, setAtPress] = useState<{ plan: Plan; before: Plan | null | undefined }>();
  // After a clear refusal this is undefined again even though `atPress` is still set, so the offer
  // follows the account once more.
  const paid = formSubmitting || mayHavePaid || upgraded ? atPress : undefined;
  // The order matters: a plan already being paid for comes first, then the one from the
  // experiment, then the dearest yearly plan.
  const { plan, readPlan } = useLatestPlan(paid?.plan ?? experimentPlan ?? offeredPlan(account));
  const [error, setError] = useState("");
  useHoldPrompts();

  // Must stay below the hooks, since the return that follows would otherwise change how many of
  // them run. `isPaying` keeps the page in place if the account turns yearly while the payment is
  // still running.
  const guard = upgradeGuard({ account, upgraded, forJoin, isPaying: formSubmitting });
  if (guard) return <MembershipUpgradeConf type={guard} />;

  // Tests `paid` itself and not `before`, because a member may rightly have had no plan to renew
  // into. Falling back to the account would then show the newly bought plan as the current one.
  const renewalPlan = paid ? paid.before : account.renewalPlan;
  // Undefined without a plan, which hides everything below except the link that leads on.
  const amounts = plan && upgradeAmounts({ ...account, renewalPlan }, plan);

  // Works out the total afresh at the moment of payment, from the plan and the address as the
  // server has them now.
  const readTotal = async () => {
    const { addressId } = account;
    const [latest, address] = await Promise.all([
      readPlan(),
      addressId ? unlessRefused(addressApi.get(addressId)) : undefined,
    ]);
    // Updates the account too, so that the tax on the page follows the address just read. Without
    // a new address the one in the account still counts.
    if (address) setAccount({ address });
    // The total depends on price, country and tax rate but not on `renewalPlan`, so the plan from
    // before needs no mention here.
    return upgradeAmounts({ ...account, ...(address && { address }) }, latest).total;
  };
  const fail = (text = "Oops. Something went wrong.") => setError(text);

  // The order is: clear the old error, agree on a price, pin the plans, pay, then record the
  // outcome.
  const upgrade = () =>
    run(async () => {
      setError("");
      // Gets the total that the member has seen and the means to read the current one. No price
      // means no payment, and the attempt ends here.
      const price = plan && (await agree(fail, { shown: amounts?.total, read: readTotal }));
      if (!price) return;
      // Has to come before `buy`, during which the account may change. On a retry after an
      // uncertain payment `renewalPlan` is already the pinned one, so the original plan is kept.
      setAtPress({ plan, before: renewalPlan });
      // The same plan is passed twice: it is bought now and is also the one to renew into.
      const isDone = await buy({ price, type: "upsell", plan, renewalPlan: plan, acceptsTerms: false });
      if (!isDone) fail();
      setUpgraded(isDone);
      leaveScreens();
    });
  // Serves the link before and after a purchase as well as the button of the sheet.
  const goOn = () => navigate(forJoin ? "postJoinSurvey" : "darire");
  const close = () => setShowUpgradeConf(false);

  return (
    <View>
      {!noHeader && (
        <>
          <FakeHeader />
          <PageSection isCentered bottom={0}>
            <PageHeader top={0} bottom={8}>
              Upgrade your plan and save.
            </PageHeader>
            <PageDek>Switch to our yearly plan and you’ll end up paying less per book.</PageDek>
          </PageSection>
        </>
      )}
      <PageSection top={0}>
        {plan && amounts && (
          <>
            <UpgradePlans current={renewalPlan} offered={plan} amounts={amounts} />
            {forJoin && (
              <P2 center bottom={24}>
                {`You’ll be charged $${amounts.price} for twelve books ($${amounts.perCredit}/book) of your choice to be selected over one year.`}
              </P2>
            )}
            <UpgradeSummary {...amounts} />
            {error ? <FormError bottom={0}>{error}</FormError> : null}
            {upgraded ? (
              <Button isFullWidth top={24} style={ButtonStyle.Secondary}>
                Upgraded!
              </Button>
            ) : (
              <Button
                isFullWidth
                top={24}
                isLoading={formSubmitting}
                onPress={forJoin ? () => setShowUpgradeConf(true) : upgrade}
              >
                {actionText}
              </Button>
            )}
            {!forJoin && (
              <P2 center top={16}>
                {`You’ll be charged $${amounts.price} for twelve book credits ($${amounts.perCredit}/credit) to use on books of your choice throughout one year.`}
              </P2>
            )}
            <UpgradeSheet
              isOpen={showUpgradeConf}
              close={close}
              upgraded={upgraded}
              isPaying={formSubmitting}
              price={amounts.price}
              perCredit={amounts.perCredit}
              error={error}
              confirm={upgrade}
              next={() => {
                // The open state lives in this component, so the sheet would stay open if the
                // screen remained mounted behind the next one.
                close();
                goOn();
              }}
            />
          </>
        )}
        <Link type="center" size={16} top={20} onPress={goOn}>
          {upgraded ? "Next" : "No thanks"}
        </Link>
      </PageSection>
    </View>
  );
};

/**
 * The outer layer exists so that `Upgrade` can rely on an account with an id and a known variant.
 * The key on `Upgrade` gives another account a fresh state, without the pinned plans or the
 * `upgraded` flag of the last one.
 */
export const MembershipUpgrade = (props: MembershipUpgradeProps) => {
  const { account } = useAccount();
  // Signing in leads back to this offer by way of `nextPath`.
  if (!account?.id) return <LoginForm nextPath="membershipUpgrade" />;
  const upgrade = (
    <VariantLoader experimentId={93}>
      <Variant>
        {({ variant }) => <Upgrade key={account.id} {...props} account={account} exp93={variant} />}
      </Variant>
    </VariantLoader>
  );
  // Without its header this is part of another page, which scrolls by itself.
  return props.noHeader ? (
    upgrade
  ) : (
    <ScrollViewWithAnimatedPosition>{upgrade}</ScrollViewWithAnimatedPosition>
  );
};
