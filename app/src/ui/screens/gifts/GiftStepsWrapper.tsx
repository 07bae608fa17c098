import type { ReactNode } from "react";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";

const steps = ["Plan", "Delivery", "Details", "Billing"] as const;

type GiftStepsWrapperProps = {
  activeStep: (typeof steps)[number];
  header?: string;
  subHead?: string;
  /** Each new value scrolls the page to its top. */
  scrollToTop?: unknown;
  children: ReactNode;
};

/** The page of one of the four steps of giving. */
export const GiftStepsWrapper = ({
  activeStep,
  header = "",
  subHead = "",
  scrollToTop = false,
  children,
}: GiftStepsWrapperProps) => (
  <DynamicSubHeaderScrollView
    pageTitle="Gifts"
    steps={{ total: steps.length, current: steps.indexOf(activeStep) + 1 }}
    scrollItToTop={scrollToTop}
    keyboardOpenScroll={135}
  >
    <PageHeader top={20}>{header}</PageHeader>
    <PageDek>{subHead}</PageDek>
    {children}
  </DynamicSubHeaderScrollView>
);
