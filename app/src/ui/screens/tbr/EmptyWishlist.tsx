/*
 * Fills the place of the to-be-read list when it has no books, with a picture, a text and, for
 * some readers, a way to the add-ons.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { HeaderAndSubheader } from "@/ui/elements/text/HeaderAndSubheader";

/**
 * `showButton` alone is not enough: the link also needs a member, so a signed-in reader without a
 * membership gets only the picture and the text.
 */
export const EmptyWishlist = ({ showButton }: { showButton: boolean }) => {
  const { isMember } = useAccount();
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.block}>
      <SVGImage uri={`${settings.staticAssetHost}icons/empty_tbr.svg`} width="80px" height="80px" />
      <HeaderAndSubheader
        size="h2"
        hed="Aw, your TBR is empty."
        dek="Let's change that! We bet there's something out there you want to read."
        custom={styles.texts}
      />
      {showButton && isMember && (
        <Link onPress={() => navigate("AddonsStack", { screen: "addons" })}>See add-ons</Link>
      )}
    </View>
  );
};

/**
 * The block is centred at nine tenths of the width, and its `gap` sets the distances between the
 * parts, with or without the link.
 */
const styles = StyleSheet.create({
  block: { width: "90%", alignSelf: "center", alignItems: "center", gap: 24, paddingVertical: 80 },
  texts: { flexGrow: 0 },
});
