/** Stand-in: the badges of 2025 that are left to earn, and those earned. */
export const BadgesSection2025 = (_: { canJoin: boolean }) => null;
