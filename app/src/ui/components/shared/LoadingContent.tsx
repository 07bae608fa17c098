/*
 * Fills the space of a page with one of two centred views, picked by `hasFailed` alone. It reads
 * nothing itself: the button only calls `onRetry`, and the spinner returns once the caller sets
 * `hasFailed` back to false.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/elements/form/Button";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Shows a spinner while content is loading or, after a failure, an error with a button to retry. */
export const LoadingContent = ({ hasFailed, onRetry }: { hasFailed: boolean; onRetry: () => void }) => (
  <View style={look.page}>
    {hasFailed ? (
      <>
        <LogoVnq />
        <H2 center top={32} bottom={8}>
          Oops!
        </H2>
        <P1 center bottom={24}>
          Looks like something went wrong.
        </P1>
        <Button isFullWidth onPress={onRetry}>
          Try again
        </Button>
      </>
    ) : (
      <Spinner size="large" />
    )}
  </View>
);

/**
 * `flex: 1` takes the height that the parent has to give, without which the content would not be
 * centred vertically.
 */
const look = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: 20,
    backgroundColor: ColorPalette.white,
  },
});
