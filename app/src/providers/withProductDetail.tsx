/*
 * Wraps a component so that it gets `getProductDetail` from a hook, and lets callers leave that
 * property out. Static fields are carried over, so code that reads them from the component can
 * read them from the wrapper.
 */
import type { ComponentType } from "react";
import { useProductDetailLoader } from "@/providers/catalogueLoaders";

export type WithProductDetailProps = { getProductDetail: ReturnType<typeof useProductDetailLoader> };

/** Hands a component the loader of product pages as `getProductDetail`. */
export const withProductDetail = <Props extends WithProductDetailProps>(Wrapped: ComponentType<Props>) => {
  const WithProductDetail = (props: Omit<Props, keyof WithProductDetailProps>) => {
    const getProductDetail = useProductDetailLoader();
    // The loader comes after the spread, so it wins over a property of the same name.
    return <Wrapped {...({ ...props, getProductDetail } as Props)} />;
  };
  const statics = Object.entries(Wrapped).filter(([name]) => !name.startsWith("$$"));
  return Object.assign(WithProductDetail, Object.fromEntries(statics), { WrappedComponent: Wrapped });
};
