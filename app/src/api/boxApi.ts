/*
 * Reads and changes the member's box through the shared client. Changes to a single item go
 * through one helper that puts the item's id in the path and the command in the query. Shipping
 * has a second step: the charges of the returned box are reported to analytics before the answer
 * goes back to the caller.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import { analyticsService } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import type { Account, BoxRecord, ShippingStatusAnswer } from "@/types";

export interface BoxAnswer {
  box?: BoxRecord;
  messages?: string[];
  /** Only after a skip, an unskip and a shipment. */
  account?: Account;
}

export type BoxPaymentType = "cash" | "credit" | "coupon";

/**
 * Being async, it turns the error that pathSegment throws for a refused id into a rejected
 * promise. The command goes into the URL unencoded, so it has to stay a fixed word.
 */
const changeItem = async (id: number | string, command: string, body?: unknown) =>
  apiClient.put<BoxAnswer>(`box/${pathSegment(id)}?${command}&withMessages`, body);

const reportPurchase = (box?: BoxRecord) => {
  try {
    // This error goes no further than the catch below: a shipment that succeeded must not fail
    // because its report can't be made.
    if (!box?.lines) throw new Error("The shipped box has no charges");
    const value = box.lines.reduce((sum, line) => sum + line.amount, 0);
    // The tax is also part of the value: lines of 17 and 1.5, the latter "Tax", give a value of
    // 18.5 and a tax of 1.5. Without such a line the tax is 0.
    const tax = box.lines.find((line) => line.resourceType === "Tax")?.amount ?? 0;
    void analyticsService.purchase(value, tax, box.id);
  } catch (error) {
    logger.warn("TCL: ship -> Analytics.purchase -> e", error);
  }
};

export const boxApi = {
  clear: () => apiClient.put<BoxAnswer>("box?clear"),
  get: () => apiClient.get<BoxRecord>("box"),
  addToBox: (productId: number, experiment: unknown[] = [], promoProducts: unknown = null) =>
    changeItem(productId, "add", { promoProducts, experiment }),
  addLitMagToBox: ({ productId, litMagSubIntro }: { productId: number; litMagSubIntro: boolean }) =>
    changeItem(productId, "add", { litMagSubIntro }),
  removeFromBox: (productId: number | string) => changeItem(productId, "remove"),
  /** The member's pick of the month. */
  makeSelection: (productId: number | string) => changeItem(productId, "selection"),
  ship: async (isPostEnroll = false) => {
    const answer = await apiClient.put<BoxAnswer>("box?ship&withMessages", { isPostEnroll });
    reportPurchase(answer?.box);
    return answer;
  },
  skip: () => apiClient.put<BoxAnswer>("box?skip&withMessages"),
  unskip: () => apiClient.put<BoxAnswer>("box?unskip&withMessages"),
  updatePaymentType: (product: { id: number | string }, paymentType: BoxPaymentType) =>
    changeItem(product.id, "paymentType", { paymentType }),
  addPromoAndProduct: async (promoId: number | string, body: unknown) =>
    apiClient.put(`box/promo/${pathSegment(promoId)}`, body),
  /** The shipping status of the current cycle's box. */
  getShippingStatus: () => apiClient.get<ShippingStatusAnswer>("box/box_status/", "v2/rdvn/"),
  getShippingStatusByCycleId: (cycleId: number | string = "") =>
    apiClient.get<ShippingStatusAnswer>(`box/box_status/${pathSegment(cycleId)}`, "v2/rdvn/"),
};
