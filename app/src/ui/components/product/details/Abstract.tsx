import type { StyledText } from "@/types";
import { hasText } from "@/ui/elements/text/hasText";
import { DetailPageBlurb, type SectionBorder } from "./DetailPageBlurb";

type AbstractProps = { abstract?: StyledText; border?: SectionBorder };

export const Abstract = ({ abstract, border }: AbstractProps) =>
  hasText(abstract) ? (
    <DetailPageBlurb hed="Quick take" body={abstract} border={border} defaultExpanded={false} />
  ) : null;
