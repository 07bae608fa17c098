import { accountApi } from "@/api/accountApi";
import { apiClient } from "@/api/apiClient";
import { appFeatureApi } from "@/api/appFeatureApi";
import { cycleApi } from "@/api/cycleApi";
import { giftApi } from "@/api/giftApi";
import { messageApi } from "@/api/messageApi";
import { planApi } from "@/api/planApi";
import { productApi } from "@/api/productApi";
import { promoApi } from "@/api/promoApi";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { trancheApi } from "@/api/trancheApi";
import { readMonthSettings, readSwitches } from "@/providers/dataLoader/readClub";
import { hasFeed } from "@/services/features/hasFeed";
import { stored } from "@/services/storedValues";
import type { Category } from "@/types";

const { readAhead } = apiClient;

const readNeighbours = async () => {
  const cycle = await readAhead(storeSettingsApi.getCurrentCycle);
  if (!cycle) return;
  void readAhead(() => cycleApi.getCycle(cycle.id + 1));
  void readAhead(() => cycleApi.getCycle(cycle.id - 1));
};

const readTranche = async () => {
  const id = (await readAhead(storeSettingsApi.get))?.trancheId;
  if (id) void readAhead(() => trancheApi.get(id));
};

const readPrices = async () => {
  const id = (await readAhead(() => storeSettingsApi.getFields(["leadPolicy"])))?.leadPolicy?.planSet?.id;
  if (id !== undefined) void readAhead(() => planApi.getPlanSet(id));
};

/** Requests the books together. The page itself would request one after the other. */
const readBooks = (category?: Category | null) => {
  for (const id of category?.children ?? []) void readAhead(() => productApi.getPdp(id));
};

/**
 * Sends the requests of a member's start together, before `DataLoader`, the sign-in, `readClub` and the home need their
 * responses one after the other. The most urgent come first, since phones and browsers send only some at a time. A
 * visitor's start needs few of them, and waits for none but the first.
 */
export const readStartAhead = async () => {
  const accountId = await stored.accountId.read();
  if (!accountId || !(await stored.token.read())) return;
  void readAhead(storeSettingsApi.isInEmergencyMode);
  void readAhead(accountApi.validateToken);
  const member = readAhead(() => accountApi.login({ accountId }));
  void readAhead(messageApi.getAccountStatus);
  const switches = readAhead(readSwitches);
  void readNeighbours();
  const features = readAhead(appFeatureApi.getAppFeatures);
  const categories = readAhead(() => productApi.getCategories(["current-features"], "hardcovers"));
  void readAhead(storeSettingsApi.getFlexPercent);
  void readTranche();
  void readPrices();
  void readAhead(readMonthSettings);
  void readAhead(promoApi.getBanners);
  void readAhead(giftApi.getLandingPages);

  const account = (await member)?.account;
  const isPickingPeriodOpen = Boolean((await switches)?.pickingPeriodOpen);
  if (account && !hasFeed(account, (await features) ?? [], isPickingPeriodOpen)) {
    readBooks((await categories)?.[0]);
  }
};
