/*
 * Chooses by the order's type how its contents are drawn. Boxes and audiobooks go to `BoxDetail`
 * with their products, and the other known kinds go to `OrderItemOverview` with a title made here.
 */
import type { OrderHistoryDetail, OrderTransaction } from "@/types";
import { BoxDetail } from "@/ui/components/orders/BoxDetail";
import { OrderItemOverview } from "@/ui/components/orders/OrderItemOverview";

/**
 * A yearly plan ignores `creditFloor`. A monthly one with a floor of 2 is "Monthly+ Plan", with 1
 * or none "Monthly Plan", which is also the name for any other plan type.
 */
const planName = ({ planType, creditFloor = 0 }: OrderTransaction) => {
  if (planType === "yearly") return "Yearly Plan";
  return planType === "monthly" && creditFloor > 1 ? "Monthly+ Plan" : "Monthly Plan";
};

/** What an order holds, by its kind. */
export const OrderItems = ({ transaction, type }: OrderHistoryDetail) => {
  const { price, promoPrice, creditDelta, products, audiobook, payment, planType } = transaction;
  // Enrollments and upgrades show this single amount, whereas renewals and rejoins pass on both
  // prices.
  const paid = promoPrice || price;
  switch (type) {
    case "box":
      return <BoxDetail products={products} />;
    case "audiobookPurchase":
    case "freeAudiobook":
      return audiobook ? (
        <BoxDetail products={[audiobook]} isAudiobook isFreeAudiobook={type === "freeAudiobook"} />
      ) : null;
    case "renewal":
    case "rejoin":
      return (
        <OrderItemOverview title={`Membership ${type}`} price={price} promoPrice={promoPrice} type={type} />
      );
    case "enrollment": {
      // A gift payment outranks the plan type. With neither, the name is empty and leaves two
      // spaces in the title, which the replacement below reduces to one.
      const plan = payment?.type === "Gift" ? "gift" : (planType ?? "");
      const title = `Enrollment for ${plan} membership`.replace("  ", " ");
      return <OrderItemOverview title={title} price={paid} promoPrice={paid} creditDelta={creditDelta} />;
    }
    case "upgrade":
      return (
        <OrderItemOverview
          title={planName(transaction)}
          price={paid}
          promoPrice={paid}
          creditDelta={creditDelta}
        />
      );
    case "Quillet Enrollment":
      return <OrderItemOverview title="Enrollment for annual subscription" price={price} isSubIntroLitMag />;
    case "Quillet Renewal":
      return <OrderItemOverview title="QUILLET renewal" price={price} isSubIntroLitMag />;
    case "litMagShipment":
      return <OrderItemOverview title={products?.[0]?.title} price="Free" isSubIntroLitMag />;
    // The type of a history row can be undefined, and such an order ends here without items.
    default:
      return null;
  }
};
