import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue, valueList } from "@/api/encode";
import type { Category, HtmlNode, Pdp, StyledText, SwagProduct } from "@/types";
import { reactifyPdpFields } from "@/ui/elements/text/reactify";
import { parseHtmlTree } from "@/ui/elements/text/richText";

type Ids = readonly (number | string)[];

/** Lists answer by position, with nothing for an id that the server does not know. */
const getList = async (resource: "product" | "pdp", ids?: Ids) => {
  const list = ids?.length ? `&list=${valueList(ids)}` : "";
  const records = await apiClient.get<(Pdp | null)[]>(`${resource}?format=list${list}&trimmed=full`);
  return records.map((record) => record && reactifyPdpFields(record));
};

export const productApi = {
  getFeatures: async () => {
    const records = await apiClient.get<Pdp[]>("product?featured&trackId=1&format=list");
    return records.map((record) => reactifyPdpFields(record));
  },
  getPdp: async (id: number | string) =>
    reactifyPdpFields(await apiClient.get<Pdp>(`pdp/book/${pathSegment(id)}`)),
  /** A note of the server on the product, such as its pre-order date; empty for most. */
  getProductMessage: async (productId: number | string, isMember: boolean): Promise<StyledText> => {
    const answer = await apiClient.get<HtmlNode[] | null>(
      `productMessage/${pathSegment(productId)}?parse=true&isMember=${Boolean(isMember)}`,
    );
    return answer?.length ? parseHtmlTree(answer[0], "SansSerif") : null;
  },
  getProducts: (ids?: Ids) => getList("product", ids),
  getSwagProduct: async (id: number | string) => apiClient.get<SwagProduct>(`pdp/swag/${pathSegment(id)}`),
  getThumbnails: (ids?: Ids) => getList("pdp", ids),
  /** A Canadian member asks for a book that is not licensed in Canada. */
  requestCaRestictedPdp: (pdpId: number) =>
    apiClient.post("product/requestCaRestictedPdp", { pdpId }, "v2/rdvn/"),
  getCategories: (names: readonly string[], filter?: string) =>
    apiClient.get<(Category | null)[]>(
      `category?list=${valueList(names)}${filter ? `&filter=${queryValue(filter)}` : ""}`,
      "v2/rdvn/",
    ),
};
