/**
 * In browsers, React Native's animations run on the JavaScript thread.
 */
export const nativeDriver = false;
