/*
 * Answers the payment form's requests and keeps a summary of each member's card. Both ways to add
 * a card pass their token through savedCard and store the result on the signed-in member, where
 * the reading handlers find it. Brand, last digits and refusal are all read from the text of the
 * token, so no bank is asked.
 */
import { HTTPException } from "hono/http-exception";
import { signedIn } from "../identity";
import type { Card } from "../state";
import { taxRateOf } from "../tax";
import type { Routers } from ".";

/**
 * A brand that is not listed, such as visa, is shown as the token spells it.
 */
const BRANDS: Record<string, string> = {
  mastercard: "MasterCard",
  discover: "Discover",
  amex: "American Express",
};

/**
 * The card behind a token of the payment form, such as "pm_visa_4242_x1" or "nonce_amex_0005_x2". A card that ends
 * in 0002 is one that the bank refuses.
 */
export const savedCard = (token = "", postalCode?: string): Card => {
  // The first, skipped element is the whole match. From "nonce_amex_0005_x2" come "amex" and
  // "0005"; a token of another shape falls back to visa and 4242.
  const [, brand = "visa", last4 = "4242"] = /^(?:pm|nonce)_([a-z]+)_(\d{4})/.exec(token) ?? [];
  return { brand: BRANDS[brand] ?? brand, last4, postalCode, isRefused: last4 === "0002" };
};

/** The payment service: tokens and card summaries, never a card number. */
export const commerceRoutes = ({ svc, club }: Routers) => {
  svc.get("/commerce/getPaymentProcessor", (c) => c.json({ paymentProcessor: club.state.paymentProcessor }));
  svc.get("/commerce/stripePublishableKey", (c) => c.json("pk_local_readvane"));
  svc.get("/commerce/token", (c) => c.json("local-client-token"));
  svc.get("/commerce/ziptax/:zip", (c) => c.json(taxRateOf(c.req.param("zip"))));
  svc.get("/commerce/stripePaymentMethod", (c) => {
    const { card, account } = signedIn(c, club);
    // The id is built from the account, because the card keeps no trace of the token it was made
    // from.
    return c.json(card && { id: `pm_${account.id}`, card: { brand: card.brand, last4: card.last4 } });
  });
  svc.get("/commerce", (c) => {
    const { card, account } = signedIn(c, club);
    if (!card) return c.json(null);
    const { brand, last4, postalCode } = card;
    return c.json({ cardType: brand, last4, token: `card-${account.id}`, billingAddress: { postalCode } });
  });
  svc.post("/commerce/stripeToken", async (c) => {
    const { amount } = await c.req.json();
    // Turns the amount into whole cents. Rounding is needed because 19.99 * 100 comes out just
    // below 1999; an amount that is not a number becomes 0.
    return c.json({ clientSecret: `local_secret_${Math.round(Number(amount) * 100) || 0}` });
  });
  svc.post("/commerce/stripeUpdatePaymentMethod", async (c) => {
    const member = signedIn(c, club);
    const { paymentMethodId } = await c.req.json();
    if (!paymentMethodId) throw new HTTPException(400, { message: "Please enter your card again." });
    // The postal code is taken from the member's address here, while addPayment takes it from the
    // request.
    member.card = savedCard(paymentMethodId, member.address?.zip);
    return c.json({ ok: true });
  });
  svc.post("/commerce/addPayment", async (c) => {
    const member = signedIn(c, club);
    const { nonce, postalCode } = await c.req.json();
    if (!nonce) throw new HTTPException(400, { message: "Please enter your card again." });
    member.card = savedCard(nonce, postalCode);
    return c.json({ ok: true });
  });
};
