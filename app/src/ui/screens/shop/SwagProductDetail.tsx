/*
 * Shows one product page for three routes, which differ in pictures, price and the action offered.
 * SwagProductDetail turns the route into a mode, ProductPage loads the product and shows a spinner
 * or the error until it is there, and Product holds the choice of variant. That choice flows down
 * to the price, the attribute buttons and the action button, and comes back up from the selection
 * sheet.
 */
import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useRouteParams } from "@/navigation/useRouteParams";
import { useAccount } from "@/providers/AccountProvider";
import { useSwagProductDetail } from "@/providers/catalogueLoaders";
import { useRegion } from "@/providers/RegionProvider";
import { amountText, countryProductBffPrice, countryProductPrice } from "@/services/catalogue/prices";
import { useAppSelector } from "@/store";
import { selectHasTiers } from "@/store/slices/ui";
import type { SwagProduct, SwagVariant } from "@/types";
import { DetailPageBlurb } from "@/ui/components/product/details/DetailPageBlurb";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Link } from "@/ui/elements/navigation/Link";
import { useFloatingAppHeader } from "@/ui/elements/navigation/useFloatingAppHeader";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { BookHeaders, H4, P1, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { AllAttributes, AttributesSelect, attributeNames } from "./SwagAttributes";
import { SwagCTAButton } from "./SwagCTAButton";
import { FeaturedImage, PictureSlider, RCRewardImage } from "./SwagPictures";
import { SwagPrice } from "./SwagPrice";

type Mode = "shop" | "box" | "prize";
/**
 * Routes that are not listed fall back to "shop", so a new route for prizes or box items needs an
 * entry here.
 */
const modes: Record<string, Mode | undefined> = { swagRewardPdp: "prize", hatPdp: "box" };

/** A thing of the shop, one that lies in the box, or a prize of the reading challenge: the route says which. */
export const SwagProductDetail = () => {
  // The params are read with the type of the prize route, whose promoCode is optional here; itemId
  // falls back to an empty string.
  const { itemId = "", promoCode } = useRouteParams("swagRewardPdp");
  const mode = modes[useRoute().name] ?? "shop";
  // Another thing on the same page starts without the choice made for the one before.
  return <ProductPage key={`${itemId} ${promoCode}`} {...{ itemId, promoCode, mode }} />;
};

interface ProductPageProps {
  itemId: number | string;
  promoCode?: string;
  mode: Mode;
}

const ProductPage = ({ itemId, promoCode, mode }: ProductPageProps) => {
  // The header title stays undefined until the product arrives. Without a product, pending decides
  // between the spinner and the error.
  const { pending, error, data: product } = useSwagProductDetail(itemId);
  // Back leads to the tabs by default. The shop's own page is in one of them already, so it leads to the shop.
  useFloatingAppHeader({ title: product?.name, backPath: mode === "shop" ? "swagShop" : undefined });
  return (
    <ScrollViewWithAnimatedPosition contentContainerStyle={styles.page}>
      {!product && (
        <View style={styles.waiting}>
          {pending ? <Spinner size="large" /> : <FormError>{String(error)}</FormError>}
        </View>
      )}
      {product && <Product {...{ product, itemId, promoCode, mode }} />}
    </ScrollViewWithAnimatedPosition>
  );
};

/**
 * Mounted only once the product has loaded, so its state begins empty with the data at hand.
 */
const Product = ({ product, itemId, promoCode, mode }: ProductPageProps & { product: SwagProduct }) => {
  const { navigate } = useAppNavigation();
  const { name, description, abstract } = product;
  // A missing list becomes an empty one: no attributes, no price and no action button, but the
  // page still renders.
  const products = product.products ?? [];
  const [chosen, setChosen] = useState<SwagVariant>();
  // Kept apart from isPicking, so that closing the sheet leaves its title and rows unchanged while
  // it slides out. The empty string stands until the first press.
  const [attributeToSelect, setAttributeToSelect] = useState("");
  const [isPicking, setIsPicking] = useState(false);
  // A single variant is selected without any action. With several, this is undefined until a row
  // is pressed; the price then falls back to the first variant, while the action button stays
  // hidden.
  const selected = products.length === 1 ? products[0] : chosen;
  const names = attributeNames(products);
  // False for a single variant even if it has attributes, which hides the attribute buttons, the
  // notice about returns and the sheet.
  const hasAttributes = names.length > 0;
  // Sets the attribute together with the visibility, so the sheet opens with the right title.
  const pick = (attribute: string) => {
    setAttributeToSelect(attribute);
    setIsPicking(true);
  };
  return (
    <>
      <Pictures {...{ product, itemId, mode }} />
      <PageSection isCentered top={24} bottom={32}>
        <BookHeaders center headingLevel={1} bottom={mode === "prize" ? 16 : 0}>
          {name}
        </BookHeaders>
        {mode !== "prize" && <Price variant={selected ?? products[0]} />}
        {hasAttributes && <AllAttributes names={names} selected={selected} onPick={pick} />}
        <SwagCTAButton
          hasAttributes={hasAttributes}
          selectedProduct={selected}
          products={products}
          isPrize={mode === "prize"}
          promoCode={promoCode}
        />
        {hasAttributes && (
          <P3 center top={selected ? 0 : 20} custom={styles.notice}>
            Heads up! We're unable to accept returns or exchanges on Merchery items.
          </P3>
        )}
      </PageSection>
      <DetailPageBlurb hed="Description" body={description} maxLines={10} defaultExpanded={false} />
      {mode === "shop" && (
        <PageSection border="top" top={32} bottom={32}>
          <H4 headingLevel={2} bottom={16}>
            Product Detail
          </H4>
          <P1>{abstract}</P1>
          {names.includes("size") && (
            <Link size={16} top={16} onPress={() => navigate("sizeChart")}>
              Size chart
            </Link>
          )}
        </PageSection>
      )}
      {hasAttributes && (
        <AttributesSelect
          visible={isPicking}
          {...{ attributeToSelect, names, products }}
          setSelectedProduct={setChosen}
          closeAction={() => setIsPicking(false)}
        />
      )}
    </>
  );
};

/**
 * Prizes use a fixed picture chosen by item id, box items their featured image and shop items a
 * slider. The last two show nothing when the product has no such image.
 */
const Pictures = ({
  product: { featuredImg, images },
  itemId,
  mode,
}: Pick<ProductPageProps, "itemId" | "mode"> & { product: SwagProduct }) => {
  if (mode === "prize") return <RCRewardImage itemId={itemId} />;
  if (mode === "box") return featuredImg ? <FeaturedImage img={featuredImg} /> : null;
  return images?.length ? <PictureSlider images={images} /> : null;
};

/**
 * Works out both amounts for the member's country and leaves it to SwagPrice to decide which to
 * show. A missing BFF price does no harm: a variant with cadPrice 32 and cadBffPrice null shows
 * just $32 to a qualified Canadian member.
 */
const Price = ({ variant }: { variant?: SwagVariant }) => {
  const { account } = useAccount();
  const { countryHeader } = useRegion();
  const hasTiers = useAppSelector(selectHasTiers);
  if (!variant) return null;
  // The country of the account wins over that of the region. An empty code falls through as well,
  // because of || instead of ??.
  const country = account?.countryCode || countryHeader;
  // Undefined without an account or loyalty stats, which counts as not qualified. The same value
  // decides on the reduced price and the badge.
  const isQualified = account?.loyaltyStats?.qualified;
  return (
    <SwagPrice
      price={String(countryProductPrice(variant, country) ?? "")}
      promoPrice={amountText(countryProductBffPrice(variant, country))}
      hasPromoPrice={isQualified}
      isBff={isQualified}
      showLoyaltyTier={hasTiers}
      account={account}
    />
  );
};

const styles = StyleSheet.create({
  page: { paddingBottom: 48 },
  // Below the header, which floats over the page.
  waiting: { paddingTop: 120, paddingHorizontal: 20 },
  notice: { color: ColorPalette.gray5 },
});
