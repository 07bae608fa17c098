export const OfflineLanding = () => null;
