import { useEffect, useRef, useState } from "react";
import { Animated, PanResponder } from "react-native";
import { useLatest } from "@/services/useLatest";
import { heardPart, secondsAt, startOfDrag } from "./scrubPosition";

/** How long the bar holds its position after a drag. Otherwise it would jump back until the player reports anew. */
const HOLD_MS = 1000;

interface Scrub {
  value: number;
  total: number;
  onScrubbingComplete: (seconds: number) => void;
  onRewind?: () => void;
}

/** Follows the finger along a track, and holds the place where it let go. */
export const useScrub = (scrub: Scrub) => {
  const latest = useLatest(scrub);
  const [place] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);
  const [seconds, setSeconds] = useState<number>();
  const latestWidth = useLatest(width);
  const hold = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(hold.current), []);

  const [responder] = useState(() => {
    let start = 0;
    let hasMoved = false;
    const show = (next: number) => {
      place.setValue(next);
      setSeconds(secondsAt(next, latestWidth.current, latest.current.total));
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        clearTimeout(hold.current);
        const { value, total } = latest.current;
        start = startOfDrag(heardPart(value, total), latestWidth.current);
        hasMoved = false;
        show(start);
      },
      onPanResponderMove: (_event, { dx }) => {
        hasMoved = true;
        show(start + dx);
      },
      onPanResponderRelease: (_event, { dx }) => {
        const { total, onScrubbingComplete, onRewind } = latest.current;
        if (dx < 0) onRewind?.();
        if (hasMoved) onScrubbingComplete(secondsAt(start + dx, latestWidth.current, total));
        hold.current = setTimeout(() => setSeconds(undefined), HOLD_MS);
      },
      onPanResponderTerminate: () => setSeconds(undefined),
    });
  });

  const reach = Math.max(width, 1);
  return {
    handlers: responder.panHandlers,
    /** The width of the track in points. */
    width,
    setWidth,
    /** The position under the finger; `undefined` while the bar follows the player. */
    seconds,
    /** The handle's offset, limited to the track. */
    place: place.interpolate({ inputRange: [0, reach], outputRange: [0, reach], extrapolate: "clamp" }),
  };
};
