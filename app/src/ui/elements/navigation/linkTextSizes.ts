import { styles } from "@/ui/theme/textStyles";

/** The text sizes of links, each naming a link text style. */
export const TextSizes = {
  P1: "p1",
  P1Alt: "p1Alt",
  P2: "p2",
  P2Alt: "p2Alt",
  P3: "p3",
  P4: "p4",
  P5: "p5",
} as const;

export type TextSize = (typeof TextSizes)[keyof typeof TextSizes];

export const linkTextStyles = {
  p1: styles.linkP1,
  p1Alt: styles.linkP1Alt,
  p2: styles.linkP2,
  p2Alt: styles.linkP2Alt,
  p3: styles.linkP3,
  p4: styles.linkP4,
  p5: styles.linkP5,
};
