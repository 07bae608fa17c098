import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  postCycleSurvey: { title: "Survey" },
  bookFormat: { title: "Survey" },
  audiobooksPlatform: { title: "Survey" },
  birthdayPopup: { title: "Your birthday" },
};

export const PostCycleStack = () => (
  <ScreenStack navigator="PostCycleStack" screens={screens} headerShown={false} />
);
