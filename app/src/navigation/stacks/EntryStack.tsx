import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = { welcome: { options: { headerShown: false } } };

export const EntryStack = () => <ScreenStack navigator="EntryStack" screens={screens} />;
