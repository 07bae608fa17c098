import { type ReactNode, useState } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { DHCard } from "@/types";
import { InViewPort } from "@/ui/components/shared/InViewPort";
import { cardEventData, type DHCardEventData } from "./cardEventData";

type InViewPortLoggerProps = {
  data: DHCard;
  homePageId?: number;
  eventName: string;
  /** The card's media in the event; by default its picture. */
  media?: string | null;
  /** Converts the data for events with fewer fields, or with other names for them. */
  shape?: (data: DHCardEventData) => Record<string, unknown>;
  children?: ReactNode;
};

/** Reports a card the first time that the member sees it. */
export const InViewPortLogger = ({
  data,
  homePageId,
  eventName,
  media = data.img,
  shape,
  children,
}: InViewPortLoggerProps) => {
  const account = useAccount()?.account;
  const [isLogged, setIsLogged] = useState(false);
  const report = (isInView: boolean) => {
    if (!isInView) return;
    setIsLogged(true);
    const properties = cardEventData(data, homePageId, account, media);
    void logEvent(eventName, shape ? shape(properties) : properties);
  };
  return (
    <InViewPort disabled={isLogged} onChange={report}>
      {children}
    </InViewPort>
  );
};
