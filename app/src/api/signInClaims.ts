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
 * Stores the claims of the sign-in cookie, for when the server can't be reached. It is the first cookie of the
 * header; any other cookie leaves the stored claims as they are. Browsers don't let pages read this header.
 *
 * `isStillSignedIn` is called last. Until the server has processed a sign-out, its responses may still contain the
 * former member's cookie, even those to the next visitor.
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
    // The storage has logged the error. The response itself is good.
  }
};
