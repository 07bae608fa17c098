import { useState } from "react";
import { Keyboard } from "react-native";
import { logger } from "@/services/logger";
import { useAppDispatch, useAppSelector } from "@/store";
import { selectGiftPurchase, setGiftDetails } from "@/store/slices/giftPurchase";
import type { Account } from "@/types";
import {
  type CalendarDay,
  type GiftField,
  type GiftTextField,
  isTodayOrLater,
  isValidText,
  lastSecondOf,
  requiredFields,
  startDay,
  withDatePart,
} from "./giftDetailsRules";

export const LONGEST_MESSAGE = 100;

export type GiftDetailsProps = {
  account?: Account;
  nextAction?: () => void;
  isModal?: boolean;
};

/** What the buyer has entered about the gift, its validation, and the actions that change and save it. */
export const useGiftDetails = ({ account, nextAction, isModal = false }: GiftDetailsProps) => {
  const dispatch = useAppDispatch();
  const { method, recipient, sender } = useAppSelector(selectGiftPurchase);
  const isEmail = method === "email" || isModal;
  const [texts, setTexts] = useState<Record<GiftTextField, string>>({
    email: (isEmail ? recipient.email : method === "voucher" && account?.email) || "",
    recipientName: recipient.name || "",
    senderName: sender.name || account?.firstName || "",
  });
  const [message, setMessage] = useState(recipient.message ?? "");
  const [date, setDate] = useState(() => startDay(recipient.deliveryDate));
  const [flagged, setFlagged] = useState<GiftField[]>([]);

  const required = requiredFields(method);
  const unflag = (field: GiftField) => setFlagged((now) => now.filter((one) => one !== field));
  const flag = (field: GiftField) => setFlagged((now) => [field, ...now.filter((one) => one !== field)]);

  const isFilled = required.every(
    // For a card to print, `email` is the buyer's own. If it is missing, the press shows the error.
    (field) => field === "deliveryDate" || (field === "email" && method === "voucher") || texts[field],
  );
  const isValid = (field: GiftField) =>
    field === "deliveryDate" ? isTodayOrLater(date) : isValidText(field, texts[field]);

  const save = () => {
    const failing = required.find((field) => !isValid(field));
    if (failing) {
      // The field shows its error only once the keyboard has gone.
      Keyboard.dismiss();
      setFlagged([failing]);
      return;
    }
    try {
      dispatch(
        setGiftDetails({
          recipientEmail: texts.email,
          recipientName: texts.recipientName.trim(),
          sender: {
            name: texts.senderName.trim() || account?.name,
            email: account?.email,
            accountId: account?.id,
          },
          message,
          deliveryDate: lastSecondOf(date),
          shippingAddress: recipient.shippingAddress,
        }),
      );
    } catch (error) {
      logger.warn("send gift details error-->", error);
    }
    nextAction?.();
  };

  return {
    method,
    texts,
    message,
    date,
    canSave: Boolean(isFilled) && flagged.length === 0,
    hasError: (field: GiftField) => flagged.includes(field),
    changeText: (field: GiftTextField, text: string) => {
      // Autofill changes several fields before the next render: without the updater only the last one would stay.
      setTexts((now) => ({ ...now, [field]: text }));
      if (isValidText(field, text, texts[field])) unflag(field);
    },
    leaveField: (field: GiftTextField) => {
      if (texts[field] && !isValidText(field, texts[field])) flag(field);
    },
    /** Ignores a text that is too long. Cutting it would lose the end of a pasted text unnoticed. */
    editMessage: (text: string) => {
      if (text.length <= LONGEST_MESSAGE) setMessage(text);
    },
    changeDate: (part: keyof CalendarDay, value: number) => {
      const next = withDatePart(date, part, value);
      setDate(next);
      if (isTodayOrLater(next)) unflag("deliveryDate");
      else flag("deliveryDate");
    },
    save,
  };
};
