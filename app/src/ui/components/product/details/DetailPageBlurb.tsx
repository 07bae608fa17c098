/*
 * Lays out a heading, an optional picture with captions, an optional grid and a body that can be
 * cut short, in that order. Props about truncation aren't read here but go on to
 * `TruncateWrapper`.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { StyledText } from "@/types";
import {
  IconPrimarySecondary,
  type IconPrimarySecondaryProps,
} from "@/ui/components/product/IconPrimarySecondary";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4 } from "@/ui/elements/text";
import { TruncateWrapper, type TruncateWrapperProps } from "./TruncateWrapper";

export type SectionBorder = "top" | "bottom" | "";

/**
 * Picked from the wrapper's own props, so their types can't drift apart. The section itself only
 * supplies a default for `defaultExpanded`: text starts open unless the caller passes false.
 */
type DetailPageBlurbProps = Pick<
  TruncateWrapperProps,
  "expandText" | "collapseText" | "scrollPosition" | "scrollToPosition" | "defaultExpanded" | "maxLines"
> & {
  hed: string;
  /**
   * A finished element, not a component to be rendered with props.
   */
  ReadiconGrid?: ReactNode;
  body?: StyledText;
  subSection?: Pick<IconPrimarySecondaryProps, "hed" | "subhed" | "imgURI">;
  border?: SectionBorder;
};

/** The frame of a product page's text sections. */
export const DetailPageBlurb = ({
  hed,
  ReadiconGrid,
  body,
  subSection,
  border = "top",
  defaultExpanded = true,
  ...truncation
}: DetailPageBlurbProps) => (
  <PageSection border={border} top={32} bottom={32}>
    <H4 headingLevel={2}>{hed}</H4>
    {subSection && <IconPrimarySecondary {...subSection} custom={styles.block} />}
    {ReadiconGrid}
    <TruncateWrapper {...truncation} text={body} defaultExpanded={defaultExpanded} custom={styles.block} />
  </PageSection>
);

const styles = StyleSheet.create({ block: { marginTop: 16 } });
