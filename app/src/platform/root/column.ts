import { Dimensions } from "react-native";

type Sizes = Parameters<Parameters<typeof Dimensions.addEventListener>[1]>[0];

const narrow = ({ window, screen }: Sizes) => {
  const { offsetWidth } = document.documentElement;
  window.width = Math.min(window.width, offsetWidth);
  screen.width = Math.min(screen.width, offsetWidth);
};

/**
 * In a wide window the app stands in a column (public/index.html), and whoever asks for the window's width is told
 * the column's. The toolkit hands the same records to everybody, and the first listener is the first to see them.
 */
export const keepToColumn = () => {
  narrow({ window: Dimensions.get("window"), screen: Dimensions.get("screen") });
  Dimensions.addEventListener("change", narrow);
};
