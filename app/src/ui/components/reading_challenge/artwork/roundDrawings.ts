/** In one file, since the badges of all years share their emblems. */
export { drawings as pastYears } from "./pastYears/drawings";
export { drawings as rc2024 } from "./rc2024/drawings";
