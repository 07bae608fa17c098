/** Browsers don't tell. */
export const powerSave = {
  isPowerSaveModeEnabled: async () => false,
  subscribe: (_listener: () => void) => () => {},
};
