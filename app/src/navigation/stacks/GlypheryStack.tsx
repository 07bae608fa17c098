import { ScreenStack } from "@/navigation/ScreenStack";

export const GlypheryStack = () => <ScreenStack navigator="GlypheryStack" headerShown={false} />;
