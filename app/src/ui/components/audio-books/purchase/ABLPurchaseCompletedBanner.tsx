/*
 * Confirms a finished purchase in a grey strip, with a link to the "listen" tab unless `noLink` is
 * set. The strip doesn't hide itself: whoever shows it decides how long it stays.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Link } from "@/ui/elements/navigation/Link";
import { H6 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type ABLPurchaseCompletedBannerProps = { closeAction?: () => void; noLink?: boolean };

export const ABLPurchaseCompletedBanner = ({
  closeAction,
  noLink = false,
}: ABLPurchaseCompletedBannerProps) => {
  const { navigate } = useAppNavigation();
  // Calls `closeAction` before it navigates, so that a surrounding sheet can close first. Without
  // one it just navigates.
  const showLibrary = () => {
    closeAction?.();
    navigate("MainTabNavigator", { screen: "listen" });
  };
  return (
    <View style={styles.strip}>
      <H6 center>
        {"Your purchase is complete. "}
        {!noLink && (
          <Link size={14} onPress={showLibrary}>
            View in library.
          </Link>
        )}
      </H6>
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    alignSelf: "stretch",
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 4,
    backgroundColor: ColorPalette.gray1,
  },
});
