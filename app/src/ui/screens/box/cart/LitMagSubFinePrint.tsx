/*
 * Fetches the terms of the introductory offer through the shared club read and prints them in
 * small gray type, drawing nothing while there is no text.
 */
import { litMagApi } from "@/api/litMagApi";
import { useClubRead } from "@/services/useClubRead";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The terms of the magazine's introductory subscription. */
export const LitMagSubFinePrint = () => {
  const finePrint = useClubRead(
    "magazineTerms",
    () => litMagApi.getLitMagSubFinePrint({ isIntroOffer: true }),
    { failure: "Error fetching fineprint:" },
  ).answer;
  return finePrint ? <P3 custom={{ color: ColorPalette.gray5 }}>{finePrint}</P3> : null;
};
