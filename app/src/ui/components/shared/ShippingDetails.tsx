/*
 * Stacks up to four centred parts about a parcel: a heading, a shipping window, an address and a
 * tracking link. Each part depends on its own object in `shippingData`, so a caller leaves out the
 * object to leave out the part. Nothing is computed or fetched here, and a press on the link is
 * passed to the caller.
 */
import { StyleSheet, View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export interface ShippingData {
  /**
   * Spread as props into the heading component, so a field added here would reach it as well.
   */
  headerData?: { hed?: string; dek?: string };
  /**
   * A missing or empty `hed` gives way to the standard label.
   */
  shippingWindowData?: { hed?: string; dek?: string };
  shippingAddressData?: { dek: string };
  /**
   * This object alone decides whether the link is drawn; `openTrackPackage` is not consulted.
   */
  trackPackageData?: { cta: string };
}

type ShippingDetailsProps = { shippingData: ShippingData; openTrackPackage?: () => void };

/** A parcel's status, shipping window and address, with a link to track it. */
export const ShippingDetails = ({ shippingData, openTrackPackage }: ShippingDetailsProps) => {
  const { headerData, shippingWindowData, shippingAddressData, trackPackageData } = shippingData;
  return (
    <View style={look.column}>
      {headerData && <HeaderAndSubheader size="h2" {...headerData} />}
      {shippingWindowData && (
        <Labelled
          label={shippingWindowData.hed || "Estimated shipping window:"}
          text={shippingWindowData.dek}
        />
      )}
      {shippingAddressData && <Labelled label="Shipping to:" text={shippingAddressData.dek} />}
      {trackPackageData && (
        <Link type="center" mod="p1" onPress={openTrackPackage} custom={look.link}>
          {trackPackageData.cta}
        </Link>
      )}
    </View>
  );
};

/**
 * The label stands even without a text, so a window that has no `dek` shows as its label alone.
 */
const Labelled = ({ label, text }: { label: string; text?: string }) => (
  <View>
    <P1 center custom={look.label}>
      {label}
    </P1>
    {text ? <P1 center>{text}</P1> : null}
  </View>
);

const look = StyleSheet.create({
  column: { alignItems: "center", gap: 20, width: "100%" },
  label: { color: ColorPalette.gray5 },
  link: { paddingVertical: 11 },
});
