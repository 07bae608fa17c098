/*
 * Serves the rejoin pages for shipping and billing and two welcome pages as one stack without a
 * header, each page imported from the same area through `ownFile`.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const BFFRejoinShipping = ownFile(
  async () => (await import("@/ui/screens/tierRejoin/area")).BFFRejoinShipping,
);
const BFFRejoinBilling = ownFile(async () => (await import("@/ui/screens/tierRejoin/area")).BFFRejoinBilling);
const PostTierRejoin = ownFile(async () => (await import("@/ui/screens/tierRejoin/area")).PostTierRejoin);
const PostBFFRejoin = ownFile(async () => (await import("@/ui/screens/tierRejoin/area")).PostBFFRejoin);

/**
 * `rejoin` in `useWayBack` opens `bffRejoinShipping` by name. The two welcome pages share a title
 * but are separate components.
 */
const screens: StackScreens<"BFFRejoinStack"> = {
  bffRejoinShipping: { title: "Shipping", component: BFFRejoinShipping },
  bffRejoinBilling: { title: "Billing", component: BFFRejoinBilling },
  postTierRejoin: { title: "Welcome back", component: PostTierRejoin },
  postBFFRejoin: { title: "Welcome back", component: PostBFFRejoin },
};

export const BFFRejoinStack = () => (
  <ScreenStack navigator="BFFRejoinStack" screens={screens} headerShown={false} />
);
