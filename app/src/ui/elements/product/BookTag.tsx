/*
 * Shows a badge's pill and holds the open state of the modal that explains it. A tap on the pill
 * toggles that state and the modal's close action clears it.
 */
import { useState } from "react";
import type { Badge } from "@/types";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { P2Alt } from "@/ui/elements/text";
import { parseHtmlTree } from "@/ui/elements/text/richText";
import { styles as textStyles } from "@/ui/theme/textStyles";
import { BookTagPill } from "./BookTagPill";

export { BookTagTypes, bageStyles, styles } from "./BookTagPill";

type BookTagProps = { badge: Badge; showTooltip?: boolean };

/** A badge of a product; with `showTooltip` a tap opens its explanation. */
export const BookTag = ({ badge, showTooltip = false }: BookTagProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const { displayName, tooltip, name } = badge;

  // The pill gets a handler only if `showTooltip` is set and the badge has a tooltip; otherwise it
  // is no button. The modal depends on the tooltip alone, so it can be mounted and stay closed. A
  // tooltip that is a string is shown as it is, any other goes through `parseHtmlTree`.
  return (
    <ErrorBoundary>
      <BookTagPill badge={badge} onPress={showTooltip && tooltip ? () => setIsOpen(!isOpen) : undefined} />
      {tooltip ? (
        <SlideModal
          visible={isOpen}
          closeAction={() => setIsOpen(false)}
          title={displayName}
          forBadgeData={badge}
          name={name}
          left={20}
          right={20}
          closeByTouchOutside
        >
          <P2Alt>
            {typeof tooltip === "string"
              ? tooltip
              : parseHtmlTree(tooltip, "FoldGrotesquePro", textStyles.p2Alt)}
          </P2Alt>
        </SlideModal>
      ) : null}
    </ErrorBoundary>
  );
};
