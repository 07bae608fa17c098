import type { ComponentType } from "react";

/**
 * Makes a wrapper that draws a component with further properties from a hook. They win over properties of the
 * same names. The wrapper has the component's static fields, and the component itself as `WrappedComponent`.
 */
export const withProps =
  <Added extends object>(displayName: string, useAdded: () => Added | undefined) =>
  <Props extends object>(Wrapped: ComponentType<Props>) => {
    const Wrapper = (props: Omit<Props, keyof Added>) => {
      const added = useAdded();
      return <Wrapped {...({ ...props, ...added } as Props)} />;
    };
    const statics = Object.entries(Wrapped).filter(([name]) => !name.startsWith("$$"));
    return Object.assign(Wrapper, Object.fromEntries(statics), { displayName, WrappedComponent: Wrapped });
  };
