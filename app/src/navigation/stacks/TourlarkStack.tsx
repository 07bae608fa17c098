/*
 * Serves the podcast's main and details pages as one stack without a header.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const TourlarkComponent = ownFile(async () => (await import("@/ui/screens/listen/area")).TourlarkComponent);
const TourlarkDetails = ownFile(async () => (await import("@/ui/screens/listen/area")).TourlarkDetails);

/**
 * `trlk` and `virtualLanding` lead to the same component, so it must suit both routes.
 */
const screens: StackScreens<"TourlarkStack"> = {
  trlk: { component: TourlarkComponent },
  virtualLanding: { component: TourlarkComponent },
  trlkDetails: { component: TourlarkDetails },
};

export const TourlarkStack = () => (
  <ScreenStack navigator="TourlarkStack" screens={screens} headerShown={false} />
);
