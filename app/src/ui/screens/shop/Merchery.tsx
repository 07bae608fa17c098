/*
 * Renders a fixed notice about the shop's remodel with one link that leads out of it. It reads no
 * data and keeps no state; the link's press, which opens the darire screen nested in DaRireStack,
 * is the only action.
 */
import { StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Link } from "@/ui/elements/navigation/Link";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/** The shop's first page lists nothing at present. Its things are reached by links and from the box. */
export const Merchery = () => {
  const { navigate } = useAppNavigation();
  return (
    <ScrollViewWithAnimatedPosition contentContainerStyle={styles.column}>
      <HeaderAndSubheader
        size="h1"
        hed="Makeover in progress."
        dek="The Merchery is in the midst of a remodel. Our members will be the first to know when we have an update."
      />
      <Link
        size={16}
        accessibilityLabel="Back To The Books link"
        onPress={() => navigate("DaRireStack", { screen: "darire" })}
      >
        Back to the books
      </Link>
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * Used as contentContainerStyle, so it lays out the scrolled content: alignItems and gap act on
 * the header and the link there, not on the frame of the scroll view.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 24, paddingHorizontal: 20, paddingTop: 32, paddingBottom: 40 },
});
