/*
 * Waits for the variant of experiment 158, then shows the carousel of free audiobooks if both the
 * variant and the account's coupons allow it.
 */
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { H3, P1 } from "@/ui/elements/text";
import { AudiobookListeningWrapper } from "./AudiobookListeningWrapper";

/** Previews of the books that a member with an unused coupon may choose from. */
export const FreeAudiobooksPreviewExp = () => (
  <VariantLoader experimentId={158}>
    <Variant>{({ variant }) => <FreeAudiobooksPreview exp158={variant} />}</Variant>
  </VariantLoader>
);

/**
 * A component of its own because the variant arrives in a render callback, where hooks such as
 * useAccount don't belong.
 */
const FreeAudiobooksPreview = ({ exp158 }: { exp158: number }) => {
  const { getActiveCouponByType } = useAccount();
  // Variant 0 hides the block even with a coupon, and any other variant hides it without one.
  // AudiobookListeningWrapper isn't rendered then, so its hooks don't run either.
  if (exp158 === 0 || !getActiveCouponByType("Free Audiobook")) return null;
  return (
    <AudiobookListeningWrapper
      categoryUrl="free-audiobooks"
      customStyle={{ paddingBottom: 32 }}
      header={
        <View style={styles.header}>
          <H3 headingLevel={2} bottom={8} custom={styles.title}>
            Enjoy a free audiobook
          </H3>
          <P1>Listen to a preview of these free audiobook selections, then redeem the one you love.</P1>
        </View>
      }
    />
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20 },
  title: { fontFamily: "FoldGrotesquePro-Medium" },
});
