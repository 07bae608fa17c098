export const UnskipSuccessModal = () => null;
