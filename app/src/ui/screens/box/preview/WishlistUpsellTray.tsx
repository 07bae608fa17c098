/*
 * Offers a few wishlist books that are in stock for the member's country and not yet in the box,
 * and opens a book's page in a modal. The rows are derived on each render from the wishlist, the
 * box and the product details, so a book drops out once the box holds it. The only state is the id
 * of the open page. It is cleared by the close action, by a new error from the store or the
 * caller, and when the open book turns up in the box.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { ownFile } from "@/navigation/ownFile";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { type WithProductDetailProps, withProductDetail } from "@/providers/withProductDetail";
import { analyticsService, logEvent } from "@/services/analytics/analyticsService";
import { getProductImageArray } from "@/services/catalogue/getProductImageArray";
import { useAppSelector } from "@/store";
import { selectBox } from "@/store/slices/box";
import { selectWishlistItems } from "@/store/slices/wishlist";
import type { Pdp } from "@/types";
import { PdActions } from "@/ui/components/product/actions/PdActions";
import { TBRIcon } from "@/ui/elements/icons/TBRIcon";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H5 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const ProductDetailExp = ownFile(async () => (await import("@/ui/screens/product/area")).ProductDetailExp);

const MOST = 5;

type TrayProps = { books: Pdp[]; top: number; viewPdp: (pdpId: number) => void };

const Tray = ({ books, top, viewPdp }: TrayProps) => {
  // The empty dependency list logs one view per mount. The tray is mounted only while there are
  // books to show, so a member without any logs nothing.
  useEffect(() => void analyticsService.trackScreenView("sees wishlist upsell tray in box"), []);
  return (
    <View style={[look.tray, { marginTop: top }]}>
      <View style={look.header}>
        <TBRIcon size={16} />
        <H5 accessibilityRole="header">Add from your TBR</H5>
      </View>
      {books.map((pdp) => (
        <View key={pdp.pdpId} style={look.row}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={pdp.title}
            onPress={() => viewPdp(pdp.pdpId)}
          >
            <BookJacket imgs={getProductImageArray(pdp.products)} size="mini" progressive hasShadow />
          </Pressable>
          <View style={look.texts}>
            <H5 truncationOptions={{ numberOfLines: 1, ellipsizeMode: "tail" }}>{pdp.title}</H5>
            <PdActions pdp={pdp} origin="wishlistUpsell" />
          </View>
        </View>
      ))}
    </View>
  );
};

type WishlistUpsellTrayProps = {
  /**
   * Margin above the tray. It has no effect when there are no books, as a spacer of fixed height
   * then takes the tray's place.
   */
  top?: number;
  /** Changes with every rejection that the box has to show. */
  errorCount?: number;
};

const WishlistUpsell = ({
  getProductDetail,
  top = 40,
  errorCount = 0,
}: WithProductDetailProps & WishlistUpsellTrayProps) => {
  const account = useAccount()?.account;
  const { countryHeader } = useRegion();
  const wishlist = useAppSelector(selectWishlistItems);
  const box = useAppSelector(selectBox);
  const [openId, setOpenId] = useState<number>();

  // The account's country goes first; the region's header steps in when that is missing or empty.
  const productOf = (pdp: Pdp | null) =>
    getProductByCountryAttribute(pdp?.products, account?.countryCode || countryHeader);
  // Compares the product sold in the member's country, not the book as a whole. Details that have
  // not loaded give no product id and so match no item that has one.
  const isInBox = (pdp: Pdp | null) =>
    Boolean(box?.items?.some(({ product }) => product.id === productOf(pdp)?.productId));
  // The cut comes after the filters, so books that are sold out or already in the box do not use
  // up any of the five places. The wishlist's order is kept.
  const books = wishlist
    .map((id) => getProductDetail(id).data)
    .filter((pdp) => pdp !== null)
    .filter((pdp) => productOf(pdp)?.isInStock && !isInBox(pdp))
    .slice(0, MOST);

  // Closes the book's page after an add: it covers the box, which shows the result, the added book or the rejection's
  // message.
  useEffect(() => {
    // Runs when the error's value changes. An error that was there before the page opened does not
    // close it, and neither does clearing the error.
    if (box?.error) setOpenId(undefined);
  }, [box?.error]);
  // A count can tell two rejections with the same text apart, which the error's text cannot. A
  // page opened while the count stands at 1 stays open until it moves on to 2.
  useEffect(() => {
    if (errorCount > 0) setOpenId(undefined);
  }, [errorCount]);
  // React allows a component to set its own state while rendering and renders it again at once, so
  // the page is not shown for a book that the box already holds. The reset makes the condition
  // false, which ends the repetition.
  if (openId !== undefined && isInBox(getProductDetail(openId).data)) setOpenId(undefined);

  const close = () => setOpenId(undefined);
  const viewPdp = (pdpId: number) => {
    logEvent("viewed_pdp_modal", { withBook: pdpId });
    setOpenId(pdpId);
  };
  // The modal stands beside the tray and not inside it, so an open page survives when the last row
  // disappears.
  return (
    <>
      {books.length > 0 ? <Tray books={books} top={top} viewPdp={viewPdp} /> : <View style={look.space} />}
      <PageModal
        visible={openId !== undefined}
        closeAction={close}
        onRequestClose={close}
        left={0}
        right={0}
        bottom={0}
      >
        {openId === undefined ? null : (
          <ProductDetailExp origin="modal" productId={openId} closeAction={close} />
        )}
      </PageModal>
    </>
  );
};

/**
 * Wrapped once at module level: wrapping during a render would give a new component type each
 * time, and React would remount it and lose the open page.
 */
const WithLoader = withProductDetail(WishlistUpsell);

/** Books of the member's to-be-read list that the box can still take. */
export const WishlistUpsellTray = (props: WishlistUpsellTrayProps) => (
  <ErrorBoundary forComponent>
    <WithLoader {...props} />
  </ErrorBoundary>
);

const look = StyleSheet.create({
  space: { height: 80 },
  tray: { gap: 20, padding: 20, backgroundColor: ColorPalette.gray1 },
  header: { flexDirection: "row", alignItems: "center", gap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, gap: 12 },
});
