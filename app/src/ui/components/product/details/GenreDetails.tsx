import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** Callers also pass `monthYear`, which isn't shown. */
export const GenreDetails = ({ genre }: { genre?: string; monthYear?: string }) =>
  genre ? (
    <Label2 center custom={{ color: ColorPalette.gray5 }}>
      {genre}
    </Label2>
  ) : null;
