/*
 * Takes the audiobook's id from the route, loads its record and chooses between the login form,
 * the page, an error and a loading view. An unusable id ends in the error before anything is
 * loaded. If the record is another kind of product, the route is corrected while the loading view
 * stays up. The experiment variants are looked up only when there is an audiobook to show to a
 * signed-in member.
 */
import { useRoute } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useProductDetail } from "@/providers/catalogueLoaders";
import { Variants } from "@/providers/VariantLoader";
import { pageIdOf } from "@/services/catalogue/pageId";
import type { PdpRouteParams } from "@/types";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { AudiobookJacketBlock } from "@/ui/components/product/details/AudiobookJacketBlock";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { FloatingPageHeader } from "../FloatingPageHeader";
import { useRightProductRoute } from "../useRightProductRoute";
import { AudiobookDetail } from "./AudiobookDetail";

/** An audiobook's page. */
export const AudiobookDetailExp = () => {
  const params = useRoute().params as PdpRouteParams | undefined;
  // An id that can't be used gives a falsy value, so `KnownPage` and its hooks never run without
  // one.
  const id = pageIdOf(params?.itemId);
  if (id) return <KnownPage id={id} params={params} />;
  return (
    <>
      <FloatingPageHeader params={params} />
      <Failure />
    </>
  );
};

const KnownPage = ({ id, params }: { id: string; params?: PdpRouteParams }) => {
  // Loads for visitors too, which lets the header show the record's title above the login form.
  const { data, error } = useProductDetail(id);
  const isSignedIn = Boolean(useAccount().account?.id);
  useRightProductRoute({ own: "audioPdp", pdp: data, params });

  // Signing in comes first here, so a visitor sees the login form even while the record is loading
  // or after it was refused.
  const content = () => {
    if (!isSignedIn) {
      return (
        <View style={styles.page}>
          <LoginForm top={45} />
        </View>
      );
    }
    // Checking the type keeps a printed book's record out of the audiobook layout. Since this
    // comes before the error, a record at hand is still shown if there is an error as well.
    if (data?.productType === "audiobook") {
      return (
        <Variants of={{ exp110: 110, exp158: 158, exp183: 183 }}>
          {(variants) => <AudiobookDetail pdp={data} params={params} {...variants} />}
        </Variants>
      );
    }
    if (error) return <Failure />;
    return (
      <View style={styles.page}>
        <AudiobookJacketBlock />
        <Spinner size="large" top={40} />
      </View>
    );
  };
  // The title from the route fills the header before the record arrives, and an empty one gives
  // way to the record's title. The header is outside the boundary, so an error while rendering the
  // content doesn't take it away.
  return (
    <>
      <FloatingPageHeader title={params?.pageTitle || data?.title} params={params} />
      <ErrorBoundary>{content()}</ErrorBoundary>
    </>
  );
};

const Failure = () => (
  <View style={[styles.page, styles.failure]}>
    <P1 center>ProductDetail Error</P1>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  failure: { justifyContent: "center", padding: 20 },
});
