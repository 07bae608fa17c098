/*
 * Serves the pages for resuming a membership or renewing after a failed card as one stack, with
 * components from the rejoin area.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const RejoinReview = ownFile(async () => (await import("@/ui/screens/rejoin/area")).RejoinReview);
const CCFailRenewal = ownFile(async () => (await import("@/ui/screens/rejoin/area")).CCFailRenewal);
const CCFailLitMagRenewal = ownFile(
  async () => (await import("@/ui/screens/rejoin/area")).CCFailLitMagRenewal,
);
const PostRejoinSurvey = ownFile(async () => (await import("@/ui/screens/rejoin/area")).PostRejoinSurvey);

/**
 * Shared by three routes. The two renewal routes spread it into a new object before adding
 * `hideBack`, so `rejoin` keeps `darkMode`, `showLogo` and `hideBox` alone. `postRejoinSurvey`
 * doesn't use it.
 */
const params = { darkMode: true, showLogo: true, hideBox: true };

const screens: StackScreens<"RejoinStack"> = {
  rejoin: { title: "Resume your membership.", component: RejoinReview, params },
  ccFailRejoin: {
    title: "Renew your membership",
    component: CCFailRenewal,
    params: { ...params, hideBack: true },
  },
  ccFailLitMagRejoin: {
    title: "Renew your QUILLET subscription",
    component: CCFailLitMagRenewal,
    params: { ...params, hideBack: true },
  },
  postRejoinSurvey: { title: "Welcome back", component: PostRejoinSurvey, params: { darkMode: true } },
};

export const RejoinStack = () => <ScreenStack navigator="RejoinStack" screens={screens} />;
