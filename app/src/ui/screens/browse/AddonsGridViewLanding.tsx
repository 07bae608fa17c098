/*
 * Draws the landing of the catalogue as one long list. A parent category is loaded under the
 * current format filter, and its children are the urls of the sections, each of which
 * `AddonsStyleLoader` loads and draws for itself. Cards stand above the sections, and the browse
 * area follows below once both cards and sections are settled. The list reports whether it is at
 * its top, and that goes back into the hook that provides the cards.
 */
import { useContext, useState } from "react";
import { View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useCategory } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { checkIsLitMagLaunchMonth } from "@/services/account/accountRules";
import { showAppFeature } from "@/services/features/showAppFeature";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";
import { BrowseSections } from "@/ui/components/browse/BrowseBlocks";
import { CarouselSkeleton } from "@/ui/components/product/CarouselView";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { ImageTextOverlay } from "@/ui/components/product/ImageTextOverlay";
import { ListWithAnimatedPosition } from "@/ui/containers/frames/ListWithAnimatedPosition";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AddonsNav, AudiobookMemberNavSearch } from "./AddonsNav";
import { AddonsStyleLoader } from "./AddonsStyleLoader";
import { AllBooksCarousel } from "./magazine/AllBooksCarousel";
import { useTimelyCards } from "./magazine/useTimelyCards";

/**
 * Serves as the key into the features by name, so it must match the feature's name to the letter.
 */
const magazineFeature = "Lit mag subscription - upsell entry point post shipment + all books card";
/** The index of the section that the magazine's offer follows. */
const offerPlace = 3;
/** This category isn't drawn, but counts in `offerPlace`. */
const unseen = "monthly-selections";

/** The subscription is offered to members who have shipped or skipped, in months without a new issue. */
const useIsMagazineOffered = () => {
  const account = useAccount()?.account;
  const { showHardcoverMerch } = useContext(MerchExp118Context);
  const cycleId = useAppSelector(selectCurrentCycle)?.id;
  const feature = useAppFeatures().featuresbyFeatureName[magazineFeature];
  // The first check also proves that `account` exists, which the later lines rely on when they
  // read it without `?.`. All hooks are called above, so a check that ends the chain early doesn't
  // change their order.
  return (
    account?.policy?.type === "Member" &&
    account.litMagPolicy?.type !== "Member" &&
    Boolean(account.cycleActions?.hasCycleResponse) &&
    showAppFeature(feature, account.countryCode) &&
    showHardcoverMerch &&
    !checkIsLitMagLaunchMonth(cycleId).isLitMagLaunchMonth
  );
};

const MagazineOffer = () => {
  // The target is nested: first the navigator, then the screen to open in it.
  const { navigate } = useAppNavigation();
  return (
    <View style={{ marginTop: 32 }}>
      <ImageTextOverlay
        imgPath="Lit_Mag/lit_mag_books_bg.png"
        headerSize="h3"
        hed="QUILLET now as an annual subscription"
        dek="Get 6 issues a year, packed with 7 strange stories, for up to 20% off."
        cta="Learn more"
        action={() => navigate("AppStack", { screen: "litMagUpsell" })}
      />
    </View>
  );
};

const BrowseArea = () => {
  const { showHardcoverMerch, showAudioMerch } = useContext(MerchExp118Context);
  // Used only when hardcovers are not shown, since they take precedence in the header. If neither
  // format is singled out, the header speaks of all add-ons.
  const audioTitle = showAudioMerch ? "Browse audiobooks" : "Browse and search all add-ons";
  return (
    <View style={{ marginTop: 32 }}>
      <CategorySectionHeader
        header={showHardcoverMerch ? "Browse hardcovers" : audioTitle}
        noBorder
        customStyles={{
          borderTopWidth: 1,
          borderTopColor: ColorPalette.gray2,
          paddingTop: 24,
          marginBottom: 16,
        }}
      />
      <BrowseSections />
    </View>
  );
};

/** The whole catalogue, one category after the other, and the ways to browse it. */
export const AddonsGridViewLanding = () => {
  const isMember = useAccount()?.account?.policy?.type === "Member";
  const { categoryFilter, showExp118, exp118Category } = useContext(MerchExp118Context);
  // Falls back to "all-books" if the experiment is off, and also if it is on but names no
  // category.
  const parent = (showExp118 && exp118Category) || "all-books";
  const category = useCategory(parent, categoryFilter);
  // Starts as true because a new list stands at its top. The scroll handler accepts negative
  // offsets too, which iOS reports while the list bounces.
  const [isAtTop, setIsAtTop] = useState(true);
  // The cards depend on three things here: whether hardcovers are open, whether the sections have
  // loaded, and whether the list is at its top.
  const { cards, isWaiting } = useTimelyCards(categoryFilter === "hardcovers", !category.pending, isAtTop);
  // `BrowseArea` stands below the cards and the sections, which would push it down if it were drawn earlier.
  const isReady = !isWaiting && !category.pending;
  // Until everything is ready the list stays empty and the skeleton fills the footer. If the
  // category could not be read, the list is empty as well, but the browse area still appears.
  const children = (isReady && category.data?.children) || [];
  // Children are turned into strings because the urls serve as keys and are compared with names.
  // Members don't get "audio-exclusives"; it is removed before the list counts its entries, so for
  // them it takes no place before the offer.
  const sections = children.map(String).filter((url) => !(isMember && url === "audio-exclusives"));
  const isMagazineOffered = useIsMagazineOffered();

  return (
    <ErrorBoundary>
      <AddonsNav />
      <ListWithAnimatedPosition
        // Remounts the list for another format, so that it begins at its top.
        key={categoryFilter}
        data={sections}
        keyExtractor={(url) => url}
        renderItem={({ item, index }) =>
          item === unseen ? null : (
            <View style={{ paddingTop: 32 }}>
              <AddonsStyleLoader category={item} />
              {index === offerPlace && isMagazineOffered && <MagazineOffer />}
            </View>
          )
        }
        header={
          <>
            <AudiobookMemberNavSearch />
            <AllBooksCarousel cards={cards} />
          </>
        }
        footer={isReady ? <BrowseArea /> : <CarouselSkeleton />}
        initialNumToRender={3}
        maxToRenderPerBatch={2}
        windowSize={5}
        customOnScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
        showDividerOnScroll
      />
    </ErrorBoundary>
  );
};
