/*
 * Wraps a card's picture in a link that logs the press and then runs the caller's action.
 */
import type { ReactNode } from "react";
import { logEvent } from "@/services/analytics/analyticsService";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";

type CardPictureProps = { label: string; onPress: () => void; children: ReactNode };

/** The picture of a card leads to the magazine's page. */
export const CardPicture = ({ label, onPress, children }: CardPictureProps) => (
  <PressableLink
    accessibilityLabel={label}
    onPress={() => {
      // The event names no card; what tells cards apart is left to `onPress`.
      logEvent("Clicked_lit_mag_carousel_card");
      onPress();
    }}
  >
    {children}
  </PressableLink>
);
