export const HolidayPopupCore = () => null;
