/*
 * Offers the magazine subscription to a signed-in member and shows the login form to anyone else.
 * The offer reads its texts and its quote side by side and appears once the read of the texts has
 * ended. The price travels down from the quote hook to the block that places the order. Success
 * travels back up through `onSubscribed` and opens the welcome sheet, which sits outside the
 * scroll view. Which action the member gets depends on the account: a disabled button, a card
 * form, or the consent with its button.
 */
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { KeyboardScrollView } from "@/platform/keyboard";
import { useAccount } from "@/providers/AccountProvider";
import { savedCard } from "@/services/account/savedCard";
import type { Price } from "@/services/agreedPrice";
import { useClubRead } from "@/services/useClubRead";
import type { LitMagUpsellScreenData } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { FootRoom } from "@/ui/containers/frames/FootRoom";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Checklist } from "@/ui/elements/listItems/Checklist";
import { AppHeaderNavigation, type AppHeaderParams } from "@/ui/elements/navigation/AppHeaderNavigation";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H2, Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FirstCard } from "./FirstCard";
import { LitMagUpsellPlanBlockWrapper } from "./LitMagUpsellPlanBlockWrapper";
import { LitMagUpsellQuoteWrapper } from "./LitMagUpsellQuoteWrapper";
import { LitMagUpsellSuccessModal } from "./LitMagUpsellSuccessModal";
import { SubscribeBlock } from "./SubscribeBlock";
import { useMagazineQuote } from "./useMagazineQuote";

const header = (props: Parameters<typeof AppHeaderNavigation>[0]) => <AppHeaderNavigation {...props} />;

/**
 * `useHeader` both compares the route's params with this list and writes it back, so a value added
 * here is enforced as well. Keep the values primitive, because they are compared with `===`.
 */
const headerParams = {
  hideBox: true,
  showLogo: false,
  showMenu: false,
  showTitle: true,
  showTitleOnScroll: false,
  backPath: "MainTabNavigator",
} satisfies AppHeaderParams;

/** Sets the page's header. The params of a link can't change it. */
const useHeader = () => {
  const { setOptions, setParams } = useAppNavigation();
  const params: AppHeaderParams = useRouteParams("litMagUpsell");
  // With `showMenu: true` in a link this is false, so all the params are written back. The next
  // render finds them equal, the effect runs once more and writes nothing, which ends the cycle. A
  // text such as "true" counts as different too.
  const isOwn = Object.entries(headerParams).every(
    ([name, value]) => params[name as keyof AppHeaderParams] === value,
  );
  const show = useEffectEvent(() => {
    setOptions({ headerShown: true, header, title: "QUILLET" });
    if (!isOwn) setParams(headerParams);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening the page again replaces its params
  useLayoutEffect(() => show(), [isOwn]);
};

/** Sells the magazine's subscription by itself. */
export const LitMagUpsellScreen = () => {
  const { account } = useAccount();
  useHeader();
  // The key remounts the offer when another member signs in, so the success flag, the quote and
  // the error of the previous member are dropped.
  return account?.id ? <Offer key={account.id} /> : <LoginForm />;
};

const Offer = () => {
  const { answer, hasEnded } = useClubRead("magazineUpsell", litMagApi.getLitMagUpsellScreenData);
  const [isSubscribed, setIsSubscribed] = useState(false);
  // Stands before the early return because hooks must run in every render. It also lets the quote
  // load while the spinner is still shown.
  const { quote, price } = useMagazineQuote();
  if (!hasEnded) return <Spinner size="medium" top={40} />;

  // The subscription is offered even if the page's texts couldn't be loaded.
  const { screenHed, subscriptionBulletsHed, subscriptionBullets }: Partial<LitMagUpsellScreenData> =
    answer ?? {};
  return (
    <ErrorBoundary>
      <KeyboardScrollView style={look.page} contentContainerStyle={look.column}>
        <Block>
          {screenHed ? (
            <H2 center headingLevel={1}>
              {screenHed}
            </H2>
          ) : null}
          <LitMagUpsellPlanBlockWrapper />
        </Block>
        {subscriptionBullets?.length ? (
          <Block>
            {subscriptionBulletsHed ? <Label2 headingLevel={2}>{subscriptionBulletsHed}</Label2> : null}
            <Checklist data={subscriptionBullets} />
          </Block>
        ) : null}
        <Block>
          <Label2 headingLevel={2}>Order Summary</Label2>
          <LitMagUpsellQuoteWrapper quote={quote} />
        </Block>
        <Block>
          <Actions price={price} onSubscribed={() => setIsSubscribed(true)} />
        </Block>
        <FootRoom />
      </KeyboardScrollView>
      <LitMagUpsellSuccessModal showSuccess={isSubscribed} />
    </ErrorBoundary>
  );
};

const Block = ({ children }: { children: ReactNode }) => (
  <PageSection top={20} bottom={20} custom={look.block}>
    {children}
  </PageSection>
);

/** The next step to the subscription: a card form, or the consent and the button. */
const Actions = ({ price, onSubscribed }: { price: Price; onSubscribed: () => void }) => {
  const { account, isLitMagSubscriber, getPaymentMethod } = useAccount();
  // Kept here rather than in the card form or the consent block, so that a message outlives the
  // switch from one to the other.
  const [error, setError] = useState("");
  // After a sign-in the card comes later than the account.
  const [isCardKnown, setIsCardKnown] = useState(account?.paymentMethod !== undefined);
  const plan = account?.litMagPolicy?.litMagPlan;

  // An `undefined` payment method means "not read yet", while null already counts as known. The
  // flag is set after the read even if no card was found, and that is what replaces the spinner
  // with the card form.
  const readCard = useEffectEvent(async () => {
    if (!isCardKnown) await getPaymentMethod();
    setIsCardKnown(true);
  });
  // `void` drops the promise, since React would take a returned value for a cleanup function.
  useEffect(() => void readCard(), []);

  // The order of the checks matters. A subscriber is caught first, so storing the new account
  // after a purchase removes the order button at once. A saved card is tested before
  // `isCardKnown`, which only has to tell "no card" from "not read yet".
  const action = () => {
    if (isLitMagSubscriber) {
      return (
        <Button isFullWidth isDisabled>
          Already subscribed
        </Button>
      );
    }
    if (!plan) return null;
    if (savedCard(account?.paymentMethod))
      return <SubscribeBlock plan={plan} price={price} showError={setError} onSubscribed={onSubscribed} />;
    return isCardKnown ? <FirstCard showError={setError} /> : <Spinner size="medium" />;
  };
  return (
    <View>
      {error ? <FormError top={0}>{error}</FormError> : null}
      {action()}
    </View>
  );
};

const look = StyleSheet.create({
  page: { backgroundColor: ColorPalette.offWhite1 },
  column: { gap: 8, paddingBottom: 40 },
  block: { gap: 16, backgroundColor: ColorPalette.white },
});
