/*
 * Shows one component of the catalogue live, together with the controls that edit its properties.
 * The state `values` connects the two: it starts from the first value of each control, goes to the
 * component and to the control rows alike, and changes through `change`. The other fields of the
 * demo settle the texts, the frame and whether the controls come before the component.
 */
import { Suspense, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ListItem } from "@/ui/elements/listItems/ListItem";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Label1, P3Em } from "@/ui/elements/text";
import { ControlRow } from "./controls";
import type { Demo } from "./demo";
import { ComponentHeader, ComponentWrapper, GlypheryFeatureWrapper } from "./frames";

/**
 * Flattens the rows into one record by property name: `[{ size: { first: 14 } }, { title: { first:
 * "Hi" } }]` becomes `{ size: 14, title: "Hi" }`. If two rows share a name, the later one wins.
 */
const firstValues = ({ rows }: Demo): Record<string, unknown> =>
  Object.fromEntries(
    rows.flatMap((row) => Object.entries(row).map(([name, { first }]) => [name, first] as const)),
  );

/**
 * A text may be a function of the current values, so a title can follow the controls. A missing
 * text becomes an empty one.
 */
const told = (text: Demo["name"], values: Record<string, unknown>) =>
  (typeof text === "function" ? text(values) : text) ?? "";

/** A component as it is, and the controls that set its properties. */
export const DemoView = ({ demo }: { demo: Demo }) => {
  // Computed on mount only, so another demo needs an instance of its own to start from its own
  // values.
  const [values, setValues] = useState(() => firstValues(demo));
  const { name, path, about, note, rows, fixed, Live, inset = 0, below, controlsFirst, bare } = demo;
  const change = (control: string, value: unknown) => setValues((held) => ({ ...held, [control]: value }));

  // The values come after `fixed`, so a control wins over a fixed property of the same name. The
  // boundary encloses only the component: if a combination of values makes it throw, the controls
  // remain usable.
  const live = (
    <>
      <ComponentWrapper
        custom={[{ paddingHorizontal: inset }, below !== undefined && { paddingBottom: below }]}
      >
        <View style={styles.live}>
          <ErrorBoundary forComponent>
            <Suspense>
              <Live {...fixed} {...values} />
            </Suspense>
          </ErrorBoundary>
        </View>
      </ComponentWrapper>
      {note ? (
        <P3Em left={20} right={20} bottom={16}>
          {note}
        </P3Em>
      ) : null}
    </>
  );
  const controls = (
    <>
      {demo.controlsTitle ? (
        <Label1 left={20} bottom={16}>
          {demo.controlsTitle}
        </Label1>
      ) : null}
      {rows.map((row, place) => (
        <ControlRow key={place} controls={row} values={values} change={change} />
      ))}
    </>
  );
  // With `controlsFirst` a small gap takes the component's place at the top and the component
  // follows the controls.
  const content = (
    <>
      {!bare && <ComponentHeader title={told(name, values)} path={told(path, values)} />}
      {controlsFirst ? <View style={styles.gap} /> : live}
      {demo.hasBoxedControls ? (
        <ListItem custom={styles.box}>
          <View style={styles.live}>{controls}</View>
        </ListItem>
      ) : (
        controls
      )}
      {controlsFirst && live}
    </>
  );
  if (!about) return content;
  return <GlypheryFeatureWrapper description={told(about, values)}>{content}</GlypheryFeatureWrapper>;
};

const styles = StyleSheet.create({
  // As wide as on a page of the app.
  live: { flex: 1, minWidth: 0 },
  box: { marginBottom: 20 },
  gap: { height: 20 },
});
