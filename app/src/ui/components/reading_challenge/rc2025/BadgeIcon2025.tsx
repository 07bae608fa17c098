import { StyleSheet, View } from "react-native";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { useArtwork } from "../artwork/useArtwork";
import { badgeSizes, completeBadgeSizes, smallBadgeSizes } from "./badgeTables";
import { useFillLevel } from "./useFillLevel";

interface Props {
  currentProgress?: number | string;
  totalNeededForCompletion?: number;
  isComplete?: boolean;
  challengeName?: string;
  showCopy?: boolean;
  isForRateModal?: boolean;
  maskColor?: string;
}

/** A badge that fills with colour from below as the member progresses. */
export const BadgeIcon2025 = ({
  currentProgress,
  totalNeededForCompletion,
  isComplete = false,
  challengeName = "",
  showCopy = true,
  isForRateModal = false,
  maskColor = ColorPalette.white,
}: Props) => {
  const { level, isPlaced, onLayout } = useFillLevel(
    Number(currentProgress) || 0,
    totalNeededForCompletion || 0,
  );
  const name = challengeName.toLowerCase();
  const Artwork = useArtwork("rc2025")?.get(name);
  const progressSizes = isComplete ? completeBadgeSizes : badgeSizes;
  const size = (isForRateModal ? smallBadgeSizes : progressSizes)[name];
  return (
    <View style={[styles.frame, size, !isPlaced && styles.waiting]} onLayout={onLayout}>
      {Artwork && (
        <Artwork
          isComplete={isComplete}
          showCopy={showCopy}
          interpolatedY={level}
          isForRateModal={isForRateModal}
          maskColor={maskColor}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // A badge must not shrink: its fill is at the right height only at the natural size.
  frame: { flexGrow: 0, flexShrink: 0, alignItems: "center" },
  // Hides the badge until its height is measured. Before that the fill would cover it whole.
  waiting: { opacity: 0 },
});
