/*
 * Lays out a title bar, an optional picture and a column with the header and the caller's content.
 * It holds no state, and the picture's address is used as given, so the caller has to put the host
 * in front.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CardTitleBar } from "@/ui/components/dynamicHome/CardTitleBar";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { H5 } from "@/ui/elements/text";
import { dhCardWrapperStyles } from "./dhCardWrapperStyles";

type OpenTextPromptProps = {
  title: string;
  header?: ReactNode;
  /** A full address. */
  imageUrl?: string;
  children?: ReactNode;
};

/** The frame of a question that members answer in their own words. */
export const OpenTextPrompt = ({ title, header, imageUrl, children }: OpenTextPromptProps) => (
  <View style={dhCardWrapperStyles.outerWrapper}>
    <CardTitleBar>{title}</CardTitleBar>
    {imageUrl ? <CachedImage source={{ uri: imageUrl }} contentFit="cover" style={look.picture} /> : null}
    <View style={look.content}>
      {header ? <H5 headingLevel={2}>{header}</H5> : null}
      {children}
    </View>
  </View>
);

/**
 * The picture's height follows from its width, so its square is reserved before it loads and the
 * content below doesn't jump.
 */
const look = StyleSheet.create({
  picture: { width: "100%", aspectRatio: 1 },
  content: { margin: 16, gap: 16 },
});
