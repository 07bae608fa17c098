import { ColorPalette } from "@/ui/theme/ColorPalette";

type Badge = "blue" | "yellow" | "pink" | "green";

type Paint = "badge" | "mask" | "white" | "black" | "gradient";

interface Shape {
  /** Names of the drawing's shapes. Two of them, one inside the other, give the band between them. */
  shape: string | string[];
  paint: Paint;
  opacity?: number;
  /** Draws the edge alone: in the rendering's width, or in this one. */
  line?: true | number;
  dashes?: string;
  isRound?: boolean;
  id?: string;
  /** Covers what lies around the shape, up to the canvas's edges, in place of the shape. */
  isAround?: boolean;
  /** Left out where a badge is shown without its name. */
  isCopy?: boolean;
}

/** "fill" is the badge's colour, which rises with the progress. */
export type Layer = "fill" | Shape;

/** A canvas with its layers, from the bottom to the top. */
interface Rendering {
  width: number;
  height: number;
  layers: Layer[];
  /** Where the shapes lie on this canvas, and how large they are. */
  move?: [x: number, y: number];
  scale?: number;
  /** The width of its lines, in the measure of the shapes. */
  line?: number;
}

/** A badge of 2025, with each of its shapes given once, in the measure of the badge in progress. */
export interface FilledDrawing {
  color: Badge;
  /** From where to where the complete badge shades. */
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

/** Where a layer's shapes go, as the attributes of one path. */
export const pathOf = (drawing: FilledDrawing, rendering: Rendering, layer: Shape) => {
  const { width, height, move: [x, y] = [0, 0], scale = 1 } = rendering;
  const names = [layer.shape].flat();
  // A little beyond the canvas: between two of the screen's points the fill would shine through along its edge.
  const [left, top, across, down] = [-x - 1, -y - 1, width + 2, height + 2].map((length) => length / scale);
  const canvas = `M${left} ${top}h${across}v${down}h-${across}z`;
  const d = names.map((name) => drawing.shapes[name]).join("");
  return {
    d: layer.isAround ? canvas + d : d,
    transform: x || y || scale !== 1 ? `translate(${x} ${y}) scale(${scale})` : undefined,
  };
};

export const lineOf = ({ line = 1.44 }: Rendering, layer: Shape) => (layer.line === true ? line : layer.line);
