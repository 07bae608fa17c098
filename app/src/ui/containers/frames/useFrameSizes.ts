import { useWindowDimensions } from "react-native";
import { useAppSelector } from "@/store";

const TALL_WINDOW = 800;

/** The measures that the page headers and the content under them share. */
export const useFrameSizes = () => {
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const hasBanner = useAppSelector(({ ui }) => ui.showPromoBanner && ui.hasPromoBanner);
  return {
    header: {
      paddingTop: isTall ? 45 : 25,
      height: isTall ? 95 : 75,
    },
    rowPaddingBottom: isTall ? 10 : 0,
    contentTop: isTall ? 90 : 80,
    /** Room for the promotion banner that floats over the bottom of the screen. */
    contentBottom: hasBanner ? 90 : 0,
  };
};
