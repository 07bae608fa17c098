/*
 * Runs each of the `passwordRequirements` on the current text and gives the result to one
 * `RequirementLineItem`. An unmet rule stays neutral while the field has the focus and becomes an
 * error once it is left: "abcdef1" then gives error, success, error.
 */
import { StyleSheet, View } from "react-native";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { passwordRequirements } from "./passwordRequirements";
import { RequirementLineItem } from "./RequirementLineItem";

type PasswordRequirementProps = { password: string; isInFocus: boolean };

/** The checklist of a new password, kept up to date as it is typed. */
export const PasswordRequirement = ({ password, isInFocus }: PasswordRequirementProps) => (
  <View style={styles.box}>
    <P2Alt>Your password must contain at least:</P2Alt>
    {passwordRequirements.map(({ key, text, isMet }) => (
      <RequirementLineItem
        key={key}
        text={text}
        status={isMet(password) ? "success" : isInFocus ? "default" : "error"}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: ColorPalette.gray1 },
});
