/*
 * Shows a confirmation once a purchase flow has left a product and its earnings in `tempData`.
 * `useHandOver` takes that word, opens the modal after a delay and hands back the word to render
 * and a `close` function. The modal splits the word between `Hearbits`, which shows the reward,
 * and `Purchase`, which shows the book. Both ways out go through `leaveFor`, which navigates,
 * closes and reports back to the screen where the purchase began.
 */
import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { logEvent } from "@/services/analytics/analyticsService";
import { formatAuthors } from "@/services/audio/audioFormat";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { useHandOver } from "@/store/useHandOver";
import type { Pdp, TempData } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Link } from "@/ui/elements/navigation/Link";
import { AudiobookJacket } from "@/ui/elements/product/AudiobookJacket";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H2, H5Alt, P1, P2Alt } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AudiobookEarningsBlockAnimated } from "./celebration/AudiobookEarningsBlockAnimated";

/**
 * The monthly selection differs from an ordinary purchase in the title, the confetti, the double
 * Hearbits notice and what is left in `tempData` on closing. A word without a product counts as an
 * ordinary purchase.
 */
const isSelection = ({ pdp }: TempData) => Boolean(pdp?.audiobook?.isAudioBookSelection);

/** Celebrates the purchase of an audiobook, over whatever screen is open by then. */
export const AudiobookPurchaseCompleteModal = ({ exp131 }: { exp131: number }) => {
  const { navigate } = useAppNavigation();
  const currentMonth = useAppSelector(({ store }) => store?.currentCycle?.label) ?? "Current";
  // Both fields are needed, because other flows write to `tempData` too. Earnings of 0 make the
  // condition falsy as well, just like a missing product.
  const { isVisible, word, close } = useHandOver(({ pdp, earnings }) => pdp && earnings, {
    delay: 1000,
    // What `tempData` holds after closing. A selection leaves `justTookCycleAction` for other
    // screens to react to; an ordinary purchase leaves an empty object.
    next: (seen) => (isSelection(seen) ? { justTookCycleAction: true } : {}),
  });

  // Depends on `isVisible`, so the event is sent when the modal appears and not while the delay is
  // still running.
  useEffect(() => {
    if (isVisible) void logEvent("audiobook_purchase_confirmation_modal");
  }, [isVisible]);

  // Returns a handler, so calling it during render has no effect until the button is pressed. The
  // handler uses the `word` of its own render, which is why the status callback can still be
  // reached after `close`. The callback is optional, since a purchase may come from a place that
  // has no status to update.
  const leaveFor = (screen: "DaRireStack" | "listen") => () => {
    navigate("MainTabNavigator", { screen });
    close();
    word.setPurchaseStatus?.("purchaseCompletedSeenFreeCreditModal");
  };
  return (
    <PageModal
      visible={isVisible}
      title={isSelection(word) ? `${currentMonth} audiobook selection` : "Audiobook purchase"}
      closeAction={leaveFor("DaRireStack")}
      left={0}
      right={0}
      bottom={0}
    >
      {word.pdp && (
        <ScrollView contentContainerStyle={styles.page}>
          <Hearbits word={word} exp131={exp131} />
          <Purchase pdp={word.pdp} onListen={leaveFor("listen")} />
        </ScrollView>
      )}
    </PageModal>
  );
};

/**
 * The reward half of the modal. The card needs a total other than 0: without one the heading and
 * the notice remain, but there is no counter. `earnings` lets the animation start below the total,
 * for example at 2 when 2 of 4 are new.
 */
const Hearbits = ({ word, exp131 }: { word: TempData; exp131: number }) => {
  const { account } = useAccount();
  const { featuresbyFeatureName } = useAppFeatures();
  // Controls the notice alone. The number of Hearbits comes from `word.earnings`, so it is the
  // same whether or not the notice shows. All three conditions must hold: a selection, variant 1,
  // and the feature being on for the member's country.
  const hasDouble =
    isSelection(word) &&
    exp131 === 1 &&
    showAppFeature(featuresbyFeatureName["Audiobooks 3.0"], account?.countryCode);
  return (
    <PageSection top={32} bottom={0} left={0} right={0}>
      {isSelection(word) && <ConfettiBlock name="audiobook" time={80} />}
      <H2 center headingLevel={1}>
        Purchase complete!
      </H2>
      {hasDouble && (
        <View style={styles.double}>
          <P1 center>You collected 2x Hearbits!</P1>
        </View>
      )}
      <View style={styles.card}>
        {word.totalEarnings ? (
          <AudiobookEarningsBlockAnimated
            totalEarningsCount={word.totalEarnings}
            earnings={word.earnings}
            top={24}
            bottom={32}
            left={0}
            right={0}
          />
        ) : null}
      </View>
    </PageSection>
  );
};

/**
 * The book half of the modal. Missing authors, an empty author list and a missing audiobook record
 * are tolerated, and the lines that need them are left out.
 */
const Purchase = ({ pdp, onListen }: { pdp: Pdp; onListen: () => void }) => {
  const { title, authors, audiobook } = pdp;
  // A book that isn't out yet can't be played, so the link to listen is hidden. The message about
  // delivery appears in its place if there is one; a message on a book that is already out is
  // ignored.
  const isAnnounced = Boolean(audiobook?.hasFuturePubDate);
  const postOrderMessage = audiobook?.delayedDeliveryMessage?.postOrderMessage;
  return (
    <PageSection top={32}>
      {isAnnounced && hasText(postOrderMessage) && (
        <StatusMessage style="preOrder" custom={{ marginBottom: 24 }}>
          {postOrderMessage}
        </StatusMessage>
      )}
      <View style={styles.row}>
        <AudiobookJacket img={audiobook?.coverImage} size={JacketSizes.Small} />
        <View style={styles.texts}>
          <Line right={<P2Alt>1 credit</P2Alt>}>
            <H5Alt headingLevel={2}>{title}</H5Alt>
          </Line>
          {authors?.length ? (
            <P2Alt custom={{ color: ColorPalette.gray5 }}>{`By ${formatAuthors(authors)}`}</P2Alt>
          ) : null}
          {!isAnnounced && (
            <Link size={14} top={8} accessibilityLabel="listenNow" onPress={onListen}>
              Listen now
            </Link>
          )}
        </View>
      </View>
    </PageSection>
  );
};

/**
 * The title takes the width that `right` leaves over, so a long title wraps instead of pushing the
 * price off the row. Both share a baseline, although their text sizes differ.
 */
const Line = ({ children, right }: { children: ReactNode; right: ReactNode }) => (
  <View style={styles.line}>
    <View style={styles.title}>{children}</View>
    {right}
  </View>
);

/**
 * Gives the modal its variant number, which decides on the double Hearbits notice. The modal
 * itself is exported separately, so a test can pass the number directly.
 */
export const AudiobookPurchaseCompleteModalExp131 = () => (
  <VariantLoader experimentId={131}>
    <Variant>{({ variant }) => <AudiobookPurchaseCompleteModal exp131={variant} />}</Variant>
  </VariantLoader>
);

/**
 * `flexGrow` on the page lets short content fill the height of the scroll view, while longer
 * content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  double: {
    minHeight: 42,
    marginTop: 16,
    marginHorizontal: 20,
    padding: 8,
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorPalette.colorEarnings3,
    backgroundColor: ColorPalette.colorEarnings1,
  },
  card: { marginHorizontal: 20, borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  row: { flexDirection: "row", gap: 16 },
  texts: { flex: 1, alignItems: "flex-start", gap: 4 },
  line: { alignSelf: "stretch", flexDirection: "row", alignItems: "baseline", gap: 12 },
  title: { flex: 1 },
});
