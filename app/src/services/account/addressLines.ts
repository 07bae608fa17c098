import type { Address } from "@/types";

/** An address as a receipt shows it: the streets, then the town. */
export const addressLines = ({ street1, street2, city, state, zip }: Address) => [
  [street1, street2].filter(Boolean).join(", "),
  [city, [state, zip].filter(Boolean).join(" ")].filter(Boolean).join(", "),
];
