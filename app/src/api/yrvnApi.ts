/*
 * Reads a year's votes, finalists and related data for the award, and sends the member's votes.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";
import type {
  BffShipsFreeYrvnData,
  BffShipsFreeYrvnImages,
  YrvnFinalistsRecord,
  YrvnVote,
  YrvnVotes,
} from "@/types";

const segment = "v2/rdvn/";

/**
 * The year follows `path` directly, so a path that isn't empty must end with a slash:
 * "yrvn_finalists/" and 2024 give `yrvn/yrvn_finalists/2024`, and "" gives `yrvn/2024`.
 */
const read = <Answer>(path: string, year: number) =>
  apiClient.get<Answer>(`yrvn/${path}${pathSegment(year)}`, segment);

/** The members' annual award. */
export const yrvnApi = {
  getYrvn: (year: number) => read<YrvnVotes>("", year),
  castYrvnVote: (votes: YrvnVote[], year: number) =>
    apiClient.post(`yrvn/${pathSegment(year)}`, { votes }, segment),
  getFinalists: (year: number) => read<Partial<YrvnFinalistsRecord>>("yrvn_finalists/", year),
  getBffShipsFreeYrvnData: (year: number) => read<BffShipsFreeYrvnData>("bff_yrvn_data/", year),
  getBffShipsFreeYrvnImages: (year: number) => read<BffShipsFreeYrvnImages>("bff_yrvn_images/", year),
};
