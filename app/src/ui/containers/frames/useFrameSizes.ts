import { useWindowDimensions } from "react-native";

const TALL_WINDOW = 800;

/** The measures that the page headers and the content under them share. */
export const useFrameSizes = () => {
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  return {
    header: {
      paddingTop: isTall ? 45 : 25,
      height: isTall ? 95 : 75,
    },
    rowPaddingBottom: isTall ? 10 : 0,
    contentTop: isTall ? 90 : 80,
  };
};
