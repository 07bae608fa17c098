import { StyleSheet, View } from "react-native";
import { orderLineAmounts, sortOrderLines } from "@/services/catalogue/orderLines";
import type { OrderProduct } from "@/types";
import { OrderItemOverviewV2 } from "./OrderItemOverviewV2";

type BoxDetailProps = { products?: OrderProduct[] };

/** The lines of a box order. */
export const BoxDetail = ({ products = [] }: BoxDetailProps) => (
  <View style={look.list}>
    {sortOrderLines(products).map((product) => {
      const { paid, regular } = orderLineAmounts(product, {});
      return (
        <OrderItemOverviewV2
          key={product.id}
          title={product.title}
          author={product.author ?? product.authors?.[0]}
          product={product}
          price={paid}
          promoPrice={regular}
          isLitMag={product.productType === "litMag"}
          hasJacketOutline={product.productType === "rcReward"}
        />
      );
    })}
  </View>
);

const look = StyleSheet.create({ list: { gap: 16 } });
