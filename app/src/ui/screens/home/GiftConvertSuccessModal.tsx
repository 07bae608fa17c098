/*
 * Shows a page once the handed-over `giftConvert` is "completed", with a delay of 1000 passed to
 * the hook. `showG2MOffer` from the same hand-over picks the picture, the heading and the text
 * together: the price of the first month with the offer, the remaining credits without it.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { settings } from "@/settings";
import { useHandOver } from "@/store/useHandOver";
import { Button } from "@/ui/elements/form/Button";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { SuccessContent } from "./SuccessContent";

/**
 * One credit reads "your last gift credit" and three read "your last 3 gift credits". An unknown
 * number leaves a leading space, which `trimStart` removes: "your last gift credits".
 */
const planDek = (credits: number | undefined) => {
  const left = credits === 1 ? "gift credit" : `${credits ?? ""} gift credits`.trimStart();
  return `Once you use your last ${left}, your plan will begin with an additional credit, on us.`;
};
/**
 * Gives "$9.99" for Canada and "$5" elsewhere. The caller counts a member as Canadian by the
 * account's country or by `canadaMode`.
 */
const offerDek = (isCanadian: boolean) =>
  `Once you use your last gift credit, your plan will begin and your first month will be just $${isCanadian ? 9.99 : 5}.`;

/** Follows a gift member's choice of a plan; only its button closes it. */
export const GiftConvertSuccessModal = () => {
  const { account } = useAccount();
  const { canadaMode } = useRegion();
  const { isVisible, word, close } = useHandOver(({ giftConvert }) => giftConvert === "completed", {
    delay: 1000,
  });
  const hasOffer = word.showG2MOffer;
  const image = hasOffer ? "gift/G2M/g2mDiscoball_Illo.svg" : "svgs/Icon_LOL.svg";
  return (
    <PageModal visible={isVisible} noHeader>
      <View style={styles.page}>
        <SuccessContent
          image={<SVGImage uri={settings.staticAssetHost + image} width="86" height="86" />}
          hed={hasOffer ? "Prepare for fun!" : "This is gonna be fun!"}
          dek={hasOffer ? offerDek(account?.countryCode === "CA" || canadaMode) : planDek(account?.credits)}
        >
          <Button isFullWidth onPress={close}>
            See the books
          </Button>
        </SuccessContent>
      </View>
    </PageModal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center" },
});
