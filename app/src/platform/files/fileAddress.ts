/** The address of a file of the device by its whole path. A name may hold `#`, `?` or `%`. */
export const fileAddress = (wholePath: string) =>
  `file://${wholePath.split("/").map(encodeURIComponent).join("/")}`;
