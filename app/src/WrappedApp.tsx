import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { Initialize } from "@/root/Initialize";

export const WrappedApp = (props: object) => (
  <GestureHandlerRootView style={look.root}>
    <Initialize {...props} />
  </GestureHandlerRootView>
);

const look = StyleSheet.create({ root: { flex: 1 } });
