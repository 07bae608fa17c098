/*
 * Decides what stands in the place of a book's page: the page itself, the login form, an error or
 * a loading view. The id is checked first, and only a usable one reaches the part that loads the
 * record. That part also corrects the route when the record is another kind of product, reads the
 * member's shelf, reports the screen view and marks a selection for the tray. In a modal, the id
 * comes from a prop and the screen's header is left alone.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useProductDetail } from "@/providers/catalogueLoaders";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useShelfRead } from "@/providers/readingChallenge/useShelfRead";
import { analyticsService } from "@/services/analytics/analyticsService";
import { pageIdOf } from "@/services/catalogue/pageId";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { BookJacketBlock } from "@/ui/components/product/details/BookJacketBlock";
import { useMiniTrayMarker } from "@/ui/components/product/useMiniTrayMarker";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BookPage, type BookPageSettings } from "./BookPage";
import { FloatingPageHeader } from "./FloatingPageHeader";
import type { ProductDetailExpProps } from "./ProductDetailExp";
import { useRightProductRoute } from "./useRightProductRoute";

type ProductDetailProps = ProductDetailExpProps &
  BookPageSettings & { setShowMiniTray: (pdpId: number) => void };

export const ProductDetail = (props: ProductDetailProps) => {
  const params = props.route?.params;
  // Only a usable id gets through: "salt-road-7" opens book 7, while "salt-" leads to the error
  // without a request. `KnownPage` is a component of its own so that its hooks can count on an id.
  const id = pageIdOf(props.origin === "modal" ? props.productId : params?.itemId);
  if (id) return <KnownPage {...props} id={id} />;
  return (
    <>
      {props.origin !== "modal" && <FloatingPageHeader params={params} />}
      <Failure />
    </>
  );
};

const KnownPage = ({
  id,
  route,
  origin,
  closeAction,
  setShowMiniTray,
  ...settings
}: ProductDetailProps & { id: string }) => {
  const isModal = origin === "modal";
  const { error, data } = useProductDetail(id);
  const accountId = useAccount()?.account?.id;
  const { getRCRewards } = useReadingChallenge2024();
  useRightProductRoute({
    own: "pdp",
    pdp: data,
    params: route?.params,
    isModal,
    closeModal: closeAction,
  });
  const book = data?.productType === "book" ? data : undefined;
  // True once a record is there that isn't a book. While there is no record it stays false, so
  // loading isn't mistaken for a wrong product.
  const isOtherProduct = data !== null && !book;

  // Keeps its first value: the shelf is read once for the page, not again for each book that its tray leads to.
  const [firstId] = useState(id);
  // Depends on an account id, so a visitor's shelf isn't read until they sign in on the page.
  useShelfRead(`book ${firstId}`, Boolean(accountId), getRCRewards);

  // Runs again when the record arrives or changes. Without a record, the view is reported with no
  // title or id; another kind of product isn't reported as a book's page.
  useEffect(() => {
    if (isOtherProduct) return;
    void analyticsService.trackScreenView("pdp", book?.title, book?.pdpId);
  }, [book, isOtherProduct]);
  // A book that isn't a selection passes undefined, so it offers no id for the marker.
  useMiniTrayMarker(book?.isSelection ? book.pdpId : undefined, setShowMiniTray);

  // The order matters. A visitor gets the login form once the record turns out to be a book, and a
  // record at hand wins over an error. Another kind of product falls through to the loading view,
  // which stays until the route has been corrected.
  const content = () => {
    if (book && !accountId) {
      return (
        <View style={styles.page}>
          <LoginForm top={45} />
        </View>
      );
    }
    if (book) {
      return <BookPage {...settings} pdp={book} route={route} origin={origin} closeModal={closeAction} />;
    }
    if (error) return <Failure />;
    return (
      <View style={styles.page}>
        <BookJacketBlock />
        <Spinner size="large" top={40} />
      </View>
    );
  };

  return (
    <>
      {!isModal && <FloatingPageHeader title={data?.title} params={route?.params} />}
      {content()}
    </>
  );
};

const Failure = () => (
  <ErrorBoundary>
    <View style={[styles.page, styles.failure]}>
      <P1 center>ProductDetail Error</P1>
    </View>
  </ErrorBoundary>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  failure: { justifyContent: "center", padding: 20 },
});
