import { StatusBar, StyleSheet } from "react-native";
import { KeyboardProvider } from "@/platform/keyboard";
import { RootView } from "@/platform/root";
import { Initialize } from "@/root/Initialize";

export const WrappedApp = (props: object) => (
  <RootView style={look.root}>
    <KeyboardProvider>
      {/* For the white pages without a header that colours the clock: left alone, Android makes it white. */}
      <StatusBar barStyle="dark-content" />
      <Initialize {...props} />
    </KeyboardProvider>
  </RootView>
);

const look = StyleSheet.create({ root: { flex: 1 } });
