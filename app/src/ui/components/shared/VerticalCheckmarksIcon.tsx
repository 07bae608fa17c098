import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Checklist } from "@/ui/elements/listItems/Checklist";
import { VerticalTextIcon } from "./VerticalTextIcon";

type VerticalCheckmarksIconProps = {
  /** The path on the club's picture host, or the name of a cover. */
  imgPath?: string;
  imgSize?: "small" | "large";
  isBookJacket?: boolean;
  list?: string[];
  /** Stands in place of the picture. */
  overRideImage?: ReactNode;
};

/** A picture above a list of rules. */
export const VerticalCheckmarksIcon = ({ list, overRideImage, ...picture }: VerticalCheckmarksIconProps) => (
  <View style={look.column}>
    <VerticalTextIcon {...picture} icon={overRideImage} hed="" />
    <Checklist data={list} />
  </View>
);

const look = StyleSheet.create({ column: { alignItems: "center", gap: 16 } });
