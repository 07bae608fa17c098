/*
 * Draws the gift landing page: a hero picture, buttons to give or redeem, the plans with their
 * prices, up to three benefits and a link to the help center. Texts and pictures come from the
 * landing pages in the store, chosen with the current theme id. A buyer can enter the purchase in
 * two ways: through the plan step, or by picking a plan here, which goes straight to the delivery
 * method. In both cases beginGift runs before any other change to the purchase.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { countryPlanPrice } from "@/services/catalogue/prices";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import { beginGift, setGiftPlan } from "@/store/slices/giftPurchase";
import type { GiftLandingPage, Plan } from "@/types";
import { cardText } from "@/ui/components/dynamicHome/cardText";
import { forMember } from "@/ui/components/entry/forMember";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { Button } from "@/ui/elements/form/Button";
import { BrowserLink } from "@/ui/elements/navigation/BrowserLink";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H2, H3, H4, P1 } from "@/ui/elements/text";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { giftPageFor, plainWords } from "./giftPage";
import { JoinPlanSelectButton } from "./JoinPlanSelectButton";
import { useFirstCurrency } from "./useGiftCurrency";
import { useGiftPlans } from "./useGiftPlans";
import { withExp120 } from "./withExp120";

/**
 * The path is joined to the host as it stands, so one of the two must bring the slash between
 * them.
 */
const picture = (path: string) => ({ uri: `${settings.staticAssetHost}${path}` });

/**
 * Kept outside the component so that useBound gets the same object at each render.
 */
const operations = { beginGift, setGiftPlan };

/** The club's page about gifts: buy one, or redeem one. */
const GiftLanding = ({ exp120 }: { exp120: number }) => {
  const { navigate } = useAppNavigation();
  const { account } = useAccount();
  const { countryHeader } = useRegion();
  // The optional chaining lets the page draw before a theme is known; giftPageFor then gets
  // undefined as the id.
  const themeId = useAppSelector((state) => state.store?.theme?.id);
  const page = giftPageFor(
    useAppSelector((state) => state.gift.landingPages),
    themeId,
  );
  // The || also skips an empty country code on the account, which ?? would keep, and uses the
  // region's country instead.
  const country = account?.countryCode || countryHeader;
  // While this is null or undefined, the plan section shows a spinner. An empty array counts as
  // loaded and shows no buttons.
  const plans = useGiftPlans(exp120, country);
  const store = useBound(operations);
  // Called for its effect alone; no result is read here.
  useFirstCurrency();

  // Found by having exactly 3 cycles, not by comparing the plans. Its price divided by 3 is the
  // monthly figure each button gets for comparison: a price of 60 gives 20. Where no price is
  // found, the figure is 0.
  const shortest = plans?.find(({ cycles }) => cycles === 3);
  const choosePlan = () => {
    // Comes before the navigation, so the plan step opens on a purchase already begun.
    store.beginGift();
    navigate("giftSelectPlan");
  };
  const selectPlan = (plan: Plan) => {
    store.beginGift();
    // Must follow beginGift, so that nothing beginGift does to the purchase can undo the chosen
    // plan.
    store.setGiftPlan(plan);
    navigate("giftSelectDeliveryMethod");
  };

  // The page header and the two buttons have fixed texts to fall back on when the landing page
  // brings none. The picture, the subhead and the plan headings have no such fallback and are left
  // out instead. Redeeming does not begin a gift; it only navigates.
  return (
    <View style={look.page}>
      <DynamicHeaderScrollView pageTitle="Gifts" scrollDistance={200}>
        {page.headerImage ? (
          <CachedImage source={picture(page.headerImage)} style={look.hero} resizeMode="cover" />
        ) : null}
        <PageSection top={32} bottom={32}>
          <PageHeader>{cardText(page.header, "Serif") || "Gifts"}</PageHeader>
          {page.subHead ? <PageDek>{cardText(page.subHead)}</PageDek> : null}
          <View style={look.actions}>
            <Button custom={look.action} onPress={choosePlan}>
              {plainWords(page.ctaPrimary) || "Give a gift"}
            </Button>
            <Button
              style="secondary"
              custom={look.action}
              onPress={() => navigate("giftEnterCode", { fromAccount: true })}
            >
              {plainWords(page.ctaSecondary) || "Redeem a gift"}
            </Button>
          </View>
        </PageSection>
        <PageSection top={32} bottom={32} custom={look.band}>
          {page.planSelectHeader ? (
            <H3 center headingLevel={2} bottom={8}>
              {cardText(page.planSelectHeader)}
            </H3>
          ) : null}
          {page.planSelectSubhead ? (
            <P1 center bottom={24}>
              {cardText(page.planSelectSubhead)}
            </P1>
          ) : null}
          <View style={look.plans}>
            {plans?.map((plan) => (
              <JoinPlanSelectButton
                key={plan.id}
                plan={plan}
                action={selectPlan}
                countryCode={account?.countryCode}
                lowestPlanMonthlyPrice={(countryPlanPrice(shortest, country) ?? 0) / 3}
              />
            )) ?? <Spinner size="large" />}
          </View>
        </PageSection>
        <Benefits page={page} />
        <PageSection isCentered top={16}>
          <H4 center headingLevel={2} bottom={8}>
            Any questions?
          </H4>
          <P1 center>
            Check out our{" "}
            <BrowserLink size={16} path={`${settings.websiteHost}help-center`}>
              help center
            </BrowserLink>{" "}
            for even more info.
          </P1>
        </PageSection>
      </DynamicHeaderScrollView>
      <PromoBanner />
    </View>
  );
};

/**
 * Draws the first three benefits and ignores further ones. The plain text of the header is the
 * React key, so the headers must differ from one another.
 */
const Benefits = ({
  page: { benefitsHeader, benefitsSubhead, benefits },
}: {
  /**
   * Partial, because a landing page may lack some of these fields; a missing heading, picture or
   * list is skipped without leaving a gap.
   */
  page: Partial<GiftLandingPage>;
}) => (
  <PageSection bottom={16}>
    {benefitsHeader ? (
      <H2 center headingLevel={2} bottom={benefitsSubhead ? 8 : 24}>
        {cardText(benefitsHeader)}
      </H2>
    ) : null}
    {benefitsSubhead ? <PageDek>{cardText(benefitsSubhead)}</PageDek> : null}
    {benefits?.slice(0, 3).map(({ img, header, subhead }) => (
      <View key={plainWords(header)} style={look.benefit}>
        {img ? <CachedImage source={picture(img)} style={look.benefitPicture} resizeMode="contain" /> : null}
        <H4 center headingLevel={3} top={12}>
          {cardText(header)}
        </H4>
        {subhead ? (
          <P1 center top={8}>
            {cardText(subhead)}
          </P1>
        ) : null}
      </View>
    ))}
  </PageSection>
);

/**
 * The screen needs exp120 as a prop and passes it to useGiftPlans. The wrappers nest from the
 * inside out: withExp120 around the screen, then forMember around the result.
 */
export const GiftLandingExp120 = forMember(withExp120(GiftLanding));

/**
 * The two action buttons each take flex 1 and so share the row evenly, and stretch keeps them
 * equally high when one label needs more lines.
 */
const look = StyleSheet.create({
  page: { flex: 1 },
  hero: { width: "100%", height: 240, backgroundColor: ColorPalette.gray1 },
  actions: { flexDirection: "row", alignItems: "stretch", gap: 12 },
  action: { flex: 1 },
  band: { backgroundColor: ColorPalette.gray1 },
  plans: { gap: 16 },
  benefit: { alignItems: "center", marginBottom: 32 },
  benefitPicture: { width: 80, height: 80 },
});
