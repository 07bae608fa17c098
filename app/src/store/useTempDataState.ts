/*
 * Pairs the current `tempData` with its bound setter, which replaces the whole record.
 */
import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import { selectTempData, setTempData } from "@/store/slices/tempData";

const creators = { setTempData };

export const useTempDataState = () => ({ tempData: useAppSelector(selectTempData), ...useBound(creators) });
