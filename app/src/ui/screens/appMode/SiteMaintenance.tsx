import { useEffect, useRef, useState } from "react";
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { nativeDriver } from "@/platform/nativeDriver";
import { useReducedMotion } from "@/platform/reducedMotion";
import { settings } from "@/settings";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H1Hero, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Per cent of the text block's width and height. */
const icons = [
  { name: "Magical", left: -8, top: -32 },
  { name: "Supernatural", left: 46, top: -45 },
  { name: "Now_a_Movie", left: 100, top: -40 },
  { name: "Buzzy", left: 100, top: -9 },
  { name: "Happy", left: -27, top: 70 },
  { name: "Rural", left: 15, top: 102 },
  { name: "Action_packed", left: 70, top: 95 },
  { name: "Millenial", left: 104, top: 70 },
];

/** The page between two months, with a ring of rocking Readicons around its text. */
export const SiteMaintenance = () => {
  const { height } = useWindowDimensions();
  const iconSize = (65 * height) / 812;
  const [block, setBlock] = useState({ width: 0, height: 0 });
  const swing = useRef(new Animated.Value(0)).current;
  const isStill = useReducedMotion();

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

  const rotate = swing.interpolate({ inputRange: [0, 1], outputRange: ["-25deg", "25deg"] });
  const place = ({ left, top }: { left: number; top: number }) =>
    block.width > 0 && {
      left: (left * block.width) / 100,
      top: (top * block.height) / 100 + (top > 0 ? iconSize : 0),
    };

  return (
    <SafeAreaView style={styles.page}>
      <PageSection isCentered top={0} bottom={0} left={40} right={40}>
        <View onLayout={({ nativeEvent }) => setBlock(nativeEvent.layout)}>
          <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
            {icons.map((icon) => (
              <SVGImage
                key={icon.name}
                uri={`${settings.staticAssetHost}Readicons/${icon.name}.svg`}
                width={String(iconSize)}
                height={String(iconSize)}
                isAnimated
                animation={isStill ? undefined : { rotate }}
                style={[styles.icon, place(icon)]}
              />
            ))}
          </View>
          <View style={styles.logo}>
            <LogoVnq />
          </View>
          <H1Hero center top={32} bottom={12}>
            It’s that time of the month.
          </H1Hero>
          <P1 center>
            New books are coming soon! Bear with us – we need just a few more hours to get things set up.
          </P1>
        </View>
      </PageSection>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", overflow: "hidden", backgroundColor: ColorPalette.white },
  icon: { position: "absolute", left: 0, top: 0 },
  logo: { alignItems: "center" },
});
