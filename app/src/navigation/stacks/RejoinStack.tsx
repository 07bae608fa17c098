import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const params = { darkMode: true, showLogo: true, hideBox: true };

const screens: StackScreens = {
  rejoin: { title: "Resume your membership.", params },
  ccFailRejoin: { title: "Renew your membership", params: { ...params, hideBack: true } },
  ccFailLitMagRejoin: { title: "Renew your QUILLET subscription", params: { ...params, hideBack: true } },
  postRejoinSurvey: { title: "Welcome back", params: { darkMode: true } },
};

export const RejoinStack = () => <ScreenStack navigator="RejoinStack" screens={screens} />;
