/*
 * Builds a club's starting settings around the cycle it is given, beside fixed numbers for the
 * event log.
 */
import type { Cycle, StoreSettings } from "@/types";

/**
 * Each call makes new nested objects, so a change to one result leaves the others alone; the cycle
 * stays the caller's own object.
 */
export const store = (current: Cycle): StoreSettings => ({
  pickingPeriodOpen: true,
  maintenance: false,
  emergency: false,
  currentCycle: current,
  flexPercent: 0.2,
  theme: { id: 1, giftStyle: "classic" },
  themeCA: { id: 1, giftStyle: "classic" },
  leadPolicy: { planSet: { id: 7 } },
  visitorPolicy: { planSet: { id: 7 } },
  trancheId: 3,
  litMagPdpId: 500,
  rafPromo: { id: 41, code: "FRIENDLY", value: 5, adjustmentType: "Fixed Price" },
  rafPromoCA: { id: 42, code: "FRIENDLYCA", value: 9.99, adjustmentType: "Fixed Price" },
});

export const analytics = {
  FAR_POINT_DOMAIN: "logs.test",
  TIME_INTERVAL: 1000,
  BATCH_SEND_COUNT: 500,
  MAX_QUEUE_LENGTH: 320000,
  MAX_RETRY_COUNT: 6,
  MAX_BACKOFF: 64,
};
