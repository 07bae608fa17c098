/*
 * Serves three survey pages and a birthday page as one stack without a header.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

/**
 * `ownFile` is called inside the table, but still just once, as the module loads. Calling it
 * during render could give React a new component each time, and the page would lose its state.
 */
const screens: StackScreens<"PostCycleStack"> = {
  postCycleSurvey: {
    title: "Survey",
    component: ownFile(async () => (await import("@/ui/screens/survey/area")).PostCycleSurvey),
  },
  bookFormat: {
    title: "Survey",
    component: ownFile(async () => (await import("@/ui/screens/survey/area")).BookFormatSurvey),
  },
  audiobooksPlatform: {
    title: "Survey",
    component: ownFile(async () => (await import("@/ui/screens/survey/area")).AudiobooksPlatformSurvey),
  },
  birthdayPopup: {
    title: "Your birthday",
    component: ownFile(async () => (await import("@/ui/screens/survey/area")).BirthdayPopup),
  },
};

export const PostCycleStack = () => (
  <ScreenStack navigator="PostCycleStack" screens={screens} headerShown={false} />
);
