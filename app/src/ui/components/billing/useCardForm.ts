/*
 * Holds the state of the card form and turns its contents into a saved payment method. Each edit
 * formats and judges one field, and the form counts as valid once all four judgements do. Saving
 * waits for the client token requested on mount, exchanges the card for a nonce through
 * `BraintreeBridge`, and passes that nonce with the postal code to `addPaymentMethod`. Alongside
 * this, a complete postal code looks up the tax rate.
 */
import { useEffect, useRef, useState } from "react";
import { whileSignedIn } from "@/api/apiClient";
import { commerceApi } from "@/api/commerceApi";
import { BraintreeBridge } from "@/platform/nativeBridges";
import { useAccount } from "@/providers/AccountProvider";
import type { OnSuccess } from "@/providers/account/accountContext";
import { useRegion } from "@/providers/RegionProvider";
import { cardEntry } from "@/services/account/cardEntry";
import { INVALID_CARD } from "@/services/account/savedCard";
import { messageOf, type OnFailure, tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { validationRegExp } from "@/ui/elements/form/validationRegExp";
import {
  type CardInput,
  canadianRefusal,
  cardType,
  DEFAULT_CODE_LENGTH,
  expirationParts,
  formatCC,
  formatExpiration,
  type Judgement,
  judge,
  refused,
  toWesternDigits,
} from "./cardRules";

const inputs: CardInput[] = ["number", "cvv", "expiration", "postalCode"];

/**
 * Accepts either country's format whatever the region; `canadaMode` only decides the currency of
 * the tax request.
 */
const isPostalCode = (text: string) => validationRegExp.zip.test(text) || validationRegExp.zipCa.test(text);

/** The card's fields, and `updatePaymentMethod`, which saves what is in them. The club never gets the card's number. */
export const useCardForm = () => {
  const { addPaymentMethod } = useAccount();
  const { canadaMode } = useRegion();
  const [texts, setTexts] = useState({ number: "", cvv: "", expiration: "", postalCode: "" });
  const [judgements, setJudgements] = useState<Partial<Record<CardInput, Judgement>>>({});
  const [codeLength, setCodeLength] = useState(DEFAULT_CODE_LENGTH);
  const [flagged, setFlagged] = useState<CardInput[]>([]);
  const [error, setError] = useState("");
  const [taxRate, setTaxRate] = useState<number>();
  // Keeps the promise, not its result, so a save pressed before the token has arrived simply waits
  // for it.
  const clientToken = useRef<Promise<string | undefined>>(undefined);

  const { postalCode } = texts;
  // A field that was never edited has no judgement, so the form stays invalid until all four have
  // been filled in.
  const formIsValid = inputs.every((input) => judgements[input]?.isValid);
  const paymentMethod = {
    number: texts.number.replace(/-/g, ""),
    ...expirationParts(texts.expiration),
    cvv: texts.cvv,
    postalCode,
  };

  useEffect(() => {
    clientToken.current = tryRead("TCL: withBilling -> getClientToken -> e", commerceApi.getClientToken);
  }, []);

  const isUsed = Object.values(texts).some(Boolean);
  // Depends on whether there is any text, not on the text itself, so `begin` runs once at the
  // first character instead of at each one. What it returns serves as the cleanup when the fields
  // are emptied or the form unmounts.
  useEffect(() => (isUsed ? cardEntry.begin() : undefined), [isUsed]);

  useAsyncEffect(async () => {
    // Clears the rate as soon as the code is incomplete, so that the rate of an earlier postal
    // code doesn't linger.
    if (!isPostalCode(postalCode)) return () => setTaxRate(undefined);
    const rate = await tryRead("TCL: withBilling -> getZipTax -> e", () =>
      commerceApi.getZipTax(postalCode, canadaMode ? "CAD" : "USD"),
    );
    // Without a rate there is no setter to return, and `taxRate` keeps its earlier value.
    return rate === undefined ? undefined : () => setTaxRate(rate);
  }, [postalCode, canadaMode]);

  const editInput = (input: CardInput, entry: string) => {
    // Converts the digits first, so that formatting, card type and judgement all work on the same
    // text.
    const typed = toWesternDigits(entry);
    setFlagged([]);
    setError("");
    const before = texts[input];
    const text = input === "expiration" ? formatExpiration(typed, before) : typed;
    if (input === "number") setCodeLength(cardType(text)?.code.size ?? DEFAULT_CODE_LENGTH);
    // In Canada mode a number with a refusal message gets the `refused` judgement without going
    // through `judge`.
    const isRefused = input === "number" && canadaMode && canadianRefusal(text) !== "";
    // Autofill changes several fields before the next render: without these updaters only the last one would stay.
    setJudgements((now) => ({ ...now, [input]: isRefused ? refused : judge(input, text, codeLength) }));
    // The number is stored as formatted for display; `paymentMethod` strips its dashes again
    // before it is submitted.
    setTexts((now) => ({ ...now, [input]: input === "number" ? formatCC(text, before) : text }));
  };

  /** Exchanges the card for the processor's token, which the club gets in place of the number. */
  const getNonce = async () => {
    const token = (await clientToken.current) ?? "";
    const paymentInfo = { ...paymentMethod, expirationYear: String(paymentMethod.expirationYear) };
    return (await BraintreeBridge.submit({ clientToken: token, paymentInfo })).nonce;
  };

  /** Yields the saved card, or nothing once the failure callback has been told. */
  const updatePaymentMethod = async (onSuccess?: OnSuccess, onFailure?: OnFailure) => {
    // Marks empty and invalid fields only when a save is tried. The next edit of any field clears
    // all the marks.
    setFlagged(inputs.filter((input) => !texts[input] || !judgements[input]?.isValid));
    if (!formIsValid && onFailure) {
      onFailure(INVALID_CARD);
      return undefined;
    }
    try {
      const nonce = await whileSignedIn(getNonce());
      return await addPaymentMethod({ nonce, postalCode }, onSuccess, onFailure);
    } catch (failure) {
      // Keeps the message for the page and still rethrows, so a caller has to handle the rejection
      // as well. The `return await` above matters: without it a rejection from `addPaymentMethod`
      // would bypass this block.
      setError(messageOf(failure));
      throw failure;
    }
  };

  return {
    fields: {
      texts,
      judgements,
      codeLength,
      flagged,
      canadaMessage: canadaMode ? canadianRefusal(texts.number) : "",
      editInput,
    },
    error,
    setError,
    paymentMethod,
    updatePaymentMethod,
    taxRate,
    formIsValid,
  };
};

export type CardFields = ReturnType<typeof useCardForm>["fields"];
