import { type ComponentType, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import type { ReadingChallengeStats } from "@/types";
import { Pager } from "@/ui/components/shared/Pager";
import { PopupWithBackground } from "@/ui/elements/shared/modals/PopupWithBackground";
import { Indicator } from "@/ui/elements/shared/progress/Indicator";

interface Props {
  /** Draws one badge. */
  Slide: ComponentType<{ item: ReadingChallengeStats }>;
}

/** Between the card and the window, and between the card's edge and its slides. */
const margin = 20;
const edge = 13;

/** A card over everything, with a slide for each badge that was completed just now. */
export const BadgeCompletedCard = ({ Slide }: Props) => {
  const { justAchievedBadges, isBadgeCompletedModalVisible, clearJustAchievedBadges } =
    useReadingChallenge2024();
  const width = useWindowDimensions().width - 2 * margin;
  return (
    <PopupWithBackground
      visible={isBadgeCompletedModalVisible}
      closeAction={clearJustAchievedBadges}
      overAnyPage
      width={width}
      height={justAchievedBadges.length > 1 ? 474 : 440}
      accessibilityLabel="Completed badges"
    >
      <Slides badges={justAchievedBadges} width={width - 2 * edge} Slide={Slide} />
    </PopupWithBackground>
  );
};

/** Keeps its own state, so that each opening starts with the first badge. */
const Slides = ({ badges, width, Slide }: Props & { badges: ReadingChallengeStats[]; width: number }) => {
  const [current, setCurrent] = useState(0);
  const slides = badges.map((badge) => <Slide key={badge.designMetaData?.challengeName} item={badge} />);
  return (
    <>
      <View style={styles.slides}>
        <Pager pages={slides} width={width} height="100%" onPageSelected={setCurrent} />
      </View>
      {badges.length > 1 && <Indicator data={badges} currentIndex={current} />}
    </>
  );
};

const styles = StyleSheet.create({ slides: { flex: 1 } });
