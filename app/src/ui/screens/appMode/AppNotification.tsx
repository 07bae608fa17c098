export const AppNotification = () => null;
