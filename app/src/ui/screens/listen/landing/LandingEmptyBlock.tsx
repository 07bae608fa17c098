import { StyleSheet, View } from "react-native";
import {
  EmptyShelf,
  type LibraryEmptyBlockProps,
  maintenanceText,
} from "@/ui/components/audio-books/LibraryEmptyBlock";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** In place of an empty list on the Listen tab's first screen. Unlike the library's own block it doesn't explain Hearbits. */
export const LibraryEmptyBlock = ({ appMode, isOnline }: LibraryEmptyBlockProps) => (
  <PageSection isCentered top={8}>
    <View style={styles.rule} />
    {appMode === "site-maintenance" && (
      <>
        <P1 center>{maintenanceText}</P1>
        <View style={[styles.rule, { marginTop: 20 }]} />
      </>
    )}
    <EmptyShelf appMode={appMode} isOnline={isOnline} />
  </PageSection>
);

const styles = StyleSheet.create({
  rule: { alignSelf: "stretch", height: 1, marginBottom: 20, backgroundColor: ColorPalette.gray2 },
});
