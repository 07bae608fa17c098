import { Children, isValidElement, type ReactNode } from "react";

/** The words of styled text. */
export const textOf = (text: ReactNode): string =>
  Children.toArray(text)
    .map((run) => (isValidElement<{ children?: ReactNode }>(run) ? textOf(run.props.children) : String(run)))
    .join("");
