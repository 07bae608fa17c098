/*
 * Wraps a component so that it gets `getCategory` from a hook, which runs in the wrapper at each
 * of its renders. The wrapped component's static fields are copied to the wrapper.
 */
import type { ComponentType } from "react";
import { useCategoryLoader } from "@/providers/catalogueLoaders";

export type WithCategoryProps = { getCategory: ReturnType<typeof useCategoryLoader> };

/** Hands a component the loader of categories as `getCategory`. */
export const withCategory = <Props extends WithCategoryProps>(Wrapped: ComponentType<Props>) => {
  const WithCategory = (props: Omit<Props, keyof WithCategoryProps>) => {
    const getCategory = useCategoryLoader();
    return <Wrapped {...({ ...props, getCategory } as Props)} />;
  };
  // Names that start with `$$`, such as React's `$$typeof`, describe the wrapped component itself
  // and stay behind.
  const statics = Object.entries(Wrapped).filter(([name]) => !name.startsWith("$$"));
  return Object.assign(WithCategory, Object.fromEntries(statics), { WrappedComponent: Wrapped });
};
