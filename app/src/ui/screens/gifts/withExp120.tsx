import type { ComponentType } from "react";
import { Variant, VariantLoader } from "@/providers/VariantLoader";

/** Passes the buyer's variant of the gift plans' experiment to the component, as `exp120`. */
export const withExp120 =
  <Props extends object>(Wrapped: ComponentType<Props & { exp120: number }>) =>
  (props: Props) => (
    <VariantLoader experimentId={120}>
      <Variant>{({ variant }) => <Wrapped {...props} exp120={variant} />}</Variant>
    </VariantLoader>
  );
