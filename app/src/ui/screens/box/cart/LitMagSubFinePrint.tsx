import { useState } from "react";
import { litMagApi } from "@/api/litMagApi";
import { logger } from "@/services/logger";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The terms of the magazine's introductory subscription. */
export const LitMagSubFinePrint = () => {
  const [finePrint, setFinePrint] = useState("");

  useAsyncEffect(async () => {
    try {
      const text = await litMagApi.getLitMagSubFinePrint({ isIntroOffer: true });
      return () => setFinePrint(text);
    } catch (error) {
      logger.error("Error fetching fineprint:", error);
    }
  }, []);

  return finePrint ? <P3 custom={{ color: ColorPalette.gray5 }}>{finePrint}</P3> : null;
};
