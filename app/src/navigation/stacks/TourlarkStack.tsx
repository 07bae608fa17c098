import { ScreenStack } from "@/navigation/ScreenStack";

export const TourlarkStack = () => <ScreenStack navigator="TourlarkStack" headerShown={false} />;
