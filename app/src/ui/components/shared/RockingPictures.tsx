/*
 * Lays pictures around its children and swings them all together. The block reports its size
 * through `onLayout`, and each picture's percentages are turned into points from it, so the
 * pictures follow when the text changes height. One animated value drives every picture, and under
 * reduced motion they stand upright and still.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { settings } from "@/settings";
import { SVGImage } from "@/ui/elements/shared/SVGImage";

/** `left` and `top` are percentages of the surrounded block's width and height. */
interface Picture {
  /** The path on the club's picture host. */
  file: string;
  left: number;
  top: number;
  size: number;
}

/** Pictures that rock behind and around a block of text. */
export const RockingPictures = ({ pictures, children }: { pictures: Picture[]; children: ReactNode }) => {
  // Zero until the first layout; meanwhile `place` gives `false` and the pictures stay at the top
  // left corner.
  const [block, setBlock] = useState({ width: 0, height: 0 });
  // The initializer runs once, so renders don't replace the value that the loop is driving.
  const [swing] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();

  // The cleanup also stops the loop when reduced motion is turned on while the pictures are shown.
  useEffect(() => {
    if (isStill) return;
    const to = (toValue: number) =>
      Animated.timing(swing, {
        toValue,
        duration: 1000,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: nativeDriver,
      });
    const rocking = Animated.loop(Animated.sequence([to(1), to(0)]));
    rocking.start();
    return () => rocking.stop();
  }, [isStill, swing]);

  // Halfway, at 0.5, a picture is upright: 0 degrees.
  const rotate = swing.interpolate({ inputRange: [0, 1], outputRange: ["-25deg", "25deg"] });
  // A `top` above 0 is moved down by the picture's own size. In a block of 300 by 200, a picture
  // of size 40 with `left` 10 and `top` 50 lands at 30 and 100 + 40 = 140; with `top` -10 it lands
  // at -20.
  const place = ({ left, top, size }: Picture) =>
    block.width > 0 && {
      left: (left * block.width) / 100,
      top: (top * block.height) / 100 + (top > 0 ? size : 0),
    };

  return (
    <View onLayout={({ nativeEvent }) => setBlock(nativeEvent.layout)}>
      <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
        {pictures.map((picture, index) => (
          <SVGImage
            key={index}
            uri={settings.staticAssetHost + picture.file}
            width={String(picture.size)}
            height={String(picture.size)}
            isAnimated
            animation={isStill ? undefined : { rotate }}
            style={[styles.picture, place(picture)]}
          />
        ))}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ picture: { position: "absolute", left: 0, top: 0 } });
