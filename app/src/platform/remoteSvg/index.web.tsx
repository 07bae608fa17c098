import type { SyntheticEvent } from "react";
import { View } from "react-native";
import { area } from "./area";
import type { RemoteSvgProps } from "./types";

/** An image element never runs the scripts of the document it shows, as inline markup would. */
export const RemoteSvg = ({ uri, width, height, style }: RemoteSvgProps) => (
  <View style={[area(width, height), style]}>
    <img
      src={uri}
      alt=""
      draggable={false}
      onLoad={setVisibility("visible")}
      onError={setVisibility("hidden")}
      style={{ display: "block", width: "100%", height: "100%" }}
    />
  </View>
);

/** The browser would draw its own mark in place of a picture that cannot be read. */
const setVisibility = (visibility: "visible" | "hidden") => (event: SyntheticEvent<HTMLImageElement>) => {
  event.currentTarget.style.visibility = visibility;
};
