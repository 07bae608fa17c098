/*
 * Adds a warning section to a product's page when the feature is switched on and the product has a
 * warning text.
 */
import { findFeature } from "@/services/features/showAppFeature";
import type { AppFeature, Pdp } from "@/types";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H4, P1 } from "@/ui/elements/text";

type ContentWarningProps = { pdp: Pdp; appFeatures?: AppFeature[] | null };

/** Shown only while the feature's status is "Active". Its platforms and countries are ignored. */
export const ContentWarning = ({ pdp: { contentWarning }, appFeatures }: ContentWarningProps) => {
  // A feature that isn't found has an undefined status, which doesn't equal "Active", so the
  // section stays hidden.
  const isOn = findFeature(appFeatures, "FYI Indicator")?.status === "Active";
  if (!isOn || !contentWarning?.value) return null;
  return (
    <PageSection border="top" top={32} bottom={32}>
      <H4 headingLevel={2} bottom={16}>
        Content warning
      </H4>
      <P1>{contentWarning.value}</P1>
    </PageSection>
  );
};
