import type { LitMagCarouselCard } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";

export const groundOf = ({ backgroundColor }: LitMagCarouselCard) => backgroundColor || ColorPalette.primary7;
