/*
 * Shows an error notice for a magazine renewal whose payment failed, with the issue's number and
 * cover where the store can supply them. The cycle gives the number and the magazine's product id
 * gives the cover, so either can be absent without hiding the notice. Its button leads to the
 * rejoin flow's card screen.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useLitMagDetailLoader } from "@/providers/catalogueLoaders";
import { getLitMagIssueNumberFromCycleId } from "@/services/catalogue/litMagRules";
import { useAppSelector } from "@/store";
import { NoticeCard } from "@/ui/components/shared/NoticeCard";
import { PlanSubtotal } from "@/ui/components/shared/PlanSubtotal";
import { BookJacket } from "@/ui/elements/product/BookJacket";
import { jacketStyleSheet } from "@/ui/elements/product/bookJacketStyles";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Tells a magazine subscriber that the card was refused. */
export const LitMagFailureCard = () => {
  const { navigate } = useAppNavigation();
  const loadLitMag = useLitMagDetailLoader();
  // The fallback object keeps the destructuring from throwing when the store slice is empty. The
  // heading then reads plain "QUILLET", without an issue number.
  const { currentCycle, litMagPdpId } = useAppSelector((state) => state.store) ?? {};
  // Nothing is loaded without a product id. While the details are pending, or if they list no
  // products, the cover is undefined and the jacket is drawn without an image.
  const cover = litMagPdpId ? loadLitMag(litMagPdpId).data?.products?.[0]?.img : undefined;
  return (
    <NoticeCard
      type="error"
      bannerHeader="Your issue could not ship!"
      lineItemComponent={
        <PlanSubtotal
          hed={
            currentCycle ? `QUILLET: Issue ${getLitMagIssueNumberFromCycleId(currentCycle.id)}` : "QUILLET"
          }
          imgComponent={
            <View style={look.cover}>
              <BookJacket img={cover} size={JacketSizes.Mini} fileType="png" progressive />
            </View>
          }
        />
      }
      bodyCopy="Your QUILLET subscription failed to renew. Update your payment info to receive the newest issue in your box."
      cta="Update payment method"
      action={() => navigate("RejoinStack", { screen: "ccFailLitMagRejoin" })}
    />
  );
};

const look = StyleSheet.create({
  cover: { ...jacketStyleSheet.mini, backgroundColor: ColorPalette.gray1 },
});
