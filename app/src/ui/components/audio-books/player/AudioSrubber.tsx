/*
 * Draws a bar with its heard part coloured and a handle on it, with the times below on request.
 * `useScrub` runs the drag: as long as it returns `seconds`, the bar, the handle and the clocks
 * follow it, and otherwise they follow `value`. The bar reports its width on layout, which is
 * needed to turn a position into points. Changes from `scrubByKeys` go straight to
 * `onScrubbingComplete`.
 */
import { Animated, StyleSheet, View, type ViewStyle } from "react-native";
import { setTimeDisplay } from "@/services/audio/audioFormat";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { scrubByKeys } from "./scrubByKeys";
import { heardPart } from "./scrubPosition";
import { useScrub } from "./useScrub";

type AudioSrubberProps = {
  /** The position in seconds. */
  value?: number;
  /**
   * 0 stands for an unknown length and shows dashes instead of times.
   */
  totalDuration?: number;
  onScrubbingComplete: (seconds: number) => void;
  handleClickTrack?: (eventName: string) => void;
  scrubColor?: string;
  /** Draws a thinner bar with the times below it. */
  showTime?: boolean;
  /**
   * Printed beside the time left in the book; the clocks aren't scaled by it.
   */
  playingSpeed?: number;
  timeLeftInBook?: string;
  bottom?: number;
  isPodcast?: boolean;
};

/** The position in a track, which the member can drag. */
export const AudioSrubber = ({
  value = 0,
  totalDuration = 1,
  onScrubbingComplete,
  handleClickTrack,
  scrubColor = ColorPalette.primary5,
  showTime = false,
  playingSpeed,
  timeLeftInBook,
  bottom = 0,
  isPodcast = false,
}: AudioSrubberProps) => {
  const { handlers, width, setWidth, seconds, place } = useScrub({
    value,
    total: totalDuration,
    onScrubbingComplete,
    onRewind: () => handleClickTrack?.("scrubbed_audiobook_rewind"),
  });
  // Compared with `undefined`, because 0 is a valid position: a drag to the very start still
  // counts.
  const isDragged = seconds !== undefined;
  const part = heardPart(value, totalDuration);
  const height = showTime ? 4 : 8;
  const bar = { height, borderRadius: height / 2 };
  // A `value` past the end is cut to the length, so that the time left doesn't turn negative: 105
  // of 100 counts as 100.
  const shown = seconds ?? Math.min(value, totalDuration);
  const clock = (time: string) => (totalDuration ? time : "--:--");
  const bookText = timeLeftInBook ? `${timeLeftInBook} in book (${playingSpeed}x)` : "";

  // During a drag, `place` moves the handle and sets the width of the heard part; at rest both are
  // computed from `part`. With a `part` of 0.5 and a width of 200, the handle's box starts at 100
  // - 5 - 50 = 45.
  return (
    <View style={{ marginBottom: bottom }}>
      <View
        {...scrubByKeys({ value: shown, total: totalDuration, onChange: onScrubbingComplete })}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={[styles.row, { height }]}
      >
        <View style={[styles.track, bar]} />
        <Animated.View
          testID="heard"
          style={[
            styles.heard,
            bar,
            { backgroundColor: scrubColor, width: isDragged ? place : `${part * 100}%` },
          ]}
        />
        <Animated.View
          testID="handle"
          {...handlers}
          style={[
            styles.handle,
            showTime ? styles.tall : styles.low,
            isDragged ? { transform: [{ translateX: place }] } : { left: part * width - 5 - REACH },
          ]}
        />
      </View>
      {showTime && (
        <View style={styles.clocks}>
          <P3 custom={[styles.grey, styles.side]}>{clock(setTimeDisplay(seconds ?? value))}</P3>
          <P3 center custom={[styles.grey, styles.middle]}>
            {isPodcast ? "" : bookText}
          </P3>
          <P3 custom={[styles.grey, styles.side, styles.right]}>
            {clock(`-${setTimeDisplay(totalDuration - shown)}`)}
          </P3>
        </View>
      )}
    </View>
  );
};

/** How far beside the handle a touch still grabs it, in points. */
const REACH = 50;

/**
 * REACH is read while the module loads, so it has to be declared above this. The handle's box is 4
 * + 2 * 50 = 104 wide and has no colour, so it is a touch area and not a mark.
 */
const styles = StyleSheet.create({
  row: { justifyContent: "center" },
  track: { position: "absolute", left: 0, right: 0, backgroundColor: ColorPalette.gray2 },
  heard: { position: "absolute", left: 0 },
  // Without `touchAction` and `userSelect`, a drag in a browser would scroll the page or select text.
  handle: {
    position: "absolute",
    left: -REACH,
    width: 4 + 2 * REACH,
    touchAction: "none",
    userSelect: "none",
  } as ViewStyle,
  tall: { top: -20, bottom: -20 },
  // Ends sooner below the bar, where the buttons of the small player begin.
  low: { top: -16, bottom: -4 },
  clocks: { marginTop: 8, flexDirection: "row" },
  grey: { color: ColorPalette.gray5 },
  side: { width: "25%" },
  middle: { width: "50%" },
  right: { textAlign: "right" },
});
