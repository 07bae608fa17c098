/** Stand-in: congratulates on a finished tier of 2024. */
export const CongratsModalTier = () => null;
