/*
 * Draws a dismissible row with an optional icon, a fixed text and a close button. Two gates decide
 * whether it appears: a flag in the app's store, and a feature checked against the signed-in
 * account. The close button writes to the store instead of to local state, so a block mounted
 * later on another screen finds the notice closed too.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppDispatch, useAppSelector } from "@/store";
import { setShowSitewideBanner } from "@/store/actions";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * The four numbers become outer margins, each 0 unless given; without an `icon` the text starts
 * the row.
 */
type Covid19BlockProps = { icon?: string; top?: number; bottom?: number; left?: number; right?: number };

/** A notice of slower shipping. Once closed, it stays away until the app starts again. */
export const Covid19Block = ({ icon, top = 0, bottom = 0, left = 0, right = 0 }: Covid19BlockProps) => {
  const account = useAccount()?.account;
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ ui }) => ui.showSiteWideBanner);
  // Looked up by exact key, so the string must stay spelled as it is here.
  const feature = useAppFeatures().featuresbyFeatureName["Covid messag"];
  // Stands below all the hooks, since React needs the same hooks in the same order on each render.
  if (!isOpen || !isFeatureOnForAccount(feature, account)) return null;
  return (
    <View
      style={[styles.box, { marginTop: top, marginBottom: bottom, marginLeft: left, marginRight: right }]}
    >
      {icon ? <CachedImage source={{ uri: icon }} style={styles.icon} /> : null}
      <P1 center custom={styles.text}>
        Due to COVID-19 safety precautions, our warehouse team is operating slower than usual, and your order
        may take a few extra days to ship.
      </P1>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={16}
        onPress={() => dispatch(setShowSitewideBanner(false))}
      >
        <CloseX size={12} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    backgroundColor: ColorPalette.gray2,
  },
  icon: { width: 32, height: 32 },
  text: { flex: 1, fontSize: 16 },
});
