import type { Ref } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

export type KeyboardScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };
