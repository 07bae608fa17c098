/*
 * Reads the store's settings, whole or by field, and what hangs on them: the monthly prices and
 * the current tranche. Both of these take a first request for an id and a second one for the
 * record.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment, valueList } from "@/api/encode";
import { planApi } from "@/api/planApi";
import { plansOf } from "@/services/catalogue/plansOf";
import type { DefaultMonthlyPrices, StoreSettings, Tranche } from "@/types";

const getFields = <Field extends keyof StoreSettings>(fields: readonly Field[]) =>
  apiClient.get<Pick<StoreSettings, Field>>(`store?getFields=${valueList(fields)}`);

const getField = async <Field extends keyof StoreSettings>(field: Field) =>
  ((await getFields([field])) as StoreSettings | null)?.[field];

const getDefaultMonthlyPrices = async (
  policy: "leadPolicy" | "visitorPolicy",
): Promise<DefaultMonthlyPrices> => {
  const planSetId = (await getField(policy))?.planSet?.id;
  // A missing policy, plan set or id ends here, without the second request.
  if (planSetId === undefined) return {};
  // The first plan of one cycle counts. Of plans with 3, 1 and 12 cycles, the second gives both
  // prices.
  const monthly = plansOf(await planApi.getPlanSet(planSetId)).find(({ cycles }) => cycles === 1);
  return monthly ? { US: monthly.price, CA: monthly.cadPrice } : {};
};

export const storeSettingsApi = {
  get: () => apiClient.get<StoreSettings>("store"),
  getCurrentCycle: () => getField("currentCycle"),
  /** The price of the one-month plan by country; empty when the club offers none. */
  getDefaultMonthlyLeadPrices: () => getDefaultMonthlyPrices("leadPolicy"),
  getDefaultMonthlyVisitorPrices: () => getDefaultMonthlyPrices("visitorPolicy"),
  isPickingPeriodOpen: () => getField("pickingPeriodOpen"),
  isInMaintenanceMode: () => getField("maintenance"),
  getFlexPercent: () => getField("flexPercent"),
  isInEmergencyMode: () => getField("emergency"),
  getTheme: (isCanada = false) => getField(isCanada ? "themeCA" : "theme"),
  getTrancheData: async () => {
    // The id comes from the full settings. Without one the result is null and no tranche is
    // requested.
    const { trancheId } = await storeSettingsApi.get();
    return trancheId ? apiClient.get<Tranche>(`tranche/${pathSegment(trancheId)}`) : null;
  },
  getFields,
};
