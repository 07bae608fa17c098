import { ScreenStack } from "@/navigation/ScreenStack";

export const PostJoinStack = () => <ScreenStack navigator="PostJoinStack" headerShown={false} />;
