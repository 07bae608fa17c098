/** On a phone the app has one window. */
export const otherWindows = {
  followKey: (_key: string, _listener: () => void) => () => {},
};
