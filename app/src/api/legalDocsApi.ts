/*
 * Lists the legal documents still open for a country and records agreement to one at a time; the
 * path names both country and document, so the body stays empty.
 */
import { apiClient } from "@/api/apiClient";
import { pathSegment } from "@/api/encode";

export type LegalDoc = "privacy_policy" | "terms_of_use";
export type ConsentCountry = "US" | "CA";

export const legalDocsApi = {
  /** The documents that the account has still to accept. */
  getLegalDocsStatus: (country: ConsentCountry) =>
    apiClient.get<LegalDoc[]>(`termsOfUse/account/${pathSegment(country)}`),
  setAgreedToLegalDoc: (country: ConsentCountry, name: LegalDoc) =>
    apiClient.put(`termsOfUse/${pathSegment(country)}/${pathSegment(name)}`, {}),
};
