import { View } from "react-native";
import { SvgCssUri } from "react-native-svg/css";
import { area } from "./area";
import type { RemoteSvgProps } from "./types";

const leaveEmpty = () => {};

/** Fetches an SVG document and draws it; where that fails its place stays empty. */
export const RemoteSvg = ({ uri, width, height, style }: RemoteSvgProps) => (
  <View style={[area(width, height), style]}>
    {/* Without the key, a document that has failed would leave the next one empty, and a late one would replace it. */}
    <SvgCssUri key={uri} uri={uri} width="100%" height="100%" onError={leaveEmpty} />
  </View>
);
