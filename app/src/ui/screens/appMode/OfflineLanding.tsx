/*
 * Fills the page of an app without a connection: a spinner while `isConnecting`, otherwise the
 * advice, with a mention of audiobooks when the library holds some. The connection state and the
 * library come from their providers, so the page switches by itself when either changes. Where the
 * platform isn't Android, a button restarts the app.
 */
import { Platform, StyleSheet, useWindowDimensions, View } from "react-native";
import { restartApp } from "@/platform/restart";
import { useAppStatus } from "@/providers/AppStatusProvider";
import { useAudiobooks } from "@/providers/AudiobooksProvider";
import { DynamicHeaderScrollView } from "@/ui/containers/frames/DynamicHeaderScrollView";
import { Button } from "@/ui/elements/form/Button";
import { NoConnectionIcon } from "@/ui/elements/icons/NoConnectionIcon";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { H3, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const advice = "Make sure you’re not in airplane mode, turn on your wifi, and try connecting again.";

export const OfflineLanding = () => {
  // A window 800 high gives the column at least 620, in which a short content is centred; a longer
  // one can still grow past that.
  const { height } = useWindowDimensions();
  // May be undefined; that and an empty library both give the plain advice.
  const { library } = useAudiobooks();
  const { isConnecting } = useAppStatus();

  return (
    <DynamicHeaderScrollView pageTitle="" keyboardOpenNoScroll>
      <View style={[styles.column, { minHeight: height - 180 }]}>
        {isConnecting ? (
          <Spinner size="large" />
        ) : (
          <PageSection isCentered top={0}>
            <NoConnectionIcon size={80} />
            <H3 center top={20} bottom={20}>
              Hm, there’s no internet connection.
            </H3>
            <P1 center bottom={20}>
              {library?.length ? `${advice} Fyi, audiobooks are available offline!` : advice}
            </P1>
            {Platform.OS !== "android" && (
              <Button isFullWidth onPress={restartApp}>
                Reload page
              </Button>
            )}
          </PageSection>
        )}
      </View>
    </DynamicHeaderScrollView>
  );
};

/**
 * A second name for the same component, so a change above reaches both.
 */
export { OfflineLanding as DisconnectedOfflineLanding };

const styles = StyleSheet.create({
  column: { justifyContent: "center", backgroundColor: ColorPalette.white },
});
