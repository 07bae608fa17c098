import type { ComponentType } from "react";
import { Variant, VariantLoader } from "@/providers/VariantLoader";

/** Gives the buyer's variant of the experiment with the plans for gifts. */
export const withExp120 =
  <Props extends object>(Wrapped: ComponentType<Props & { exp120: number }>) =>
  (props: Props) => (
    <VariantLoader experimentId={120}>
      <Variant>{({ variant }) => <Wrapped {...props} exp120={variant} />}</Variant>
    </VariantLoader>
  );
