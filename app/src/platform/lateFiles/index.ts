/** On a phone all of the app is there from the start. */
export const fetchSharedFileFirst = () => {};
export const prefetchSharedFile = () => {};
export const fetchSharedFile = async () => {};
