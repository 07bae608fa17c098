/*
 * Supplies the pictures at the top of a product page, sized from the window width so that they
 * follow rotation and resizing. Single pictures have a fixed height ratio per kind, while the
 * slider takes a list of images.
 */
import { useWindowDimensions } from "react-native";
import { settings } from "@/settings";
import { FlatListSlider } from "@/ui/components/carousels/FlatListSlider";
import { PictureSlide } from "@/ui/components/carousels/PictureSlide";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

/** A picture from the club's static files, as wide as the page. */
const WidePicture = ({ file, ratio }: { file: string; ratio: number }) => {
  // Height follows from width: a window 360 wide with a ratio of 7 / 6 gives a picture 420 high.
  const { width } = useWindowDimensions();
  return (
    <CachedImage
      source={{ uri: `${settings.staticAssetHost}${file}.jpg` }}
      style={{ width, height: width * ratio }}
    />
  );
};

/**
 * A string, because itemId may arrive as a number or as text and is converted before the
 * comparison.
 */
const hatId = "2228";

export const RCRewardImage = ({ itemId }: { itemId: number | string }) => (
  <WidePicture
    file={`Reading_Challenge/${String(itemId) === hatId ? "hat_tall" : "hammer_tall"}`}
    ratio={679 / 624}
  />
);

export const FeaturedImage = ({ img }: { img: string }) => (
  <WidePicture file={`covers/list/${img}`} ratio={7 / 6} />
);

export const PictureSlider = ({ images }: { images: string[] }) => {
  const { width } = useWindowDimensions();
  return <FlatListSlider data={images} width={width * 0.98} screenWidth={width} component={PictureSlide} />;
};
