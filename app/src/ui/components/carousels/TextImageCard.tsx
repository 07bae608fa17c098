/*
 * Stacks a card's picture, if it has one, above its heading and text. An absent or empty `img`
 * leaves no space behind.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

export type CarouselCard = { hed: string; dek: ReactNode; img?: string };

export const TextImageCard = ({ card: { hed, dek, img } }: { card: CarouselCard }) => (
  <View style={look.card}>
    {img ? <CachedImage source={{ uri: img }} contentFit="contain" style={look.picture} /> : null}
    <HeaderAndSubheader size="h5" hed={hed} dek={dek} custom={look.texts} />
  </View>
);

/**
 * The picture's box stays 108 by 75 whatever the image's shape, since `contain` fits the whole
 * image inside it.
 */
const look = StyleSheet.create({
  card: { alignItems: "center", gap: 16, maxWidth: "100%" },
  picture: { width: 108, height: 75 },
  texts: { flexGrow: 0 },
});
