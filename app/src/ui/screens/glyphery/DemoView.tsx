import { useState } from "react";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { P3Em } from "@/ui/elements/text";
import { ControlRow } from "./controls";
import type { Demo } from "./demo";
import { ComponentHeader, ComponentWrapper, GlypheryFeatureWrapper } from "./frames";

const firstValues = ({ rows }: Demo): Record<string, unknown> =>
  Object.fromEntries(
    rows.flatMap((row) => Object.entries(row).map(([name, { first }]) => [name, first] as const)),
  );

const told = (text: Demo["name"], values: Record<string, unknown>) =>
  (typeof text === "function" ? text(values) : text) ?? "";

/** A component as it is, and the controls that set its properties. */
export const DemoView = ({ demo }: { demo: Demo }) => {
  const [values, setValues] = useState(() => firstValues(demo));
  const { name, path, about, note, rows, fixed, Live, inset = 0, below, controlsFirst, bare } = demo;
  const change = (control: string, value: unknown) => setValues((held) => ({ ...held, [control]: value }));

  const live = (
    <>
      <ComponentWrapper custom={{ paddingHorizontal: inset, marginBottom: below }}>
        <ErrorBoundary forComponent>
          <Live {...fixed} {...values} />
        </ErrorBoundary>
      </ComponentWrapper>
      {note ? (
        <P3Em left={20} right={20} bottom={16}>
          {note}
        </P3Em>
      ) : null}
    </>
  );
  const content = (
    <>
      {!bare && <ComponentHeader title={told(name, values)} path={told(path, values)} />}
      {!controlsFirst && live}
      {rows.map((row, place) => (
        <ControlRow key={place} controls={row} values={values} change={change} />
      ))}
      {controlsFirst && live}
    </>
  );
  return about ? <GlypheryFeatureWrapper description={about}>{content}</GlypheryFeatureWrapper> : content;
};
