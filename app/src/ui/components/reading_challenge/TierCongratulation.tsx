/*
 * Opens a modal page with confetti, a picture and text when the challenge provider names a
 * completed tier. The provider decides which tier is shown, the `congratulate` callback supplies
 * the content for it, and closing reports back to the provider. `PrizeActions` fits the content's
 * `actions` slot and closes the page through the same provider, so it needs no callback from the
 * page.
 */
import { type ReactNode, useState } from "react";
import { useWindowDimensions } from "react-native";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { settings } from "@/settings";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ConfettiBlock } from "@/ui/elements/shared/confetti/ConfettiBlock";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H2, P1 } from "@/ui/elements/text";
import { useClaimPrize } from "./useClaimPrize";

export type Tier = 1 | 2;

interface Congratulation {
  /** Its file among the challenge's pictures. */
  picture: string;
  heading: string;
  text: string;
  /** What the member can do besides closing the page. */
  actions?: ReactNode;
}

interface Props {
  title: string;
  /** Keeps the page closed although a tier has been completed. */
  isHeldBack?: boolean;
  /**
   * Called on each render, even while the page is closed and no tier is complete, so it must
   * return content for either tier at any time.
   */
  congratulate: (tier: Tier) => Congratulation;
}

/** The page that opens over everything when a tier is complete. */
export const TierCongratulation = ({ title, isHeldBack, congratulate }: Props) => {
  // Holding the page back hides it without clearing this value, so the page opens once the hold
  // ends if the tier is still set.
  const { showCongratsModalTier, closeTierCompletedModal } = useReadingChallenge2024();
  // Sizes the picture to the full window at a fixed ratio: a width of 390 gives a height of 390 *
  // 458 / 687 = 260.
  const { width } = useWindowDimensions();
  // A value other than 1 or 2 becomes undefined, which keeps the page closed.
  const current = ([1, 2] as const).find((tier) => tier === showCongratsModalTier);
  // Keeps the last tier. Otherwise the text could change while the page slides out.
  const [tier, setTier] = useState(current);
  // Setting state while rendering makes React render again at once with the new tier. The
  // comparison ends the loop: going from 1 to 2 sets the state once, and the repeat finds them
  // equal. On closing, `current` is undefined and the state stays at 2.
  if (current && current !== tier) setTier(current);

  // The open tier comes first, then the last one shown while the page slides out, and 1 before any
  // tier has been completed.
  const { picture, heading, text, actions } = congratulate(current ?? tier ?? 1);
  const close = () => closeTierCompletedModal(showCongratsModalTier);
  return (
    <PageModal
      visible={Boolean(current) && !isHeldBack}
      overAnyPage
      title={title}
      closeAction={close}
      onRequestClose={close}
      accessibilityLabel={title}
      bottom={0}
      left={0}
      right={0}
    >
      <ConfettiBlock name="standard" time={100} />
      <ScrollViewWithAnimatedPosition>
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}Reading_Challenge/${picture}` }}
          style={{ width, height: (width * 458) / 687 }}
        />
        <PageSection top={32} bottom={80}>
          <H2 center bottom={16} headingLevel={2}>
            {heading}
          </H2>
          <P1 center>{text}</P1>
          {actions}
        </PageSection>
      </ScrollViewWithAnimatedPosition>
    </PageModal>
  );
};

/** The buttons that claim a tier's prize or decline it. */
export const PrizeActions = ({ year, tier }: { year: number; tier: Tier }) => {
  const { closeTierCompletedModal } = useReadingChallenge2024();
  const goToPrize = useClaimPrize(year);
  // Closes the page before going to the prize; otherwise it would still be open over other pages
  // when `goToPrize` runs.
  const claimPrize = () => {
    closeTierCompletedModal(tier);
    logEvent("Clicked_RC_Claim_Your_Prize", { tier, year });
    goToPrize(tier);
  };
  // Closes the tier with the same call as claiming does, but goes nowhere.
  const decline = () => {
    logEvent("Clicked_RC_Redeem_No_Thanks", { tier, year });
    closeTierCompletedModal(tier);
  };
  return (
    <>
      <Button isFullWidth top={32} bottom={20} onPress={claimPrize}>
        Claim your prize
      </Button>
      <Link type="center" size={16} onPress={decline}>
        No thanks
      </Link>
    </>
  );
};
