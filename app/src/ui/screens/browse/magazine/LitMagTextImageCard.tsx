/*
 * Shows a card with a small picture beside its caption, header and copy, framed by `CardFrame`.
 * Both sides share one layout: the picture comes first in the markup, and a reversed row moves it
 * to the right.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H4Alt, Label3, P1 } from "@/ui/elements/text";
import { inkOn } from "@/ui/theme/inkOn";
import { CardFrame, type CardProps } from "./CardFrame";
import { CardPicture } from "./CardPicture";
import { groundOf } from "./groundOf";
import { textOf } from "./textOf";

/**
 * `isImageOnTheRight` is taken out here, so the rest can be spread into `CardFrame` unchanged.
 */
export const LitMagTextImageCard = ({
  isImageOnTheRight = true,
  ...props
}: CardProps & { isImageOnTheRight?: boolean }) => {
  const { webCaption, header, copy, imagePath } = props.card;
  // Derived from the same ground that `CardFrame` paints, so the text stays readable on it.
  const text = { color: inkOn(groundOf(props.card)) };
  // Only names the side in the string given to `openPage`.
  const side = isImageOnTheRight ? "Right" : "Left";
  return (
    <CardFrame {...props} kind="textImage">
      <View style={[styles.row, isImageOnTheRight && styles.reversed]}>
        <CardPicture
          label={textOf(header) || "Quillet"}
          onPress={() => props.actions.openPage(`litMagCarouselTextImageCard-Image${side}-${imagePath}`)}
        >
          <CachedImage
            source={{ uri: `${settings.staticAssetHost}covers/list/${imagePath}.png` }}
            contentFit="contain"
            style={styles.picture}
          />
        </CardPicture>
        <View style={styles.texts}>
          {webCaption ? <Label3 custom={text}>{webCaption}</Label3> : null}
          {header ? (
            <H4Alt headingLevel={2} custom={text}>
              {header}
            </H4Alt>
          ) : null}
          <P1 top={8} custom={text}>
            {copy}
          </P1>
        </View>
      </View>
    </CardFrame>
  );
};

/**
 * The picture keeps its 120 by 180 and the texts take what is left: in a row of 320 that is 320 -
 * 120 - 20 = 180.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 20 },
  reversed: { flexDirection: "row-reverse" },
  picture: { width: 120, height: 180 },
  texts: { flex: 1 },
});
