/*
 * Reads the magazine's current offer and shows its `hed` as the label and its `dek` as the
 * message.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { litMagApi } from "@/api/litMagApi";
import { useClubRead } from "@/services/useClubRead";
import { LimitedEditionMessage } from "@/ui/components/product/LimitedEditionMessage";

/** What the club offers with the magazine at present, if anything. */
export const LitMagPdpOfferBanner = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => {
  const offer = useClubRead("magazineOffer", litMagApi.getLitMagPdpOfferBannerData, {
    failure: "Error fetching LitMagPdpOfferBannerData: ",
  }).answer;
  // One of the two texts is enough. Without an answer, or with both texts empty, nothing is drawn,
  // and the margin in `customStyle` disappears with it.
  if (!offer?.hed && !offer?.dek) return null;
  return (
    <LimitedEditionMessage label={offer.hed} custom={customStyle}>
      {offer.dek}
    </LimitedEditionMessage>
  );
};
