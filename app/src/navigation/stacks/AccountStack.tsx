/*
 * Defines the pages of the account tab: a table pairs each route name with a component, a title
 * and header settings, and `ScreenStack` receives it whole. The components come from several areas
 * and are wrapped in `ownFile`, so an area's code is fetched when one of its screens first opens.
 * Nothing here holds state of its own.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

/**
 * The import stands inside the function, so evaluating this module fetches nothing. A static
 * import from an area would put it into the first bundle, and the test in `ownFile.test.tsx` would
 * fail. The wrappers are made once at module level; made during a render, each would be a new
 * component type and React would remount the screen.
 */
const AccountDetails = ownFile(async () => (await import("@/ui/screens/account/area")).AccountDetails);
const MembershipDetails = ownFile(async () => (await import("@/ui/screens/account/area")).MembershipDetails);
const OrderHistory = ownFile(async () => (await import("@/ui/screens/account/area")).OrderHistory);
const OrderHistoryDetail = ownFile(
  async () => (await import("@/ui/screens/account/area")).OrderHistoryDetail,
);
const MyPlanScreen = ownFile(async () => (await import("@/ui/screens/account/area")).MyPlanScreen);
const ReferAFriend = ownFile(async () => (await import("@/ui/screens/account/area")).ReferAFriend);
const LoyaltyOverview = ownFile(async () => (await import("@/ui/screens/relationship/area")).LoyaltyOverview);
const RelationshipStatusLandingComponent = ownFile(
  async () => (await import("@/ui/screens/relationship/area")).RelationshipStatusLandingComponent,
);
/**
 * `giftConvert` is also a root screen. A search with `pathBelow` from `AppStack` finds that one
 * first and comes to this one only when the root stack doesn't hold it at the moment.
 */
const GiftConvert = ownFile(async () => (await import("@/ui/screens/account/area")).GiftConvert);
const GiftRejoinReview = ownFile(async () => (await import("@/ui/screens/account/area")).GiftRejoinReview);
const CallToCancel = ownFile(async () => (await import("@/ui/screens/account/area")).CallToCancel);
const AppSettings = ownFile(async () => (await import("@/ui/screens/account/area")).AppSettings);
const Yrvn = ownFile(async () => (await import("@/ui/screens/award/area")).Yrvn);
/**
 * `AddonsStack` lists `yrvnFinalists` too and stands earlier among the tabs, so a search by name
 * from `MainTabNavigator` ends there, not here.
 */
const YrvnFinalists = ownFile(async () => (await import("@/ui/screens/award/area")).YrvnFinalists);
const HowItWorks = ownFile(async () => (await import("@/ui/screens/join/area")).HowItWorks);
const MembershipUpgrade = ownFile(async () => (await import("@/ui/screens/postJoin/area")).MembershipUpgrade);

/**
 * Shared by several entries, so a change here reaches them all; `relationshipStatus` spreads it
 * into a new object to add its own setting.
 */
const menu = { darkMode: true, showMenu: true };
/** These pages begin with their own title. */
const untitled = { showTitle: false };

/**
 * The keys match the names under `AccountStack` in `navigatorScreens`, so a new page needs an
 * entry in both. `membershipUpgrade` and `callToCancel` hide the navigator's header and therefore
 * pass no header parameters.
 */
const screens: StackScreens<"AccountStack"> = {
  accountDetails: { component: AccountDetails, title: "My account", params: menu },
  membershipDetails: { component: MembershipDetails, title: "My membership", params: untitled },
  orderHistory: { component: OrderHistory, title: "My orders", params: menu },
  orderHistoryDetail: { component: OrderHistoryDetail, title: "Order", params: { showTitleOnScroll: true } },
  membershipUpgrade: {
    component: MembershipUpgrade,
    title: "Yearly plan",
    options: { headerShown: false },
  },
  audiobooksMembershipDetails: { component: MyPlanScreen, title: "My plan", params: menu },
  raf: { component: ReferAFriend, title: "Refer a friend", params: menu },
  loyaltyOverview: { component: LoyaltyOverview, params: { darkMode: true } },
  relationshipStatus: {
    component: RelationshipStatusLandingComponent,
    title: "Relationship Status",
    params: { ...menu, showLogo: false },
  },
  yrvn: { component: Yrvn, title: "Yearvane", params: menu },
  yrvnFinalists: { component: YrvnFinalists, title: "YRVN Finalists", params: { showTitleOnScroll: true } },
  hiw: { title: "How it works", component: HowItWorks, params: { showMenu: true, showTitleOnScroll: true } },
  giftConvert: { component: GiftConvert, title: "Renewal plan", params: untitled },
  giftRejoinReview: { component: GiftRejoinReview, title: "Billing", params: untitled },
  callToCancel: { component: CallToCancel, title: "Cancel membership", options: { headerShown: false } },
  appSettings: { component: AppSettings, title: "Settings", params: menu },
};

/**
 * `screens` lives outside the component, so each render passes the same object.
 */
export const AccountStack = () => <ScreenStack navigator="AccountStack" screens={screens} />;
