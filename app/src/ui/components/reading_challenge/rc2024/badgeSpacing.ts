/**
 * Works out the right margin of a badge from its place in the grid. `setGap` gives the last badge
 * of a row no margin, and the others a fixed gap or one derived from the spread.
 */
export type Spread = "flex-start" | "center" | "space-between" | "space-around" | "space-evenly";

interface Row {
  badgeWidth: number;
  numColumns: number;
  gridWidth: number;
  justifyContent: Spread;
}

interface Place extends Row {
  index: number;
  badgeCount: number;
  columnGap?: number;
}

/** `position` counts from 1. */
export const isLastInRow = (position: number, badgeCount: number, numColumns: number) =>
  position % numColumns === 0 || position === badgeCount;

export const getSpacing = ({ badgeWidth, numColumns, gridWidth, justifyContent }: Row) => {
  // A grid of 400 with four badges of 80 has 80 free: 26.7 per gap for "space-between", 20 for
  // "space-around" and 16 for "space-evenly".
  const free = gridWidth - badgeWidth * numColumns;
  if (justifyContent === "space-between") return free / (numColumns - 1);
  if (justifyContent === "space-around") return free / numColumns;
  if (justifyContent === "space-evenly") return free / (numColumns + 1);
  return 0;
};

// In a browser `flex: 0` alone would take the badge's width away.
const ownWidth = { flex: 0, flexGrow: 0, flexShrink: 0, flexBasis: "auto" } as const;

/**
 * With one column each badge is last in its row, so the division by zero for "space-between" is
 * never reached from here.
 */
export const setGap = ({ index, badgeCount, columnGap, ...row }: Place) => ({
  marginRight: isLastInRow(index + 1, badgeCount, row.numColumns) ? 0 : columnGap || getSpacing(row),
  ...(row.justifyContent === "center" ? ownWidth : { flex: 1 }),
});
