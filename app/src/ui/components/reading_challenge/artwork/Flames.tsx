import Svg, { Path } from "react-native-svg";
import { flames } from "./flameShapes";

/** Burst from behind a Shelf Slayer that has just been earned. */
export const Flames = ({ isHeader = false }: { isHeader?: boolean }) => (
  <Svg x={0} y={0} width={isHeader ? 100 : 60} height={isHeader ? 90 : 60} viewBox="0 0 60 60">
    {flames.map((flame) => (
      <Path key={flame.d} id="fire" {...flame} strokeLinecap="round" strokeLinejoin="round" />
    ))}
  </Svg>
);
