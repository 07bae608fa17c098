/**
 * Optional padding for each of a grid's four sides.
 */
export interface GridPadding {
  paddingTop?: number;
  paddingBottom?: number;
  paddingLeft?: number;
  paddingRight?: number;
}
