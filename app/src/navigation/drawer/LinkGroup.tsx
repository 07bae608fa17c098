import type { ReactNode } from "react";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageSection } from "@/ui/elements/shared/PageSection";

/** The frame of one menu group. If the group fails to render, the others still show. */
export const LinkGroup = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary>
    <PageSection top={24} bottom={0}>
      {children}
    </PageSection>
  </ErrorBoundary>
);
