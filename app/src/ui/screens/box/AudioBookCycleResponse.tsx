/**
 * Renders nothing; the label is accepted but has no effect.
 */
export const AudioBookCycleResponse = (_props: { nextCycleLabel?: string }) => null;
