/*
 * Opens a sheet once a first rating has been handed over through the store. The flag alone is not
 * enough: the challenge data and the account's policy must agree before the sheet shows. Both ways
 * out call `close`, which clears the flag, and the main button also goes to the bookshelf.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { settings } from "@/settings";
import { useHandOver } from "@/store/useHandOver";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H3, P1 } from "@/ui/elements/text";

/** Shows somebody who has no membership, and has rated a first book, where that book went. */
export const FirstReviewModal = () => {
  const policyType = useAccount()?.account?.policy?.type;
  const { rateStep, bookshelf } = useReadingChallenge2024();
  // The flag is set elsewhere and waits in the store, so the sheet need not be on the screen at
  // the moment of rating.
  const { isVisible: hasRated, close } = useHandOver(({ justRatedFistBook }) => justRatedFistBook);
  const { navigate } = useAppNavigation();
  // An open `rateStep` holds the sheet back until the rating flow has ended. A bookshelf that has
  // not loaded has no length and fails the comparison, as does one with a second book. The policy
  // must be exactly "User", so neither a "Lead" nor a "Member" sees it.
  const isVisible = hasRated && !rateStep && bookshelf?.length === 1 && policyType === "User";

  // The flag is cleared here too, so that the sheet does not stay over the bookshelf.
  const openBookshelf = () => {
    navigate("challenge");
    close();
  };

  return (
    <SlideModal visible={isVisible} closeAction={close} noHeader left={0} right={0}>
      <View style={styles.content}>
        <SVGImage
          uri={`${settings.staticAssetHost}svgs/book_series_green.svg`}
          width={86}
          height={86}
          style={styles.drawing}
        />
        <H3 center headingLevel={2} top={16}>
          Nicely shelved!
        </H3>
        <P1 center top={12}>
          You’ve just rated your first book and we’ve added it to your bookshelf.
        </P1>
        <Button isFullWidth top={30} onPress={openBookshelf}>
          See your bookshelf
        </Button>
        <Link type="standalone" size={16} top={20} custom={styles.link} onPress={close}>
          Continue browsing
        </Link>
      </View>
    </SlideModal>
  );
};

const styles = StyleSheet.create({
  content: { width: "100%", paddingHorizontal: 20 },
  drawing: { alignSelf: "center" },
  link: { alignSelf: "center" },
});
