/*
 * Binds the shared badge hook to 2024 and its final badge.
 */
import { useChallengeBadges } from "../useChallengeBadges";

export const useBadges2024 = () => useChallengeBadges(2024, "Challenge Crusher");
