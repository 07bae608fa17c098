/*
 * Draws a bordered card with a centred heading, a text and one or two buttons stacked below. It
 * holds no state: the caller supplies the wording and the actions, and decides when the card
 * appears or goes away.
 */
import { StyleSheet, View } from "react-native";
import { Button, ButtonStyle, ButtonType } from "@/ui/elements/form/Button";
import { H4, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ActionFocusedStatusCardProps = {
  hed: string;
  dek: string;
  primaryCTA: string;
  primaryAction: () => void;
  /**
   * The second button needs both this label and `secondaryAction`. If either is missing, or the
   * label is empty, only the primary button is drawn.
   */
  secondaryCTA?: string;
  secondaryAction?: () => void;
};

/** Tells a member about a problem or change of the membership, with a button for the next step. */
export const ActionFocusedStatusCard = ({
  hed,
  dek,
  primaryCTA,
  primaryAction,
  secondaryCTA,
  secondaryAction,
}: ActionFocusedStatusCardProps) => (
  <View style={styles.card}>
    <H4 center accessibilityRole="header">
      {hed}
    </H4>
    <P1 center top={8}>
      {dek}
    </P1>
    <View style={styles.buttons}>
      <Button onPress={primaryAction}>{primaryCTA}</Button>
      {secondaryCTA && secondaryAction ? (
        <Button style={ButtonStyle.Secondary} type={ButtonType.Transparent} onPress={secondaryAction}>
          {secondaryCTA}
        </Button>
      ) : null}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: 20,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 8,
    backgroundColor: ColorPalette.gray1,
  },
  buttons: { gap: 12, marginTop: 20 },
});
