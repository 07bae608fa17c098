/** Starts at the first page: the one in the address bar may be what failed. */
export const restartApp = async (): Promise<void> => window.location.assign("/");
