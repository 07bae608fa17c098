import { stored } from "@/services/storedValues";

const decodePayload = (payload: string) => {
  const base64 = payload.replace(/-/g, "+").replace(/_/g, "/");
  const bytes = atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, "="));
  const percentEncoded = [...bytes].map((byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, "0")}`);
  return decodeURIComponent(percentEncoded.join(""));
};

const claimsOf = (setCookie: string) => {
  const value = setCookie.match(/^[^=]*= *([^;]+);/)?.[1];
  const payload = value?.split(".")[1];
  if (!payload) return null;
  try {
    const claims: unknown = JSON.parse(decodePayload(payload));
    return claims && typeof claims === "object" && !Array.isArray(claims) ? { ...claims } : null;
  } catch {
    return null;
  }
};

/**
 * Keeps the claims of the sign-in cookie for the time when the server cannot be asked. The cookie is the
 * first of the header; any other cookie found there leaves the stored claims alone. A browser never shows this header
 * to a page.
 *
 * `isStillSignedIn` is asked last of all: the cookie of a member who has signed out lives on until the server hears
 * of it, and may come with the answer to the next visitor.
 */
export const storeSignInClaims = async (
  setCookie: string | null,
  token: string | undefined,
  isStillSignedIn: () => boolean,
) => {
  const claims = setCookie && claimsOf(setCookie);
  if (!claims) return;
  try {
    if ((await stored.token.read()) !== (token ?? null) || !isStillSignedIn()) return;
    await stored.claims.write(claims);
  } catch {
    // Logged by the storage; the answer that brought the cookie is good.
  }
};
