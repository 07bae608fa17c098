/*
 * Keeps the chosen demo's value as state, hands it to the select, and draws the demo that has it.
 */
import { useState } from "react";
import { DemoView } from "./DemoView";
import type { Section } from "./demo";
import { ScreenWrapperWithSubNav } from "./frames";

/**
 * Its value leaves no demo to draw, as long as no demo uses an empty value itself.
 */
const blank = { label: "", value: "" };

export const SectionPage = ({
  title,
  headerTitle,
  demos,
  first = demos[0]?.value ?? "",
  hasBlank,
}: Section) => {
  // `first` counts on mounting alone; a later change of it does not move the select.
  const [shown, setShown] = useState<string | number>(first);
  const entry = demos.find(({ value }) => value === shown);
  return (
    <ScreenWrapperWithSubNav
      pageTitle={title}
      headerTitle={headerTitle}
      data={[...(hasBlank ? [blank] : []), ...demos.map(({ label, value }) => ({ label, value }))]}
      showingComponent={shown}
      handleChangeSection={setShown}
    >
      {/* A demo that is chosen again starts afresh. */}
      {entry && <DemoView key={entry.value} demo={entry} />}
    </ScreenWrapperWithSubNav>
  );
};
