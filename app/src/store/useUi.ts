/*
 * Merges the interface fields with their bound setters.
 */
import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import { selectUi, uiActions } from "@/store/slices/ui";

export const useUi = () => ({ ...useAppSelector(selectUi), ...useBound(uiActions) });
