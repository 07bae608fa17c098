import type { BoxItem, BoxRecord } from "@/types";

const isAddon = (item: BoxItem) =>
  !(
    item.isSelection ||
    item.isSwag ||
    item.isFreeYrvn ||
    item.isUpsell ||
    item.rcReward ||
    item.isSubscriptionLitMag ||
    item.isEnrollmentLitMag
  );

/** The parts of a box as every box screen shows them. A box that was never loaded has none. */
export const getBoxSections = (box: BoxRecord | null | undefined) => {
  const items = box?.items ?? [];
  return {
    selection: items.find((item) => item.isSelection),
    addons: items.filter(isAddon),
    upsells: items.filter((item) => item.isUpsell),
    freeYrvn: items.filter((item) => item.isFreeYrvn),
    goods: items.filter((item) => item.isSwag && !item.rcReward && !item.isPromo),
    prizes: items.filter((item) => item.rcReward || item.isPromo),
    litMagIntro: items.filter((item) => item.isEnrollmentLitMag),
    litMagSubscription: items.filter((item) => item.isSubscriptionLitMag),
  };
};
