import type { ReactNode } from "react";
import { useProductDetail } from "@/providers/recordLoaders";
import type { Pdp } from "@/types";

type WithRecordProps = { pdpId: string; children: (pdp: Pdp) => ReactNode };

/** Renders its children with a product's record once it has loaded. */
export const WithRecord = ({ pdpId, children }: WithRecordProps) => {
  const { data } = useProductDetail(pdpId);
  return data && children(data);
};
