import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const screens: StackScreens = {
  landing: { title: "Design catalogue" },
};

export const GlypheryStack = () => (
  <ScreenStack navigator="GlypheryStack" screens={screens} headerShown={false} />
);
