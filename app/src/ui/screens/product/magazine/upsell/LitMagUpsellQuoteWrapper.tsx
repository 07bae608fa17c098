import { useState } from "react";
import { quoteApi } from "@/api/quoteApi";
import { useAccount } from "@/providers/AccountProvider";
import { tryRead } from "@/services/outcome";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { Quote } from "@/types";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { DumbSummary } from "./DumbSummary";

/** What the subscription comes to with its tax. */
export const LitMagUpsellQuoteWrapper = () => {
  const plan = useAccount().account?.litMagPolicy?.litMagPlan;
  const planId = plan?.id;
  const [quote, setQuote] = useState<Quote>();
  const [hasFailed, setHasFailed] = useState(false);
  useAsyncEffect(async () => {
    if (planId === undefined || quote) return undefined;
    const read = await tryRead("The magazine's price could not be read", () =>
      quoteApi.getLitMagSubscriptionQuote(planId),
    );
    return () => {
      setQuote(read);
      setHasFailed(!read?.lines);
    };
  }, [planId]);

  if (hasFailed || planId === undefined) {
    return <P1>We can’t show the total right now. Please try again later.</P1>;
  }
  if (!quote) return <Spinner size="medium" />;
  const { subscription, tax, total } = quote.lines ?? {};
  return (
    <DumbSummary
      orderItem={{
        image: <QuilletStamp size={56} />,
        description: "QUILLET annual subscription",
        dek: plan?.name,
        price: subscription?.price,
      }}
      tax={tax}
      total={total}
    />
  );
};
