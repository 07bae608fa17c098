/*
 * Draws the celebration shown once a purchase has earned a free credit: a burst of confetti, the
 * purchase banner, a coin picture and two lines of text. It keeps no state of its own, and closing
 * is left to the parent through `closeAction`, which goes straight to the banner.
 */
import { useEffect } from "react";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H3, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { ABLPurchaseCompletedBanner } from "../purchase/ABLPurchaseCompletedBanner";

/** Celebrates a purchase that has earned a free credit. */
export const PurchaseCompletedFreeCreditModal = ({ closeAction }: { closeAction: () => void }) => {
  // The empty dependency list ties the event to mounting, so a new render doesn't log it again.
  // `void` leaves the result unawaited.
  useEffect(() => {
    void logEvent("sees_earnings_celebration");
  }, []);
  return (
    <>
      <ConfettiBlock name="standard" colors={[ColorPalette.colorEarnings5]} time={100} />
      <ABLPurchaseCompletedBanner closeAction={closeAction} />
      <SVGImage
        uri={`${settings.staticAssetHost}audiobooks/loyalty/coin2.svg`}
        width={95}
        height={95}
        style={{ marginTop: 24, marginBottom: 40 }}
      />
      <H3 center headingLevel={2}>
        You’ve earned a free credit!
      </H3>
      <P1 center top={12}>
        Use it on a hardcover or audiobook!
      </P1>
    </>
  );
};
