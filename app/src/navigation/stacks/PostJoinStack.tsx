import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  joinConfirm: { title: "You’re in!" },
  postJoinSurvey: { title: "How did you hear about us?" },
  postJoinSurveyTwo: { title: "How long did you consider RDVN before joining?" },
  chooseAvatar: { title: "Choose your avatar" },
  tourlark: { title: "Are you interested in our podcast, Tourlark?" },
  audiobooksPref: { title: "Are you interested in audiobooks?" },
  occupation: { title: "Your occupation" },
};

export const PostJoinStack = () => (
  <ScreenStack navigator="PostJoinStack" screens={screens} headerShown={false} />
);
