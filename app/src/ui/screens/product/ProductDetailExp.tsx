import type { RouteProp } from "@react-navigation/native";
import { Variants } from "@/providers/VariantLoader";
import { useUi } from "@/store/useUi";
import type { PdpRouteParams } from "@/types";
import { ProductDetail } from "./ProductDetail";

export type ProductDetailExpProps = {
  /** Absent while another screen shows the page in a modal. */
  route?: RouteProp<Record<string, PdpRouteParams | undefined>>;
  /** "modal" for a page inside another screen's modal; a link cannot ask for it. */
  origin?: "modal";
  /** The book to show in the modal, by the id of its page. */
  productId?: number;
  /** Closes the modal. */
  closeAction?: () => void;
};

/** A book's page, with the variants of its two experiments. */
export const ProductDetailExp = (props: ProductDetailExpProps) => {
  const { appFeatures, showMiniTray, setShowMiniTray } = useUi();
  return (
    <Variants of={{ exp110: 110, exp183: 183 }}>
      {(variants) => (
        <ProductDetail
          route={props.route}
          origin={props.origin}
          productId={props.productId}
          closeAction={props.closeAction}
          appFeatures={appFeatures}
          showMiniTray={showMiniTray}
          setShowMiniTray={setShowMiniTray}
          {...variants}
        />
      )}
    </Variants>
  );
};
