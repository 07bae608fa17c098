import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The month is accepted from every caller and not shown. */
export const GenreDetails = ({ genre }: { genre?: string; monthYear?: string }) =>
  genre ? (
    <Label2 center custom={{ color: ColorPalette.gray5 }}>
      {genre}
    </Label2>
  ) : null;
