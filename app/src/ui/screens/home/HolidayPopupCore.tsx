/** Stand-in: the holiday offer. */
export const HolidayPopupCore = () => null;
