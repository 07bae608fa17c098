import { ScreenStack } from "@/navigation/ScreenStack";

export const BFFRejoinStack = () => <ScreenStack navigator="BFFRejoinStack" headerShown={false} />;
