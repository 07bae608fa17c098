import { ScreenStack } from "@/navigation/ScreenStack";

export const PostCycleStack = () => <ScreenStack navigator="PostCycleStack" headerShown={false} />;
