import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const params = { darkMode: true, showLogo: true, hideBox: true };

const screens: StackScreens = {
  rejoin: { params },
  ccFailRejoin: { params: { ...params, hideBack: true } },
  ccFailLitMagRejoin: { params: { ...params, hideBack: true } },
  postRejoinSurvey: { params: { darkMode: true } },
};

export const RejoinStack = () => <ScreenStack navigator="RejoinStack" screens={screens} />;
