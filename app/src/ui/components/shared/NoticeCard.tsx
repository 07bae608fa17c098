/*
 * Draws a card with a coloured band for a heading and, below it, an optional component, a text and
 * a button. It holds no state, so the caller controls the wording and whether the button is
 * loading or disabled.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/elements/form/Button";
import { Card } from "@/ui/elements/shared/Card";
import { Label2, P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type NoticeCardProps = {
  /**
   * Changes only the colours: an error gets a coloured border and band with white heading text.
   * The layout and the button stay the same.
   */
  type?: "default" | "error";
  bannerHeader?: string;
  lineItemComponent?: ReactNode;
  bodyCopy?: string;
  /**
   * The button is drawn even without a label or an `action`, so a caller should give both.
   */
  cta?: string;
  action?: () => void;
  isButtonDisabled?: boolean;
  isLoading?: boolean;
};

export const NoticeCard = ({
  type = "default",
  bannerHeader,
  lineItemComponent,
  bodyCopy,
  cta,
  action,
  isButtonDisabled,
  isLoading,
}: NoticeCardProps) => {
  // The `isError &&` expressions below give a style or `false`, and React Native skips `false` in
  // a list of styles.
  const isError = type === "error";
  return (
    <Card bottom={0} left={0} right={0} custom={isError && look.errorCard}>
      <View style={[look.band, isError && look.errorBand]}>
        <Label2 custom={isError && look.errorText} truncationOptions={{ numberOfLines: 2 }}>
          {bannerHeader}
        </Label2>
      </View>
      <View style={look.body}>
        {lineItemComponent}
        <P2Alt custom={look.copy}>{bodyCopy}</P2Alt>
        <Button custom={look.button} isDisabled={isButtonDisabled} isLoading={isLoading} onPress={action}>
          {cta}
        </Button>
      </View>
    </Card>
  );
};

const look = StyleSheet.create({
  errorCard: { borderColor: ColorPalette.error6 },
  band: { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: ColorPalette.gray1 },
  errorBand: { backgroundColor: ColorPalette.error6 },
  errorText: { color: ColorPalette.white },
  body: { gap: 12, padding: 16 },
  button: { alignSelf: "flex-start" },
  copy: { color: ColorPalette.gray5 },
});
