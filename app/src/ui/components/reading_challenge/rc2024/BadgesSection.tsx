/** Stand-in: the badges of 2024 that are left to earn, and those earned. */
export const BadgesSection = (_: { canJoin: boolean }) => null;
