/*
 * Draws the author line that `getPdpAuthorLabel` words for the product type, or nothing when the
 * list is missing, null or empty.
 */
import type { PdpProductType } from "@/types";
import { P2 } from "@/ui/elements/text";
import { getPdpAuthorLabel } from "./getPdpAuthorLabel";

type AuthorDetailsProps = { authors?: string[] | null; productType?: PdpProductType };

export const AuthorDetails = ({ authors, productType }: AuthorDetailsProps) =>
  authors?.length ? (
    <P2 center top={12}>
      {getPdpAuthorLabel(authors, productType)}
    </P2>
  ) : null;
