import { useEffectEvent, useLayoutEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useBox } from "@/providers/BoxProvider";
import { useClubRead } from "@/services/useClubRead";
import { useFollow } from "@/services/useFollow";
import { type RootState, useAppDispatch, useAppSelector } from "@/store";
import { refreshBox } from "@/store/operations/box";
import { selectBox } from "@/store/slices/box";
import { selectCurrentCycle } from "@/store/slices/store";
import type { Account, BoxRecord } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { LoyaltyTierConfModal } from "@/ui/components/loyalty/tierRewards/LoyaltyTierConfModal";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";
import { SidePane } from "@/ui/elements/shared/SidePane";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { HiddenTitle } from "@/ui/elements/text/HiddenTitle";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { clipped } from "@/ui/theme/clipped";
import { type BoxContentState, getCurrentContent, secondPane } from "./boxContent";
import { BoxCartExp159 } from "./cart/BoxCart";
import { AudioBookCycleResponse } from "./overview/AudioBookCycleResponse";
import { BoxOverview } from "./overview/BoxOverview";
import { useShippedBox } from "./overview/useShippedBox";
import { BoxPreviewExp159 } from "./preview/BoxPreview";
import { type BoxRouteMessage, useBoxRoute } from "./useBoxRoute";
import { useBoxSlide } from "./useBoxSlide";

/** Shipped boxes at which a tier begins: Friend and BFF. */
const TIER_STARTS = [3, 12];

const header = (props: Parameters<typeof AppHeaderNavigation>[0]) => <AppHeaderNavigation {...props} />;

const useBoxTitle = (isPreview: boolean) => {
  const { setOptions } = useAppNavigation();
  const month = useAppSelector((state) => state.store?.currentCycle?.label) ?? "Current";
  const title = `${month} box${isPreview ? " preview" : ""}`;
  const show = useEffectEvent(() => setOptions({ headerShown: true, header, title }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the title is what changes
  useLayoutEffect(() => show(), [title]);
};

const SignedOutBox = () => {
  useBoxTitle(true);
  useBoxRoute(false);
  return <LoginForm />;
};

/** Reads the box if the sign-in's response had none. */
const UnknownBox = () => {
  const { refetchBox } = useAccount();
  useBoxTitle(true);
  useBoxRoute(false);
  const { getState } = useStore<RootState>();
  const readBox = async () => {
    await refetchBox();
    if (!selectBox(getState())) throw new Error("There is no box yet");
  };
  useClubRead("box", readBox, { isVital: true });
  return <Spinner size="large" top={80} />;
};

const MemberBox = ({ account, box }: { account: Account; box: BoxRecord }) => {
  const { currentCycle, nextCycle, ...store } = useAppSelector((state) => state.store) ?? {};
  const dispatch = useAppDispatch();
  const { activeHeaderId, handleBoxTabs } = useBox();
  const cycleActions = account.cycleActions ?? {};
  const hasCycleResponse = Boolean(cycleActions.hasCycleResponse);
  const { items } = box;
  const hasItems = Boolean(items?.length);

  const [justShipped, setJustShipped] = useState(false);
  const [showShipConfetti, setShipConfetti] = useState(false);
  const [showLTConf, setShowLTConf] = useState(false);
  const [content, setContent] = useState<BoxContentState>(() =>
    getCurrentContent({ hasCycleResponse, hasItems, justShipped }),
  );
  const slide = useBoxSlide(hasCycleResponse);
  const isSkip = Boolean(cycleActions.cycleResponseIsSkip);
  const isAudiobook = Boolean(cycleActions.cycleResponseIsAudiobook);
  const isShipped = hasCycleResponse && !isSkip && !isAudiobook;
  const { hasShipment, shippingStatus } = useShippedBox(hasCycleResponse, isShipped);
  // The tabs are named after the months, which may arrive later than the box.
  const hasTabs = content === "dualView" && Boolean(nextCycle);
  useBoxTitle(content === "preview");

  const [cartMessage, setCartMessage] = useState<BoxRouteMessage>();
  const { message, errorCount } = useBoxRoute(hasTabs, (error) => {
    // The cart doesn't take over the preview's messages, but has to show a rejection that arrives while it is open.
    if (slide.isSecondShown) setCartMessage(error);
  });

  useFollow([hasCycleResponse, items], () => {
    const next = getCurrentContent({ hasCycleResponse, hasItems, justShipped });
    setContent(next === "preview" && slide.isSecondShown ? "boxCart" : next);
    if (next === "preview") handleBoxTabs(0);
  });

  useFollow([isShipped], () => {
    // Joining or rejoining with a book ships the box. The preview is empty by then, so the order is shown.
    if (isShipped && !slide.isSecondShown) slide.slide();
  });

  const boxes = account.loyaltyStats?.boxes;
  useFollow([boxes], () => {
    const isNewTier = justShipped && TIER_STARTS.includes(boxes ?? 0);
    setShowLTConf(isNewTier);
    if (!isNewTier) setJustShipped(false);
  });

  const switchContent = (target: BoxContentState) => {
    if (target === "boxCart") {
      slide.slide();
      // The credits and the box may have changed since they were read, for example on another device.
      void dispatch(refreshBox()).catch(() => {});
    }
    setContent(target);
    setCartMessage(undefined);
  };

  const pane = secondPane({
    hasCycleResponse,
    hasItems,
    isCurrentTab: activeHeaderId === currentCycle?.id,
    isSkip,
    isAudiobook,
    hasShipment,
  });
  return (
    <View style={look.screen}>
      {hasTabs && <HiddenTitle>Your box</HiddenTitle>}
      <Animated.View style={[look.row, slide.rowStyle]}>
        <SidePane
          width={slide.width}
          isHidden={slide.hasLeftPreview}
          isLeaving={slide.isSecondShown}
          style={slide.previewStyle}
        >
          <BoxPreviewExp159
            box={box}
            isPickingPeriodOpen={Boolean(store.isPickingPeriodOpen)}
            switchContent={switchContent}
            errorCount={errorCount}
            {...message}
          />
        </SidePane>
        <SidePane width={slide.width} isHidden={!slide.isSecondShown}>
          {pane === "cart" && (
            <BoxCartExp159
              {...cartMessage}
              errorCount={errorCount}
              setShipConfetti={setShipConfetti}
              setJustShipped={setJustShipped}
              isFutureCart={content === "dualView" && activeHeaderId === nextCycle?.id}
            />
          )}
          {pane === "overview" && (
            <BoxOverview
              showShipConfetti={showShipConfetti}
              isGreeting={showLTConf}
              shippingStatus={shippingStatus ?? undefined}
            />
          )}
          {pane === "audiobook" && <AudioBookCycleResponse nextCycleLabel={nextCycle?.label} />}
          {pane === "spinner" && <Spinner size="large" top={80} />}
          {/* "Ship my box" appears where "Check out" was pressed: a double tap would ship the box. */}
          {slide.isSecondShown && <DoubleTapShield />}
        </SidePane>
      </Animated.View>
      <LoyaltyTierConfModal showLTConf={showLTConf} setShowLTConf={setShowLTConf} />
    </View>
  );
};

/**
 * Counts the months that have begun since the screen was opened. The month of the opening doesn't count.
 */
const useNewMonths = () => {
  const month = useAppSelector(selectCurrentCycle)?.id;
  const [known, setKnown] = useState({ month, count: 0 });
  if (month !== undefined && month !== known.month)
    setKnown({ month, count: known.month === undefined ? 0 : known.count + 1 });
  return known.count;
};

/** The member's box: its preview, the cart, and after the month's answer its order. */
export const Box = () => {
  const { account } = useAccount();
  const box = useAppSelector(selectBox);
  const newMonths = useNewMonths();
  if (!account?.id) return <SignedOutBox />;
  if (!box) return <UnknownBox />;
  // Remounts for another member, who must not see the former one's state, and in a new month, which begins with the
  // preview.
  return <MemberBox key={`${account.id} ${newMonths}`} account={account} box={box} />;
};

const look = StyleSheet.create({
  screen: { flex: 1, ...clipped, backgroundColor: ColorPalette.white },
  row: { flex: 1, flexDirection: "row" },
});
