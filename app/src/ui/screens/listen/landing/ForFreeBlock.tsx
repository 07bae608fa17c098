/*
 * Shows the podcast section according to the connection and two features. Offline there is just a
 * message under the header. Online come the buttons, each behind its own feature, and the Tourlark
 * carousel.
 */
import { View } from "react-native";
import { findFeature, isFeatureStatusOn } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import type { FeatureName } from "@/types";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PillButtonsBlock } from "./PillButtonsBlock";
import { SimpleMessageBlock } from "./SimpleMessageBlock";
import { TRLKBlock } from "./TRLKBlock";

/** The podcasts, which cost nothing. */
export const ForFreeBlock = ({ isOnline }: { isOnline: boolean }) => {
  const features = useAppSelector(selectAppFeatures);
  const isOn = (name: FeatureName) => isFeatureStatusOn(findFeature(features, name));
  // Stands below the selector hook, so that the same hooks run online and offline.
  if (!isOnline) {
    return (
      <View>
        <CategorySectionHeader header="Podcasts" />
        <SimpleMessageBlock
          message="No internet connection. Go online to listen to podcasts."
          top={20}
          bottom={32}
        />
      </View>
    );
  }
  // Decides both the button and the carousel, so the two appear and vanish together.
  const showsTourlark = isOn("Listen TRLK");
  return (
    <ErrorBoundary>
      <CategorySectionHeader header="Podcasts" />
      <PillButtonsBlock
        showListenTRLKFeature={showsTourlark}
        showListenPodcastsFeature={isOn("Listen podcasts")}
      />
      {showsTourlark && <TRLKBlock />}
    </ErrorBoundary>
  );
};
