import { useEffect, useEffectEvent, useState } from "react";
import { surveyApi } from "@/api/surveyApi";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { logger } from "@/services/logger";
import type { Survey } from "@/types";

/** A survey of the club. These pages have no way back of their own, so one that can't be read leads home. */
export const useSurvey = (id: number) => {
  const { goHome } = useAppNavigation();
  const [survey, setSurvey] = useState<Survey>();
  const leave = useEffectEvent(goHome);
  useEffect(() => {
    let isMounted = true;
    surveyApi.getSurvey(id).then(
      (answer) => isMounted && setSurvey(answer),
      (error) => {
        logger.error("The survey did not load", error);
        if (isMounted) leave();
      },
    );
    return () => {
      isMounted = false;
    };
  }, [id]);
  return survey;
};
