// Each face is imported by its own path: the family's index would bundle all of its weights.
import { DMSerifDisplay_400Regular } from "@expo-google-fonts/dm-serif-display/400Regular";
import { SchibstedGrotesk_400Regular } from "@expo-google-fonts/schibsted-grotesk/400Regular";
import { SchibstedGrotesk_400Regular_Italic } from "@expo-google-fonts/schibsted-grotesk/400Regular_Italic";
import { SchibstedGrotesk_500Medium } from "@expo-google-fonts/schibsted-grotesk/500Medium";
import { SchibstedGrotesk_500Medium_Italic } from "@expo-google-fonts/schibsted-grotesk/500Medium_Italic";
import { SchibstedGrotesk_700Bold } from "@expo-google-fonts/schibsted-grotesk/700Bold";
import { SchibstedGrotesk_700Bold_Italic } from "@expo-google-fonts/schibsted-grotesk/700Bold_Italic";
import { ZillaSlab_400Regular } from "@expo-google-fonts/zilla-slab/400Regular";
import { ZillaSlab_400Regular_Italic } from "@expo-google-fonts/zilla-slab/400Regular_Italic";
import { ZillaSlab_500Medium } from "@expo-google-fonts/zilla-slab/500Medium";
import { ZillaSlab_500Medium_Italic } from "@expo-google-fonts/zilla-slab/500Medium_Italic";
import { loadAsync } from "expo-font";
import type { FontName } from "./types";

export type { FontName } from "./types";

/** Open-licence faces. The club's own licensed files can take their place one for one. */
const faces: Record<FontName, number> = {
  "FoldGrotesquePro-Bold": SchibstedGrotesk_700Bold,
  "FoldGrotesquePro-BoldItalic": SchibstedGrotesk_700Bold_Italic,
  "FoldGrotesquePro-Italic": SchibstedGrotesk_400Regular_Italic,
  "FoldGrotesquePro-Medium": SchibstedGrotesk_500Medium,
  "FoldGrotesquePro-MediumItalic": SchibstedGrotesk_500Medium_Italic,
  "FoldGrotesquePro-Regular": SchibstedGrotesk_400Regular,
  "LardentPro-ClassicRegular": DMSerifDisplay_400Regular,
  "LardentPro-SlabMedium": ZillaSlab_500Medium,
  "LardentPro-SlabMediumItalic": ZillaSlab_500Medium_Italic,
  "LardentPro-SlabRegular": ZillaSlab_400Regular,
  "LardentPro-SlabRegularItalic": ZillaSlab_400Regular_Italic,
};

/** Registers the eleven faces; fails when one can't be read. */
export const loadFonts = (): Promise<void> => loadAsync(faces);
