import { apiClient } from "@/api/apiClient";
import { globalApiHost } from "@/api/apiHost";
import { pathSegment, queryValue } from "@/api/encode";
import type { Account, BoxRecord, PurchasedAudiobook } from "@/types";

const V2 = "v2/rdvn/";

/** Any part may be missing. */
export interface OrderAnswer {
  /** The member's whole library. */
  audioBooks?: PurchasedAudiobook[];
  account?: Account;
  earnings?: number;
  box?: BoxRecord;
}

type Query = Record<string, string | boolean>;

const filePath = (folder: string, digitalAssetId: number, query: Query) => {
  const values = Object.entries(query).map(([key, value]) => `${key}=${queryValue(value)}`);
  return `digitalAssetPurchase/${folder}/${pathSegment(digitalAssetId)}?${values.join("&")}`;
};

export const audiobookApi = {
  getAllAudioBooks: () => apiClient.get<PurchasedAudiobook[]>("digitalAssetPurchase", V2),
  purchaseAudiobook: (digitalAssetId: number, withAccount = false, isAudioBookSelection = false) =>
    apiClient.post<OrderAnswer>(
      "digitalAssetPurchase",
      { digitalAssetId, withAccount, isAudioBookSelection },
      V2,
    ),
  redeemFreeAudiobook: (digitalAssetId: number) =>
    apiClient.post<OrderAnswer>("digitalAssetPurchase/redeem", { digitalAssetId }, V2),
  requestAudioBook: (productId: number) =>
    apiClient.post("digitalAssetPurchase/requestAudioBook", { productId }, V2),
  getAudioookFilename: (digitalAssetId: number) =>
    apiClient.get<string>(`digital_asset/${pathSegment(digitalAssetId)}/filename`),
  /** The URL of a chapter's recording, which works without the member's token. */
  getSignedUrl: (digitalAssetId: number, fileName: string, dir: string) =>
    apiClient.get<string>(filePath("signedUrl", digitalAssetId, { fileName, isChapter: true, dir }), V2),
  /** The URL of a file of a purchased book or, with `isZip`, of all its files. It needs the member's token. */
  buildDownloadUrl: (digitalAssetId: number, query: Query) =>
    `${globalApiHost}api/${V2}${filePath("audiobook", digitalAssetId, query)}`,
};
