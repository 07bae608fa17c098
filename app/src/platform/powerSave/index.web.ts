/** Browsers don't tell whether the device saves power. */
export const powerSave = {
  isPowerSaveModeEnabled: async () => false,
  subscribe: (_listener: () => void) => () => {},
};
