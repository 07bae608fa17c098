import type { ReactNode } from "react";
import { useProductDetail } from "@/providers/recordLoaders";
import type { Pdp } from "@/types";

type WithRecordProps = { pdpId: string; children: (pdp: Pdp) => ReactNode };

/** Draws what is made of a record, once the club has sent it. */
export const WithRecord = ({ pdpId, children }: WithRecordProps) => {
  const { data } = useProductDetail(pdpId);
  return data && children(data);
};
