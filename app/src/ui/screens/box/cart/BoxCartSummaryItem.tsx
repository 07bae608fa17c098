import type { QuoteLine } from "@/types";
import { SummaryLine } from "@/ui/components/shared/SummaryLine";

type BoxCartSummaryItemProps = { name: string; item?: QuoteLine | QuoteLine[] };

/** One entry of a quote; the fees are an entry of several lines. */
export const BoxCartSummaryItem = ({ name, item }: BoxCartSummaryItemProps) => {
  if (Array.isArray(item)) {
    return item.map((fee) => <SummaryLine key={`${name}_${fee.description}`} {...fee} />);
  }
  return item ? <SummaryLine {...item} isTotal={name === "total"} /> : null;
};
