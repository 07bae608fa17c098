export const SiteMaintenance = () => null;
