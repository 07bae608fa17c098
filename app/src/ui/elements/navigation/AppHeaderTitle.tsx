/*
 * Chooses between the logo, a title and nothing for the middle of the header. A title is either
 * fully visible or tied to the shared scroll position, which changes its opacity without a new
 * render.
 */
import { Animated, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { useScrollPosition } from "@/providers/ScrollPositionProvider";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { H5 } from "@/ui/elements/text";

type AppHeaderTitleProps = {
  title?: string;
  darkMode?: boolean;
  showTitle?: boolean;
  showTitleOnScroll?: boolean;
  showLogo?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

export const AppHeaderTitle = ({
  title,
  darkMode = false,
  showTitle = true,
  showTitleOnScroll = false,
  showLogo = false,
  textStyle,
}: AppHeaderTitleProps) => {
  const { scrollPositionY } = useScrollPosition();
  // The logo wins over any title.
  if (showLogo) return <LogoVnq knockout={darkMode} />;
  // showTitle set to false still lets a title through when showTitleOnScroll is set.
  if (!title || !(showTitle || showTitleOnScroll)) return null;

  // Halfway, at 50 points, the title is half visible; past 100 it stays at 1.
  const opacity = showTitleOnScroll
    ? scrollPositionY.interpolate({ inputRange: [0, 100], outputRange: [0, 1], extrapolate: "clamp" })
    : 1;
  return (
    <Animated.View style={[styles.title, { opacity }]}>
      <H5
        center
        // A title that fades in on scrolling repeats the page's own heading.
        headingLevel={showTitleOnScroll ? undefined : 1}
        custom={textStyle}
        truncationOptions={{ numberOfLines: 1, ellipsizeMode: "tail" }}
      >
        {title}
      </H5>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ title: { maxWidth: "100%" } });
