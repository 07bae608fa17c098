/*
 * Fills the place of an empty audiobook list with a text, a picture and, where possible, a way to
 * browse. `LibraryEmptyBlock` picks the text by app mode and passes both props on to `EmptyShelf`,
 * which decides about the button by itself.
 */
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { settings } from "@/settings";
import type { AppMode } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { Divider } from "@/ui/elements/shared/Divider";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1 } from "@/ui/elements/text";

/**
 * A missing `appMode` counts as normal operation, since the mode is compared with
 * "site-maintenance" alone. Being offline hides the button but doesn't change the text.
 */
export type LibraryEmptyBlockProps = { appMode?: AppMode; isOnline: boolean };

export const maintenanceText =
  'We’re busy putting up the new books (woohoo!), but when they\'re ready you can start filling your "shelves" with some great listens.';

/** The picture of an empty shelf, with a button to browse audiobooks unless offline or during maintenance. */
export const EmptyShelf = ({ appMode, isOnline }: LibraryEmptyBlockProps) => {
  const { navigate } = useAppNavigation();
  // The `fromEmptyState` param lets the target screen know that the member came from an empty
  // list.
  const browse = () => navigate("AddonsStack", { screen: "addons", params: { fromEmptyState: true } });
  return (
    <>
      <SVGImage uri={`${settings.staticAssetHost}audiobooks/emptystate.svg`} width={80} height={80} />
      <P1 center top={12} bottom={20}>
        Listen to your purchased audiobooks here!
      </P1>
      {isOnline && appMode !== "site-maintenance" && (
        <Button isFullWidth accessibilityLabel="Browse audiobooks" onPress={browse}>
          Browse audiobooks
        </Button>
      )}
    </>
  );
};

/**
 * The line breaks are fixed in the text, so a change of wording has to place them anew.
 */
const hearbits =
  "Collect Hearbits with each audiobook\npurchase. After every 5 Hearbits, you get a\nfree book credit!";

/** Shown in place of an empty list of audiobooks. `LandingEmptyBlock` is a shorter version. */
export const LibraryEmptyBlock = ({ appMode, isOnline }: LibraryEmptyBlockProps) => (
  <PageSection isCentered top={0}>
    <P1 center>{appMode === "site-maintenance" ? maintenanceText : hearbits}</P1>
    <View style={{ alignSelf: "stretch" }}>
      <Divider left={0} right={0} bottom={0} />
    </View>
    <EmptyShelf appMode={appMode} isOnline={isOnline} />
  </PageSection>
);
