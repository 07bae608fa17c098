/*
 * Shows the book chosen for the box with a link to change it, or a placeholder that leads to the
 * books while nothing is chosen. Whether `selection` is present decides between the two. Both lead
 * to the darire screen with hardcovers, but changing first asks the caller to take the current
 * book out of the box. The block holds no state of its own: the pick, the removal under way and
 * the handler that opens the product page come from the caller.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { BoxProduct } from "@/types";
import { isSecondTap } from "@/ui/components/box/isSecondTap";
import { Link } from "@/ui/elements/navigation/Link";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { HardcoverPlaceholder } from "@/ui/elements/product/HardcoverPlaceholder";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";

type RdvnBlockProps = {
  selection?: BoxProduct;
  currentMonth: string;
  removeItemFromBox: (productId: number) => boolean;
  /**
   * Compared with the id of the pick, so the removal of another product leaves the Change link in
   * place.
   */
  removingItem: number;
  showPdp: (product: BoxProduct) => void;
};

/** The month's book. */
export const RdvnBlock = ({ selection, ...props }: RdvnBlockProps) => (
  <View style={styles.block}>
    <BoxBlockHeader title="Your RDVN" />
    <View style={styles.pick}>
      {selection ? <Pick {...props} selection={selection} /> : <EmptyPick month={props.currentMonth} />}
    </View>
  </View>
);

const Pick = ({
  selection,
  removeItemFromBox,
  removingItem,
  showPdp,
}: Omit<RdvnBlockProps, "currentMonth"> & { selection: BoxProduct }) => {
  const { navigate } = useAppNavigation();
  const change = () => {
    // The removal runs first and its result decides on the navigation: on false the member stays
    // on this screen.
    if (removeItemFromBox(selection.id)) navigate("darire", { merchType: "hardcovers" });
  };
  return (
    <>
      <TouchableOpacity
        activeOpacity={0.98}
        accessibilityRole="button"
        accessibilityLabel="Selected RDVN"
        onPress={() => showPdp(selection)}
      >
        <BookJacket img={selection.img} size="small" hasShadow />
      </TouchableOpacity>
      {removingItem === selection.id ? (
        <Spinner size="mini" />
      ) : (
        <Link size={14} accessibilityLabel="change-rdvn-link" onPress={change}>
          Change
        </Link>
      )}
    </>
  );
};

const EmptyPick = ({ month }: { month: string }) => {
  const { navigate } = useAppNavigation();
  const showBooks = () => {
    // The placeholder and the link share this handler and therefore one key, and nothing opens
    // when `isSecondTap` returns true.
    if (!isSecondTap("see books")) navigate("darire", { merchType: "hardcovers", showTitleOnScroll: true });
  };
  const linkText = `See the ${month} books`;
  return (
    <>
      <TouchableOpacity
        activeOpacity={0.98}
        accessibilityRole="button"
        accessibilityLabel="Pick a book"
        onPress={showBooks}
      >
        <HardcoverPlaceholder size="small" iconType="browse" />
      </TouchableOpacity>
      <Link size={14} onPress={showBooks} logClickData={{ eventName: "Clicked - see books from RDVN block" }}>
        {linkText}
      </Link>
    </>
  );
};

const styles = StyleSheet.create({
  block: { gap: 16 },
  pick: { alignItems: "center", gap: 12 },
});
