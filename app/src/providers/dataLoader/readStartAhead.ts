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

/** The home's books, in one go. The page itself would ask for one after the other. */
const readBooks = async (accountId: number) => {
  const [login, features, switches, categories] = await Promise.all([
    readAhead(() => accountApi.login({ accountId })),
    readAhead(appFeatureApi.getAppFeatures),
    readAhead(readSwitches),
    readAhead(() => productApi.getCategories(["current-features"], "hardcovers")),
  ]);
  if (!login?.account || !features || !switches) return;
  if (hasFeed(login.account, features, Boolean(switches.pickingPeriodOpen))) return;
  for (const id of categories?.[0]?.children ?? []) void readAhead(() => productApi.getPdp(id));
};

/**
 * Sends at once what the start of a signed-in member is about to ask bit by bit: `DataLoader`, the sign-in, `readClub`
 * and then the home. They act on the answers in their own order. Visitors have none of these questions.
 */
export const readStartAhead = async () => {
  const accountId = await stored.accountId.read();
  if (!accountId || !(await stored.token.read())) return;
  void readAhead(storeSettingsApi.isInEmergencyMode);
  void readAhead(accountApi.validateToken);
  void readBooks(accountId);
  void readNeighbours();
  void readAhead(messageApi.getAccountStatus);
  void readAhead(storeSettingsApi.getFlexPercent);
  void readTranche();
  void readPrices();
  void readAhead(readMonthSettings);
  void readAhead(promoApi.getBanners);
  void readAhead(giftApi.getLandingPages);
};
