/** A phone has the whole app in one bundle, so there is nothing to fetch. */
export const fetchSharedFileFirst = () => {};
export const prefetchSharedFile = () => {};
export const fetchSharedFile = async () => {};
