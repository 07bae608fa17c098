export const Unskip = () => null;
