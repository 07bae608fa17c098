/*
 * Fills a `CardWrapper` with a wide picture, a headline, a text and a full-width button at the
 * bottom. It holds no state: the caller decides what a press does and when the button shows that
 * it is loading.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { CardWrapper } from "@/ui/containers/dynamicHome/CardWrapper";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";

type PromoCardProps = {
  imageUri: string;
  headline?: string;
  description?: string;
  cta?: string;
  onAction?: () => void;
  isLoading?: boolean;
  customStyle?: StyleProp<ViewStyle>;
};

export const PromoCard = ({
  imageUri,
  headline,
  description,
  cta,
  onAction,
  isLoading,
  customStyle,
}: PromoCardProps) => (
  <CardWrapper
    hed={headline}
    hedSize="H5"
    dek={description}
    custom={customStyle}
    bottom={
      <Button isFullWidth top={16} bottom={16} isLoading={isLoading} onPress={onAction}>
        {cta}
      </Button>
    }
  >
    <CachedImage source={{ uri: imageUri }} contentFit="cover" style={look.image} />
  </CardWrapper>
);

/**
 * The height follows from the width: a card 350 wide gets a picture 140 high. `cover` fills that
 * box and crops what doesn't fit.
 */
const look = StyleSheet.create({ image: { width: "100%", aspectRatio: 2.5 } });
