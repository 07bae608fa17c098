import { Dimensions } from "react-native";

type Sizes = Parameters<Parameters<typeof Dimensions.addEventListener>[1]>[0];

const narrow = ({ window, screen }: Sizes) => {
  const { offsetWidth } = document.documentElement;
  window.width = Math.min(window.width, offsetWidth);
  screen.width = Math.min(screen.width, offsetWidth);
};

/**
 * In a wide window the app stands in a column (public/index.html), and `Dimensions` has to report the column's width.
 * It passes the same objects to all listeners, so that the first one can change them for the others.
 */
export const keepToColumn = () => {
  narrow({ window: Dimensions.get("window"), screen: Dimensions.get("screen") });
  Dimensions.addEventListener("change", narrow);
};
