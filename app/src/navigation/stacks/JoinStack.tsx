import { ScreenStack } from "@/navigation/ScreenStack";

export const JoinStack = () => <ScreenStack navigator="JoinStack" headerShown={false} />;
