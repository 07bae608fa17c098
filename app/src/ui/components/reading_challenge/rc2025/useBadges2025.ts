/*
 * Binds the shared badge hook to 2025 and its last badge.
 */
import { useChallengeBadges } from "../useChallengeBadges";

export const useBadges2025 = () => useChallengeBadges(2025, "Page Pulverizer");
