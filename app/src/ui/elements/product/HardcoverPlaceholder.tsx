/*
 * Fills the place of a book jacket with a bordered grey box that holds a lock, an add icon or
 * nothing, depending on `iconType`. One type is handed to a placeholder of its own.
 */
import { StyleSheet, View } from "react-native";
import { AddIcon } from "@/ui/elements/icons/AddIcon";
import { LockIcon } from "@/ui/elements/icons/LockIcon";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { jacketStyleSheet, shadowStyleSheet } from "./bookJacketStyles";
import { type JacketSize, JacketSizes, ShadowStyles, shadowStepOf } from "./jacketSizes";
import { type IconType, IconTypes } from "./placeholderIconTypes";
import { YrvnPlaceholder } from "./YrvnPlaceholder";

type HardcoverPlaceholderProps = { size?: JacketSize; iconType?: IconType; noShadow?: boolean };

/**
 * Lists the exceptions, so a new icon type shows the add icon unless it is entered here. `Lock` is
 * among them because it draws its own icon.
 */
const withoutAddIcon: string[] = ["", IconTypes.Blank, IconTypes.BlankBrowse, IconTypes.Lock];

export const HardcoverPlaceholder = ({
  size = JacketSizes.Large,
  iconType = IconTypes.Browse,
  noShadow = false,
}: HardcoverPlaceholderProps) => {
  // Leaves before the shadow rule below, so `noShadow` is passed on.
  if (iconType === IconTypes.Yrvn) return <YrvnPlaceholder size={size} noShadow={noShadow} />;
  // `noShadow` wins over the type: `Browse` has a shadow without it and none with it, `Lock` has
  // none either way.
  const hasShadow = !noShadow && (iconType === IconTypes.Browse || iconType === IconTypes.BlankBrowse);
  return (
    <View
      style={[
        styles.box,
        jacketStyleSheet[size],
        shadowStyleSheet[hasShadow ? shadowStepOf(size) : ShadowStyles.None],
      ]}
    >
      {iconType === IconTypes.Lock && <LockIcon size={size} />}
      {!withoutAddIcon.includes(iconType) && <AddIcon size={size} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    borderRadius: 2,
    backgroundColor: ColorPalette.gray1,
  },
});
