/** Stand-in: the way into the month's survey. */

import type { TempData } from "@/types";

export const PostCycleSurveyTriggerExp125 = (_props: { tempData: TempData | null }) => null;
