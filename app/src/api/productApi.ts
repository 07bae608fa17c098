import { apiClient } from "@/api/apiClient";
import { pathSegment, queryValue, valueList } from "@/api/encode";
import type { Category, HtmlNode, Pdp, StyledText, SwagProduct } from "@/types";
import { reactifyPdpFields } from "@/ui/elements/text/reactify";
import { parseHtmlTree } from "@/ui/elements/text/richText";

type Ids = readonly (number | string)[];

/**
 * The longest list of ids in a URL, with 200 characters for the rest of it. Longer URLs are rejected before they
 * reach the club.
 */
const LIST_LIMIT = 8000 - 200;

/** Splits the ids into groups that fit into one URL. All but the longest lists are one group. */
const groupsOf = (ids: Ids) => {
  const groups: (number | string)[][] = [[]];
  let length = 0;
  for (const id of ids) {
    const added = queryValue(id).length + 1;
    if (length + added > LIST_LIMIT) {
      groups.push([]);
      length = 0;
    }
    groups.at(-1)?.push(id);
    length += added;
  }
  return groups;
};

/** The server returns the records in the order of the ids, with null for an id that it doesn't know. */
const getList = async (resource: "product" | "pdp", ids: Ids = []) => {
  const read = async (group: Ids) => {
    const list = group.length ? `&list=${valueList(group)}` : "";
    const records = await apiClient.get<(Pdp | null)[]>(`${resource}?format=list${list}&trimmed=full`);
    // A response may have fewer records than its group has ids. The next group's records would then get wrong
    // positions.
    return group.length ? group.map((_, place) => records[place] ?? null) : records;
  };
  const records = (await Promise.all(groupsOf(ids).map(read))).flat();
  return records.map((record) => record && reactifyPdpFields(record));
};

const categoriesPath = (names: readonly string[], filter?: string) =>
  `category?list=${valueList(names)}${filter ? `&filter=${queryValue(filter)}` : ""}`;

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
  /** The urls of the months' categories, by year. */
  getAllMonths: () => apiClient.get<Record<string, string[]> | null>("category/all-months-urls", "v2/rdvn/"),
  getCategories: (names: readonly string[], filter?: string) =>
    apiClient.get<(Category | null)[]>(categoriesPath(names, filter), "v2/rdvn/"),
  isCategoryReadAhead: (name: string, filter?: string) =>
    apiClient.isReadAhead(categoriesPath([name], filter), "v2/rdvn/"),
};
