import { debounce } from "es-toolkit/function/debounce";
import { useEffect, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useAppDispatch } from "@/store";
import { setScrollPosition } from "@/store/actions";

/** Stores a page's scroll position once it has come to rest. Rendering while it moves would make it stutter. */
export const useReportedPosition = () => {
  const dispatch = useAppDispatch();
  const [report] = useState(() => debounce((y: number) => void dispatch(setScrollPosition(y)), 200));
  useEffect(() => () => report.cancel(), [report]);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => report(nativeEvent.contentOffset.y);
};
