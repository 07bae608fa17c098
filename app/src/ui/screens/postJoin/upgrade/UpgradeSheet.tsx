/*
 * Slides up over the offer and plays two parts in turn. Until `upgraded` is set it asks for
 * confirmation, with a button that pays; afterwards the same button leads on. It keeps no state of
 * its own: the parent opens it, runs the payment and passes the outcome back in.
 */
import { StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H3, P1 } from "@/ui/elements/text";

type UpgradeSheetProps = {
  isOpen: boolean;
  close: () => void;
  /**
   * Switches picture, title, text and button together, and takes the cancel link away.
   */
  upgraded: boolean;
  /**
   * Puts the button into its loading state while the sheet stays open.
   */
  isPaying: boolean;
  /** Without dollar signs. */
  price: string;
  perCredit: string | null;
  /**
   * Empty when there is nothing to report. The page beneath shows the same text, but the sheet
   * covers it.
   */
  error: string;
  /**
   * Called by the button before the purchase, and again by the same button after a failed one.
   */
  confirm: () => void;
  /**
   * Takes the place of `confirm` once the purchase is done, so that a further press cannot pay
   * again.
   */
  next: () => void;
};

/** Asks new members once more before they pay, then tells them that they have. */
export const UpgradeSheet = ({
  isOpen,
  close,
  upgraded,
  isPaying,
  price,
  perCredit,
  error,
  confirm,
  next,
}: UpgradeSheetProps) => {
  const picture = upgraded ? "sparkles_yellow" : "book_series_green";
  return (
    <SlideModal visible={isOpen} closeAction={close} noHeader>
      <View style={look.content}>
        <SVGImage uri={`${settings.staticAssetHost}svgs/${picture}.svg`} width="80" height="80" />
        <H3 center headingLevel={2} top={16} bottom={12}>
          {upgraded ? "Success!" : "Upgrade your membership?"}
        </H3>
        <P1 center bottom={24}>
          {upgraded
            ? "Woo hoo! Your membership has been upgraded and your next 12 books are covered."
            : `By continuing, you’ll be charged $${price} for twelve books ($${perCredit}/book).`}
        </P1>
        {error ? <FormError top={0}>{error}</FormError> : null}
        <Button isFullWidth isLoading={isPaying} onPress={upgraded ? next : confirm}>
          {upgraded ? "Next" : "Confirm"}
        </Button>
        {!upgraded && (
          <Link type="center" size={16} top={20} onPress={close}>
            Cancel
          </Link>
        )}
      </View>
    </SlideModal>
  );
};

const look = StyleSheet.create({ content: { width: "100%", alignItems: "center" } });
