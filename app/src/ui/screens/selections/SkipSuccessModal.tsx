export const SkipSuccessModal = () => null;
