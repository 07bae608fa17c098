import { StatusBar, StyleSheet } from "react-native";
import { KeyboardProvider } from "@/platform/keyboard";
import { RootView } from "@/platform/root";
import { Initialize } from "@/root/Initialize";

export const WrappedApp = (props: object) => (
  <RootView style={look.root}>
    <KeyboardProvider>
      {/* For white pages whose header doesn't set the status bar's colour: Android would draw the clock white. */}
      <StatusBar barStyle="dark-content" />
      <Initialize {...props} />
    </KeyboardProvider>
  </RootView>
);

const look = StyleSheet.create({ root: { flex: 1 } });
