/** Stand-in: the app's own folder on the device. */
export const files = {
  /** Removes a folder with everything in it, named from the app's documents folder on. */
  delete: async (_path: string) => {},
};
