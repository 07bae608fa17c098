import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { logger } from "@/services/logger";
import { useAsyncEffect } from "@/services/useAsyncEffect";
import type { LitMagPdpOfferBannerData } from "@/types";
import { LimitedEditionMessage } from "@/ui/components/product/LimitedEditionMessage";

/** What the club offers with the magazine at present, if anything. */
export const LitMagPdpOfferBanner = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => {
  const [offer, setOffer] = useState<LitMagPdpOfferBannerData | null>(null);
  useAsyncEffect(async () => {
    try {
      const answer = await litMagApi.getLitMagPdpOfferBannerData();
      return () => setOffer(answer);
    } catch (error) {
      logger.warn(`Error fetching LitMagPdpOfferBannerData: ${error}`);
      return undefined;
    }
  }, []);
  if (!offer?.hed && !offer?.dek) return null;
  return (
    <LimitedEditionMessage label={offer.hed} custom={customStyle}>
      {offer.dek}
    </LimitedEditionMessage>
  );
};
