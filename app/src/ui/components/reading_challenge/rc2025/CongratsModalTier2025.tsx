/** Stand-in: congratulates on a finished tier of 2025. */
export const CongratsModalTier2025 = () => null;
