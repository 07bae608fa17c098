/*
 * Draws the hero, the step indicator and the page's own content in one scrolling frame. The link's
 * `originalPath` reaches the hero through the store: an effect saves it as the entry point, and
 * the hero reads it back from there. The hero's first render therefore still uses whatever the
 * store held before.
 */
import { type ReactNode, useEffect } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useKeyboardHeight } from "@/platform/keyboard";
import { settings } from "@/settings";
import { useAppDispatch, useAppSelector } from "@/store";
import { isLoyaltyEntry, selectEntryPoint, setEntryPoint } from "@/store/slices/entryPoint";
import { selectHasTiers } from "@/store/slices/ui";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H2 } from "@/ui/elements/text";
import { PageDek } from "@/ui/elements/text/Headers";
import { HiddenTitle } from "@/ui/elements/text/HiddenTitle";
import { _ORIG_BBF_ENTRY_DATA, _TIER_ENTRY_DATA } from "./rejoinCopy";
import { StepIndicator } from "./StepIndicator";

/**
 * The order gives the steps their numbers, and `step` must equal the `activeStep` that a page
 * passes. The array is read-only through `as const`, so it is spread into a new one for
 * StepIndicator, which takes a mutable `Step[]`.
 */
const steps = [
  { step: "Shipping", path: "bffRejoinShipping" },
  { step: "Billing", path: "bffRejoinBilling" },
] as const;

type BFFRejoinWrapperProps = {
  activeStep?: string;
  hideLeftOption?: boolean;
  children: ReactNode;
};

/** The frame of the two pages on which a member with a loyalty tier rejoins. */
export const BFFRejoinWrapper = ({
  activeStep = "",
  hideLeftOption = false,
  children,
}: BFFRejoinWrapperProps) => {
  const { originalPath } = useRouteParams("bffRejoinShipping");
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  // With a keyboard the content gets padding at the bottom: 140 in a window of 801 or more, 80 in
  // one of exactly 800 or less.
  const hasKeyboard = useKeyboardHeight() > 0;

  useEffect(() => {
    // A missing or unrelated path leaves the stored entry point alone, so a page opened without
    // `originalPath` keeps the earlier heading.
    if (originalPath && isLoyaltyEntry(originalPath)) dispatch(setEntryPoint(originalPath));
  }, [originalPath, dispatch]);

  return (
    <DynamicSubHeaderScrollView
      showStaticPageTitle
      showLeftOption={!hideLeftOption}
      showRightOption={false}
      keyboardOpenScroll={300}
    >
      <View style={[look.content, { paddingBottom: hasKeyboard ? (height > 800 ? 140 : 80) : 0 }]}>
        <Hero />
        <StepIndicator ordered steps={[...steps]} activeStep={activeStep} />
        {children}
      </View>
    </DynamicSubHeaderScrollView>
  );
};

const Hero = () => {
  const entryPoint = useAppSelector(selectEntryPoint) ?? "";
  // The same link can have a hero in one table and none in the other: "bff3" has one only without
  // tiers, "friend" only with them. Without a hero, a hidden title still names the page.
  const hero = (useAppSelector(selectHasTiers) ? _TIER_ENTRY_DATA : _ORIG_BBF_ENTRY_DATA)[entryPoint];
  if (!hero) return <HiddenTitle>Rejoin</HiddenTitle>;
  // Nothing is put between the two parts, so the host setting must bring its own closing slash.
  const uri = settings.staticAssetHost + hero.image;
  return (
    <View style={look.hero}>
      {uri.endsWith("svg") ? (
        <SVGImage uri={uri} width={100} height={100} />
      ) : (
        <CachedImage source={{ uri }} style={look.badge} />
      )}
      <H2 center headingLevel={1}>
        {hero.hed}
      </H2>
      {hero.dek && <PageDek bottom={0}>{hero.dek}</PageDek>}
    </View>
  );
};

const look = StyleSheet.create({
  content: { gap: 24 },
  hero: { alignItems: "center", gap: 12, paddingHorizontal: 20 },
  badge: { width: 80, height: 80 },
});
