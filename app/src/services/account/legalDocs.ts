import { type ConsentCountry, type LegalDoc, legalDocsApi } from "@/api/legalDocsApi";
import { logger } from "@/services/logger";

/** Until the server has answered, both documents count as not accepted. */
let pendingLegalDocs: LegalDoc[] = ["privacy_policy", "terms_of_use"];
let consentCountry: ConsentCountry | undefined;

/** What the consent lines on the screen and the acceptance after them share. */
export const legalDocs = {
  pending: () => pendingLegalDocs,
  setPending: (names: LegalDoc[]) => {
    pendingLegalDocs = names;
  },
  setCountry: (country: ConsentCountry) => {
    consentCountry = country;
  },
};

/**
 * Records the acceptance of every pending document, once the action that the consent line named has
 * succeeded. Runs in the background: the member's action stands whatever becomes of it.
 */
export const acceptTerms = (fallbackCountry?: string) => {
  const country = consentCountry ?? (fallbackCountry === "CA" ? "CA" : "US");
  for (const document of pendingLegalDocs) {
    legalDocsApi
      .setAgreedToLegalDoc(country, document)
      .catch((error) => logger.error(`logged- ERROR accepting terms: ${document}`, error));
  }
};
