/*
 * Chooses one message to stand above the cart. A future cart wins over the next box, and the
 * pre-order message comes last, only for a member without a cycle response. The error is drawn in
 * the future cart alone; the other two branches ignore it.
 */
import type { RichText } from "@/types";
import { Error as FormError } from "@/ui/elements/form/Error";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { BoxMessage } from "@/ui/screens/box/BoxMessage";

type BoxCartListHeaderProps = {
  isFutureCart: boolean;
  /** The cart shows the next month's box. */
  isNextBox: boolean;
  nextLabel?: string;
  hasCycleResponse?: boolean;
  preorderMessage?: RichText | null;
  /** The server's message if it has rejected the add that opened the box. */
  error?: unknown;
};

/** Tells when the box can ship. */
export const BoxCartListHeader = ({
  isFutureCart,
  isNextBox,
  nextLabel = "",
  hasCycleResponse,
  preorderMessage,
  error,
}: BoxCartListHeaderProps) => {
  if (isFutureCart) {
    // The error is of unknown type, so just a non-empty string is rendered; an object or "" shows
    // nothing.
    return (
      <PageSection top={20} bottom={0}>
        <HeaderAndSubheader
          size="h3"
          hed="Stay tuned."
          dek={`Your ${nextLabel} box can ship as soon as you've picked a RDVN on the first.`}
        />
        {typeof error === "string" && error ? (
          <FormError top={20} bottom={0}>
            {error}
          </FormError>
        ) : null}
      </PageSection>
    );
  }
  if (isNextBox) {
    return (
      <BoxMessage
        modalType="general"
        modalMessage={`You’ll be able to ship your ${nextLabel} box once you’ve picked a RDVN on the first.`}
      />
    );
  }
  // An undefined hasCycleResponse counts as no answer, so the message is also rendered before the
  // account is there.
  return hasCycleResponse ? null : <BoxMessage modalType="pre-order" modalMessage={preorderMessage} />;
};
