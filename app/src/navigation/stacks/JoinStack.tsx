/*
 * Serves the joining pages, from order to review, as one stack without a header, plus an
 * explanatory page and a rejoin page from another area.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const Join = ownFile(async () => (await import("@/ui/screens/join/area")).Join);
const JoinShip = ownFile(async () => (await import("@/ui/screens/join/area")).JoinShip);
const JoinBilling = ownFile(async () => (await import("@/ui/screens/join/area")).JoinBilling);
const JoinReview = ownFile(async () => (await import("@/ui/screens/join/area")).JoinReview);
const HowItWorks = ownFile(async () => (await import("@/ui/screens/join/area")).HowItWorks);
/**
 * Takes the export `BareRejoinReview`, while `RejoinStack` uses `RejoinReview` for its own route,
 * also called `rejoin`.
 */
const RejoinReview = ownFile(async () => (await import("@/ui/screens/rejoin/area")).BareRejoinReview);

/**
 * Route names are case-sensitive: `HowItWorks` starts with a capital, unlike its neighbours.
 */
const screens: StackScreens<"JoinStack"> = {
  join: { title: "Review order", component: Join },
  joinShip: { title: "Shipping", component: JoinShip },
  joinBilling: { title: "Billing", component: JoinBilling },
  joinReview: { title: "Review", component: JoinReview },
  HowItWorks: { title: "How it works", component: HowItWorks },
  rejoin: { title: "Resume your membership.", component: RejoinReview },
};

export const JoinStack = () => <ScreenStack navigator="JoinStack" screens={screens} headerShown={false} />;
