import { ColorPalette } from "@/ui/theme/ColorPalette";

type Badge = "blue" | "yellow" | "pink" | "green";

type Paint = "badge" | "mask" | "white" | "black" | "gradient";

interface Shape {
  /** Names in the drawing's `shapes`. Of two shapes, one inside the other, only the area between them is painted. */
  shape: string | string[];
  paint: Paint;
  opacity?: number;
  /** Draws only the outline: `true` in the rendering's line width, a number in that width. */
  line?: true | number;
  dashes?: string;
  isRound?: boolean;
  id?: string;
  /** Paints the area around the shape, up to the canvas's edges, instead of the shape. */
  isAround?: boolean;
  /** The badge's name, which `showCopy` can leave out. */
  isCopy?: boolean;
}

/** "fill" is the badge's colour, which rises with the progress. */
export type Layer = "fill" | Shape;

/** A canvas with its layers, from the bottom to the top. */
interface Rendering {
  width: number;
  height: number;
  layers: Layer[];
  /** The offset and scale of the shapes on this canvas. */
  move?: [x: number, y: number];
  scale?: number;
  /** The line width before `scale` is applied. */
  line?: number;
}

/** A badge of 2025. Its three renderings share the shapes, which have the coordinates of `progress`. */
export interface FilledDrawing {
  color: Badge;
  /** Start and end of the complete badge's gradient. */
  gradient: [x1: number, y1: number, x2: number, y2: number];
  shapes: Record<string, string>;
  progress: Rendering;
  complete: Rendering;
  small: Rendering;
}

const shades: Record<Badge, [outer: string, middle: string]> = {
  blue: ["#489CBD", "#93E2FF"],
  yellow: ["#D89600", "#FFD064"],
  pink: ["#DB5B94", "#FFBFDC"],
  green: ["#00893E", "#00D661"],
};

export const gradientStops = (color: Badge) => {
  const [outer, middle] = shades[color];
  const badge = ColorPalette[color];
  return [outer, badge, middle, badge, outer].map((stop, place) => ({ offset: place / 4, color: stop }));
};

/** The attributes of the SVG path that draws a layer's shapes. */
export const pathOf = (drawing: FilledDrawing, rendering: Rendering, layer: Shape) => {
  const { width, height, move: [x, y] = [0, 0], scale = 1 } = rendering;
  const names = [layer.shape].flat();
  // Reaches a little beyond the canvas. Where its edge lies between two pixels, the fill would show through.
  const [left, top, across, down] = [-x - 1, -y - 1, width + 2, height + 2].map((length) => length / scale);
  const canvas = `M${left} ${top}h${across}v${down}h-${across}z`;
  const d = names.map((name) => drawing.shapes[name]).join("");
  return {
    d: layer.isAround ? canvas + d : d,
    transform: x || y || scale !== 1 ? `translate(${x} ${y}) scale(${scale})` : undefined,
  };
};

export const lineOf = ({ line = 1.44 }: Rendering, layer: Shape) => (layer.line === true ? line : layer.line);
