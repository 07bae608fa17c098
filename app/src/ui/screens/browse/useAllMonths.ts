import { productApi } from "@/api/productApi";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";

/** The categories of all past months, by year; the latest year comes first. A new month adds one. */
export const useAllMonths = () => {
  const { answer, ...read } = useClubRead("allMonths", productApi.getAllMonths, {
    failure: "Error fetching all months data: ",
    asOf: useAppSelector(selectCurrentCycle)?.id,
  });
  const categoryMap = answer ?? {};
  const yearList = Object.keys(categoryMap).sort((a, b) => Number(b) - Number(a));
  return { categoryMap, yearList, ...read };
};
