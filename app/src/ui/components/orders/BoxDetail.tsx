/*
 * Turns an order's products into lines, sorted by sortOrderLines and priced by orderLineAmounts.
 * The flag alt chooses between the compact and the full line for the whole list. Missing or null
 * products give an empty list.
 */
import { StyleSheet, View } from "react-native";
import { orderLineAmounts, sortOrderLines } from "@/services/catalogue/orderLines";
import type { OrderProduct } from "@/types";
import { OrderItemOverview } from "./OrderItemOverview";
import { OrderItemOverviewV2 } from "./OrderItemOverviewV2";

type BoxDetailProps = {
  products?: OrderProduct[] | null;
  /** The compact lines of the box summary. */
  alt?: boolean;
  isAudiobook?: boolean;
  isFreeAudiobook?: boolean;
};

/** The lines of an order. */
export const BoxDetail = ({
  products,
  alt = false,
  isAudiobook = false,
  isFreeAudiobook = false,
}: BoxDetailProps) => (
  <View style={look.list}>
    {sortOrderLines(products ?? []).map((product) => {
      const { paid, regular } = orderLineAmounts(product, { isAudiobook, isFreeAudiobook });
      const line = {
        title: product.title,
        author: product.author ?? product.authors?.[0],
        product,
        isLitMag: product.productType === "litMag",
      };
      // The two lines use the price props the other way round. With $5 paid and $10 regular, the
      // compact one gets price $5 and promoPrice $10, the full one price $10 and promoPrice $5.
      // With no regular price both get the paid amount as price and no promoPrice.
      return alt ? (
        <OrderItemOverviewV2
          {...line}
          key={product.id}
          price={paid}
          promoPrice={regular}
          hasJacketOutline={product.productType === "rcReward"}
        />
      ) : (
        <OrderItemOverview
          {...line}
          key={product.id}
          isBook
          isAudiobook={isAudiobook}
          img={product.img}
          price={regular ?? paid}
          promoPrice={regular && paid}
        />
      );
    })}
  </View>
);

const look = StyleSheet.create({ list: { gap: 16 } });
