/*
 * Serves the confirmation and the questions that follow joining as one stack without a header.
 * Every page comes through `ownFile` from the same area, and most titles are the very question the
 * page asks.
 */
import { ownFile } from "@/navigation/ownFile";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const JoinConfirmation = ownFile(async () => (await import("@/ui/screens/postJoin/area")).JoinConfirmation);
const PostJoinSurvey = ownFile(async () => (await import("@/ui/screens/postJoin/area")).PostJoinSurvey);
const PostJoinSurveyTwo = ownFile(async () => (await import("@/ui/screens/postJoin/area")).PostJoinSurveyTwo);
const ChooseAvatar = ownFile(async () => (await import("@/ui/screens/postJoin/area")).ChooseAvatar);
/**
 * The page that asks about interest in the podcast. The podcast's own pages are in `TourlarkStack`
 * and come from the listen area.
 */
const Tourlark = ownFile(async () => (await import("@/ui/screens/postJoin/area")).Tourlark);
const AudiobooksPref = ownFile(async () => (await import("@/ui/screens/postJoin/area")).AudiobooksPref);
const Occupation = ownFile(async () => (await import("@/ui/screens/postJoin/area")).Occupation);

/**
 * The title of `joinConfirm` has a typographic apostrophe, so a search with a plain one won't find
 * it.
 */
const screens: StackScreens<"PostJoinStack"> = {
  joinConfirm: { title: "You’re in!", component: JoinConfirmation },
  postJoinSurvey: { title: "How did you hear about us?", component: PostJoinSurvey },
  postJoinSurveyTwo: {
    title: "How long did you consider RDVN before joining?",
    component: PostJoinSurveyTwo,
  },
  chooseAvatar: { title: "Choose your avatar", component: ChooseAvatar },
  tourlark: { title: "Are you interested in our podcast, Tourlark?", component: Tourlark },
  audiobooksPref: { title: "Are you interested in audiobooks?", component: AudiobooksPref },
  occupation: { title: "Your occupation", component: Occupation },
};

export const PostJoinStack = () => (
  <ScreenStack navigator="PostJoinStack" screens={screens} headerShown={false} />
);
