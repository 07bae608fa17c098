/*
 * Centres the logo and two texts on a plain page and hands RockingPictures the pictures to place
 * around them. Each entry of `icons` is split: `name` becomes the SVG's path, while `left` and
 * `top` pass through unchanged beside the computed size.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { RockingPictures } from "@/ui/components/shared/RockingPictures";
import { LogoVnq } from "@/ui/elements/shared/LogoVnq";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H1Hero, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * `name` goes into the path as it is spelled here, so Buzzy loads `Readicons/Buzzy.svg`; renaming
 * an entry needs a file of that name.
 */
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

/** The maintenance page between two months, with a ring of rocking Readicons around its text. */
export const SiteMaintenance = () => {
  // Scales with the window's height: 65 at 812, about 53 at 667. The offsets in `icons` don't
  // scale with it.
  const size = (65 * useWindowDimensions().height) / 812;
  return (
    <SafeAreaView style={styles.page}>
      <PageSection isCentered top={0} bottom={0} left={40} right={40}>
        <RockingPictures
          pictures={icons.map(({ name, ...place }) => ({ ...place, size, file: `Readicons/${name}.svg` }))}
        >
          <View style={styles.logo}>
            <LogoVnq />
          </View>
          <H1Hero center top={32} bottom={12}>
            It’s that time of the month.
          </H1Hero>
          <P1 center>
            New books are coming soon! Bear with us – we need just a few more hours to get things set up.
          </P1>
        </RockingPictures>
      </PageSection>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", overflow: "hidden", backgroundColor: ColorPalette.white },
  logo: { alignItems: "center" },
});
