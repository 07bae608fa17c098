export const FreeYrvnModal = (_props: { isVisible: boolean; closeAction: () => void }) => null;
