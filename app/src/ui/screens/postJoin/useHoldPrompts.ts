import { useEffect } from "react";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";

/** Keeps the survey and the birthday question closed during the flow after joining. */
export const useHoldPrompts = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(setTempData({ postEnrollSurveyActive: true })), [dispatch]);
};
