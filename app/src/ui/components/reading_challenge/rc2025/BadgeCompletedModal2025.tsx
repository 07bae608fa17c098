/** Stand-in: tells which badges of 2025 were just completed. */
export const BadgeCompletedModal2025 = () => null;
