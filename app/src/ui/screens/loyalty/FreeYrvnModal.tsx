/** Stand-in: the offer of a free award finalist. */
export const FreeYrvnModal = (_props: { isVisible: boolean; closeAction: () => void }) => null;
