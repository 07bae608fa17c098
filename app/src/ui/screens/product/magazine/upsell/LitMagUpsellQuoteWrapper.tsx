/*
 * Turns the state of a quote into a message, a spinner or the order summary.
 */
import { useAccount } from "@/providers/AccountProvider";
import type { Quote } from "@/types";
import { QuilletStamp } from "@/ui/elements/icons/QuilletStamp";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { DumbSummary } from "./DumbSummary";

/** What the subscription comes to with its tax. */
export const LitMagUpsellQuoteWrapper = ({ quote }: { quote: Quote | null | undefined }) => {
  const plan = useAccount().account?.litMagPolicy?.litMagPlan;
  // Null means that the quote failed, undefined that it is still awaited. Null must be tested
  // first, or the next line would show a spinner that never ends.
  if (quote === null) return <P1>We can’t show the total right now. Please try again later.</P1>;
  if (!quote) return <Spinner size="medium" />;
  // A quote without lines still shows the item, only with no price, tax or total.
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
