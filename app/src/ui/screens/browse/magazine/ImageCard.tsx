/*
 * Shows a card that is one wide picture, framed by `CardFrame` and linked through `CardPicture`.
 * The picture fills the width, and its height follows from the ratio.
 */
import { useState } from "react";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { CardFrame, type CardProps } from "./CardFrame";
import { CardPicture } from "./CardPicture";
import { textOf } from "./textOf";

export const ImageCard = (props: CardProps) => {
  const { imagePath = "", header } = props.card;
  // Used until the picture has loaded and its own ratio is known.
  const [aspectRatio, setAspectRatio] = useState(3 / 2);
  return (
    <CardFrame {...props} kind="image">
      <CardPicture
        label={textOf(header) || "Quillet"}
        onPress={() => props.actions.openPage(`litMagCarouselImageCard-${imagePath}`)}
      >
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}Lit_Mag/${imagePath}.png` }}
          contentFit="contain"
          onLoad={({ source }) => {
            // A size of 0 would give a useless ratio, so the starting one stays. A picture of 1000
            // by 800 gives 1.25, which makes it 288 tall at a width of 360.
            if (source.width > 0 && source.height > 0) setAspectRatio(source.width / source.height);
          }}
          style={{ width: "100%", aspectRatio }}
        />
      </CardPicture>
    </CardFrame>
  );
};
