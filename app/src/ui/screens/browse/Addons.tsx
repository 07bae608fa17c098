/*
 * Shows the page of add-ons in one of two forms, chosen by the Addons feature for the account: a
 * grid, or a list of categories under a header with navigation and a featured carousel. Without an
 * account id a login form takes the place of the whole page. In the second form the header speaks
 * of all books to prospects and of add-ons to everyone else. The promo banner follows either form,
 * but only the category list is given the store's flags about it.
 */
import { useContext } from "react";
import { View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useCategory } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { isFeatureOnForAccount } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { LoginForm } from "@/ui/components/entry/LoginForm";
import { CarouselSkeleton, CarouselView } from "@/ui/components/product/CarouselView";
import { MultiCategoryView } from "@/ui/components/product/MultiCategoryView";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { AddonsGridViewLanding } from "./AddonsGridViewLanding";
import { AddonsNav } from "./AddonsNav";
import { Covid19Block } from "./Covid19Block";

const CurrentFeatures = () => {
  // The filter comes from the context and goes into the category request, so the carousel follows
  // the filter that the provider holds.
  const { categoryFilter } = useContext(MerchExp118Context);
  const { pending, data } = useCategory("current-features", categoryFilter);
  if (pending) return <CarouselSkeleton />;
  // Once loading has ended, missing data or a category without a name leaves the carousel out, and
  // the rest of the header stays.
  return data?.name ? <CarouselView category={data} isSelections /> : null;
};

const CarouselLandingHeader = () => {
  // A missing account or policy gives false and so the wording for add-ons.
  const isUser = useAccount()?.account?.policy?.type === "User";
  return (
    <View style={{ paddingBottom: 32 }}>
      <Covid19Block bottom={20} />
      <PageHeader>{isUser ? "All books" : "Featured add-ons"}</PageHeader>
      {isUser && <PageDek>Choose from our past and present favorites.</PageDek>}
      <View style={{ marginBottom: 24 }}>
        <AddonsNav />
      </View>
      <CurrentFeatures />
    </View>
  );
};

/** Everything that a member can add to a box. */
export const Addons = () => {
  const account = useAccount()?.account;
  const feature = useAppFeatures().featuresbyFeatureName.Addons;
  const showPromoBanner = useAppSelector(({ ui }) => ui.showPromoBanner);
  const hasPromoBanner = useAppSelector(({ ui }) => ui.hasPromoBanner);
  // Stands after all the hooks: React needs the same hooks on each render, and an earlier return
  // would change their number once the account has an id.
  if (!account?.id) return <LoginForm />;
  return (
    <ErrorBoundary>
      <View style={{ flex: 1 }}>
        {isFeatureOnForAccount(feature, account) ? (
          <AddonsGridViewLanding />
        ) : (
          <MultiCategoryView
            categoryUrl="all-books"
            showPromoBanner={showPromoBanner}
            hasPromoBanner={hasPromoBanner}
            amountToShow={2}
            ListHeaderComponent={() => <CarouselLandingHeader />}
          />
        )}
      </View>
      <PromoBanner />
    </ErrorBoundary>
  );
};
