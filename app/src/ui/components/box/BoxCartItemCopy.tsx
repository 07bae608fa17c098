/*
 * Words the text beside the jacket. A line with an item shows its shortened title and, for goods,
 * the chosen options. An empty line shows an invitation that depends on whether it is for the
 * month's pick and whether that pick is open, with month names taken from the cycles in the store.
 */
import dateFormat from "dateformat";
import { useAccount } from "@/providers/AccountProvider";
import { useCategory } from "@/providers/catalogueLoaders";
import { truncate } from "@/services/truncate";
import { useAppSelector } from "@/store";
import { selectNextCycle } from "@/store/slices/store";
import type { BoxItem } from "@/types";
import { H5Alt, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { canShipLine } from "./boxLineRules";

type BoxCartItemCopyProps = { item?: BoxItem; isSelection?: boolean; canHaveRdvn?: boolean };

const TITLE_LIMIT = 24;

/** The title of a line's product. An empty line invites the member to pick one. */
export const BoxCartItemCopy = ({ item, isSelection, canHaveRdvn }: BoxCartItemCopyProps) => {
  const { account } = useAccount();
  if (item) return <ProductCopy {...item} />;
  if (!isSelection) return <P2Alt>Take your pick from hundreds of amazing reads.</P2Alt>;
  // Both conditions must hold. A pick that is open to an account that cannot ship still reads
  // "Check back soon."
  return canHaveRdvn && canShipLine(account) ? <MonthCopy /> : <LaterCopy />;
};

const ProductCopy = ({ product }: BoxItem) => {
  const attributes = product.productType === "swag" ? Object.values(product.attributes ?? {}) : [];
  // Missing values are dropped before the join, so size "M" without a color gives "M" and no stray
  // comma.
  const options = attributes.map((attribute) => attribute?.value).filter(Boolean);
  return (
    <>
      <H5Alt>{truncate(product.title, TITLE_LIMIT)}</H5Alt>
      {options.length > 0 && <P2Alt>{options.join(", ")}</P2Alt>}
    </>
  );
};

const MonthCopy = () => {
  const month = useAppSelector((state) => state.store?.currentCycle?.label) || "Current";
  // `||` also replaces a count of 0, so the sentence says 5 while the category is loading or when
  // it is empty.
  const books = useCategory("current-features", "hardcovers").data?.children?.length || 5;
  return <P2Alt>{`Choose from the ${books} best books of ${month}.`}</P2Alt>;
};

const LaterCopy = () => {
  const nextCycle = useAppSelector(selectNextCycle);
  // The month is read in UTC because cycles may start at midnight UTC: 2025-07-01T00:00Z is still
  // June in New York. The day is the fixed "/1" in the text.
  const month = nextCycle?.startDate ? dateFormat(nextCycle.startDate, "UTC:m") : "";
  return (
    <>
      <H5Alt>Check back soon.</H5Alt>
      <P2Alt custom={{ color: ColorPalette.gray5 }}>
        {`Pick your ${nextCycle?.label ?? ""} book on ${month}/1.`}
      </P2Alt>
    </>
  );
};
