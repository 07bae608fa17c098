/*
 * Lays out the page of one book whose record is already loaded, either as a screen or inside
 * another screen's modal. In a modal, the page is wrapped in a scroll position of its own and in a
 * context that closes the modal before going elsewhere; the body is the same in both cases. A tray
 * sits below the scrolling body, and what it holds depends on the route's params and the stored
 * marker. Loading, signing in and refused requests are the caller's work.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { ScrollPositionProvider } from "@/providers/ScrollPositionProvider";
import { useLatest } from "@/services/useLatest";
import type { AppFeature, Pdp } from "@/types";
import { LeaveModalContext } from "@/ui/components/product/actions/LeaveModalContext";
import { BooksInSeries } from "@/ui/components/product/BooksInSeries";
import { Abstract } from "@/ui/components/product/details/Abstract";
import { BookJacketBlock } from "@/ui/components/product/details/BookJacketBlock";
import { BookPreview } from "@/ui/components/product/details/BookPreview";
import { ContentWarning } from "@/ui/components/product/details/ContentWarning";
import { Description } from "@/ui/components/product/details/Description";
import { Informers } from "@/ui/components/product/details/Informers";
import { LinkCopied } from "@/ui/components/product/details/LinkCopied";
import { LiteraryIndicators } from "@/ui/components/product/details/LiteraryIndicators";
import { PdpBookDetails } from "@/ui/components/product/details/PdpBookDetails";
import { Synopsis } from "@/ui/components/product/details/Synopsis";
import { PdpMiniTray } from "@/ui/components/product/PdpMiniTray";
import { FirstReviewModal } from "@/ui/components/product/reviews/FirstReviewModal";
import { Reviews } from "@/ui/components/product/reviews/Reviews";
import { YrvnFinalistTray } from "@/ui/components/product/YrvnFinalistTray";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { WishlistUpdateStatus } from "@/ui/components/tbr/WishlistUpdateStatus";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { ProductDetailExpProps } from "./ProductDetailExp";

export interface BookPageSettings {
  appFeatures: AppFeature[];
  /** Set once a selection has been opened, until the member leaves the product pages. */
  showMiniTray: number | string | false;
  /**
   * At 0 the description is shown for every book; any other number hides it for a selection.
   */
  exp183: number;
  exp110: number;
}

type BookPageProps = BookPageSettings &
  Pick<ProductDetailExpProps, "route" | "origin"> & { pdp: Pdp; closeModal?: () => void };

/**
 * Origins in the route's params that bring up the tray even while `showMiniTray` is false.
 */
const originsWithTray = ["YRVN 2023", "YRVN Winners"];
/** How long a modal takes to slide away. */
const closingTime = 500;

/**
 * The modal's part is a separate component, so its blur listener and its contexts exist only when
 * `origin` is "modal".
 */
export const BookPage = ({ closeModal, ...props }: BookPageProps) =>
  props.origin === "modal" ? <ModalPage {...props} closeModal={closeModal} /> : <Page {...props} />;

const ModalPage = ({ closeModal, ...props }: BookPageProps) => {
  const { navigation } = useAppNavigation();
  // The parent may pass a new function on each render. Reading it through the ref lets the
  // listener below stay subscribed and still call the latest one.
  const latestClose = useLatest(closeModal);

  // A book that is opened from this page gets a screen of its own, which the modal would cover.
  useEffect(() => navigation.addListener("blur", () => latestClose.current?.()), [navigation, latestClose]);

  // Closes the modal first and runs `next` 500 ms later, so that the next step doesn't start under
  // a modal that is still sliding. The timer isn't tied to this component, so `next` also runs if
  // closing unmounts the page.
  const leave = (next: () => void) => {
    closeModal?.();
    setTimeout(next, closingTime);
  };
  return (
    // A scroll position of its own: otherwise scrolling here would change the header of the screen behind the modal.
    <ScrollPositionProvider>
      <LeaveModalContext value={leave}>
        <Page {...props} />
      </LeaveModalContext>
    </ScrollPositionProvider>
  );
};

const Page = ({
  pdp,
  route,
  origin,
  appFeatures,
  showMiniTray,
  exp183,
  exp110,
}: Omit<BookPageProps, "closeModal">) => {
  // Being signed in isn't enough for the promo banner: the account's policy must be of the type
  // "Member".
  const isMember = useAccount().account?.policy?.type === "Member";
  const scrollView = useRef<ScrollView>(null);
  // Jumps without animation, to the top when no `y` is given. `Description` and `Synopsis` get it
  // too, to move the page they are in.
  const scrollToPosition = (y = 0) => scrollView.current?.scrollTo({ y, animated: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each record
  useEffect(() => scrollToPosition(), [pdp]);

  // Variant 0 leaves the indicators out, as does a record without a value. `Informers` then gets
  // the border "top", which it doesn't get below the indicators.
  const litIndicator = exp110 !== 0 ? pdp.literaryIndicator?.value : undefined;
  // The banner's layer covers the scrolling part, so it needs "box-none": touches beside the
  // banner pass through to the page. Without it, the layer would keep a member from scrolling.
  return (
    <ErrorBoundary>
      <View style={styles.page}>
        <View style={styles.rest}>
          <ScrollViewWithAnimatedPosition customRef={scrollView} contentContainerStyle={styles.content}>
            <BookJacketBlock pdp={pdp} />
            <PageSection left={0} right={0} top={16} bottom={32}>
              <PdpBookDetails pdp={pdp} origin={origin} />
            </PageSection>
            <Abstract abstract={pdp.abstract} />
            {litIndicator ? <LiteraryIndicators litIndicator={litIndicator} /> : null}
            <Informers informers={pdp.informers} border={litIndicator ? "" : "top"} />
            <Description
              pdp={pdp}
              isHidden={exp183 !== 0 && pdp.isSelection}
              scrollToPosition={scrollToPosition}
            />
            <Synopsis synopsis={pdp.synopsis} scrollToPosition={scrollToPosition} />
            <ContentWarning pdp={pdp} appFeatures={appFeatures} />
            <BookPreview pdp={pdp} />
            <BooksInSeries pdp={pdp} format="hardcover" />
            <Reviews pdp={pdp} />
          </ScrollViewWithAnimatedPosition>
          <LinkCopied />
          <WishlistUpdateStatus offsetHeight={90} />
          {isMember && (
            <View
              pointerEvents="box-none"
              style={[StyleSheet.absoluteFill, showMiniTray ? styles.overTray : null]}
            >
              <PromoBanner />
            </View>
          )}
        </View>
        <FirstReviewModal />
        <Tray pdpId={pdp.pdpId} route={route} showMiniTray={showMiniTray} />
      </View>
    </ErrorBoundary>
  );
};

type TrayProps = Pick<BookPageProps, "route" | "showMiniTray"> & { pdpId: number };

const Tray = ({ pdpId, route, showMiniTray }: TrayProps): ReactNode => {
  // This origin comes from the route's params and is not the page's `origin` prop, which can only
  // be "modal". A modal page may have no route; then the marker alone decides about the tray.
  const origin = route?.params?.origin;
  if (origin === "yrvnFinalists") return <YrvnFinalistTray currentPdpId={pdpId} />;
  // The marker only says whether to show the tray, while the id is that of the book on this page:
  // with marker 7 on the page of book 8, the tray gets 8. When there is nothing to show, the tray
  // stays mounted and gets null.
  const isShown = showMiniTray || originsWithTray.includes(origin ?? "");
  return <PdpMiniTray route={route} currentPdpId={isShown ? pdpId : null} />;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  rest: { flex: 1 },
  content: { paddingBottom: 80 },
  // `PromoBanner` leaves room for the tray. Here the tray is below this view, so that room would stay empty.
  overTray: { bottom: -90 },
});
