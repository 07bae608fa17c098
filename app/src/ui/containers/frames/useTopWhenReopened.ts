import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useFollow } from "@/services/useFollow";
import { useIsFramesNote } from "@/ui/elements/shared/modals/useIsModalParam";

/** For the scroll view of a page that goes back to its top when it is opened again while it stands. */
export const useTopWhenReopened = () => {
  const route = useRoute();
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);

  const isFramesNote = useIsFramesNote(route.params);
  // The page was opened again.
  useFollow([route], () => {
    if (!isFramesNote() && offset.current > 0) page.current?.scrollTo({ y: 0, animated: true });
  });

  return {
    customRef: page,
    customOnScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
};
