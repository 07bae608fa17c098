import { StyleSheet } from "react-native";
import { KeyboardProvider } from "@/platform/keyboard";
import { RootView } from "@/platform/root";
import { Initialize } from "@/root/Initialize";

export const WrappedApp = (props: object) => (
  <RootView style={look.root}>
    <KeyboardProvider>
      <Initialize {...props} />
    </KeyboardProvider>
  </RootView>
);

const look = StyleSheet.create({ root: { flex: 1 } });
