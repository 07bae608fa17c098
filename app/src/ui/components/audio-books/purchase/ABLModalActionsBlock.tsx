/*
 * Renders a full-width action button whose text is also its accessibility label, with an optional
 * audio icon and loading state that the caller controls. The space of 16 points above it falls
 * away on the cards of the month's selections.
 */
import { Button } from "@/ui/elements/form/Button";
import { AudiobookIcon } from "@/ui/elements/icons/AudiobookIcon";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";

type ABLModalActionsBlockProps = {
  ctaText: string;
  ctaAction: () => void;
  isLoading?: boolean;
  /** On a card of the month's selections. */
  forDaRire?: boolean;
  showAudioIcon?: boolean;
};

export const ABLModalActionsBlock = ({
  ctaText,
  ctaAction,
  isLoading = false,
  forDaRire = false,
  showAudioIcon = false,
}: ABLModalActionsBlockProps) => (
  <ActionWrapper top={forDaRire ? 0 : 16}>
    <Button
      isFullWidth
      isLoading={isLoading}
      Icon={showAudioIcon ? AudiobookIcon : undefined}
      accessibilityLabel={ctaText}
      onPress={ctaAction}
    >
      {ctaText}
    </Button>
  </ActionWrapper>
);
