/*
 * Demonstrates two lines of the box: a product with a description, and the intro of the magazine.
 * Both components come from the area of the box screen through `fromArea`, which gets a function
 * that imports them. The product is loaded by the id typed into the control, while the magazine is
 * the fixed item below.
 */
import { useProductDetail } from "@/providers/recordLoaders";
import type { BoxItem } from "@/types";
import { choice, demo, flag, recordId, type Section, text } from "../demo";
import { fromArea } from "../fromArea";

/**
 * The import starts when the function is called, not when it is passed. Both functions name the
 * same module, which is evaluated once, and each picks one component from it.
 */
const ProductWithDescription = fromArea(
  async () => (await import("@/ui/screens/box/area")).ProductWithDescription,
);
const LitMagSubIntroForBoxPreview = fromArea(
  async () => (await import("@/ui/screens/box/area")).LitMagSubIntroForBoxPreview,
);

/**
 * A box item that is a magazine from a subscription: `isLitMag` and `isSubscriptionLitMag` are
 * true and the other flags are false. The price stands both on the item and on its product, and
 * nothing links the two, so change them together.
 */
const fauxLitMagBoxItem: BoxItem = {
  isSelection: false,
  product: {
    authors: ["First Author", "Second Author"],
    id: 3,
    img: "Litmag_Issue2_200x300",
    title: "Faux Lit Mag Product",
    productType: "litMag",
    isPreorder: false,
    isReorder: false,
    isWIGIG: false,
    price: 8.99,
    slowLane: "Off",
    backorderStatus: "Off",
    url: "faux-lit-mag-3",
  },
  isInsert: false,
  isFreeYrvn: false,
  creditApplied: false,
  isSubscriptionLitMag: true,
  isSwag: false,
  isLitMag: true,
  rcReward: null,
  isUpsell: false,
  price: 8.99,
};

/** Not in `WithRecord`: `ProductWithDescription` also shows how it looks while the record is loading. */
const LoadedProduct = ({ pdpId, description }: { pdpId: string; description: string }) => (
  <ProductWithDescription thumbnail={useProductDetail(pdpId).data} description={description} />
);

/**
 * `Live` is a component of its own because it calls the hook `useProductDetail`, which has to run
 * inside a component. A new id loads another product and leaves the description as typed.
 */
const ProductWithDescriptionGlyphery = demo({
  value: "bookWithDescription",
  label: "Product with Description",
  name: "ProductWithDescription",
  path: "Book Line Item/Product With Description",
  about: "A product with a description, on the preview of the box.",
  inset: 20,
  rows: [
    {
      pdpId: recordId(2151),
      description: text(
        "Description",
        "Descriptive text approximately 120 characters, lorem ipsum ultrices eros in cursus turpis massa lorem ipsum ultrices eros in cursus turpis massa",
        { floats: true, placeholder: "Enter text to see different description" },
      ),
    },
  ],
  Live: LoadedProduct,
});

/**
 * The component is used as `Live` directly, so `status` and `isRejoin` have to match its props.
 * `removeItemFromBox` answers true without removing anything, so the item stays.
 */
const LitMagSubIntroForBoxPreviewGlyphery = demo({
  value: "litMagSubIntroForBoxPreview",
  label: "LitMag Sub Intro For Box Preview",
  name: "LitMagSubIntorForBoxPreview",
  path: "book_line_items/LitMagSubIntorForBoxPreview",
  about: "The magazine in a box: a header, a text and a jacket.",
  inset: 20,
  rows: [
    { status: choice("Status", ["NonMember", "CC Fail", "Cancellation", "Member"], "NonMember") },
    { isRejoin: flag("isRejoin") },
  ],
  fixed: { litMagBoxItem: fauxLitMagBoxItem, removeItemFromBox: () => true },
  Live: LitMagSubIntroForBoxPreview,
});

export const bookLineItems: Section = {
  title: "Product Components",
  demos: [ProductWithDescriptionGlyphery, LitMagSubIntroForBoxPreviewGlyphery],
};
