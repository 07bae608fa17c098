import { useEffect } from "react";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";

/** While somebody gets to know the club, the app asks nothing of its own. */
export const useHoldPrompts = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(setTempData({ postEnrollSurveyActive: true })), [dispatch]);
};
