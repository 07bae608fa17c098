import { ownFile } from "@/navigation/ownFile";
import { navigatorScreens } from "@/navigation/routes";
import { ScreenStack, type StackScreens } from "@/navigation/ScreenStack";

const Page = ownFile(async () => (await import("@/ui/screens/glyphery/area")).Page);

/** The design catalogue. Its pages know by their route's name what to show. */
const screens = Object.fromEntries(
  navigatorScreens.GlypheryStack.map((name) => [name, { component: Page }]),
) as unknown as StackScreens<"GlypheryStack">;

export const GlypheryStack = () => (
  <ScreenStack navigator="GlypheryStack" screens={screens} headerShown={false} />
);
