/** Stand-in: tells which badges of 2024 were just completed. */
export const BadgeCompletedModal = () => null;
