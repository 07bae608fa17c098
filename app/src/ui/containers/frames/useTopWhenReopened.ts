import { useRoute } from "@react-navigation/native";
import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { useFollow } from "@/services/useFollow";
import { useIsFramesNote } from "@/ui/elements/shared/modals/useIsModalParam";

/** For the scroll view of a page that scrolls to its top when it is opened again while it is open. */
export const useTopWhenReopened = () => {
  const route = useRoute();
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);

  const isFramesNote = useIsFramesNote(route.params);
  // A new `route` means that the page was opened again, unless only a modal over it has changed `isModal`.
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
