import { StyleSheet } from "react-native";
import { RootView } from "@/platform/root";
import { Initialize } from "@/root/Initialize";

export const WrappedApp = (props: object) => (
  <RootView style={look.root}>
    <Initialize {...props} />
  </RootView>
);

const look = StyleSheet.create({ root: { flex: 1 } });
