import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import type { CoverImage } from "@/types";
import { getCanadianImg, getImageByCountryAttribute } from "./countryImages";

/** Picks the cover for the member's country: the name of its picture there, and whether it is in stock. */
export const useCover = (covers: CoverImage[]) => {
  const accountCountry = useAccount()?.account?.countryCode;
  const region = useRegion();
  const cover =
    covers.length === 1
      ? covers[0]
      : getImageByCountryAttribute(covers, accountCountry || region.countryHeader);
  const canadaMode = accountCountry ? accountCountry === "CA" : region.canadaMode;
  return { name: cover?.img ? getCanadianImg(cover.img, canadaMode) : "", isInStock: cover?.isInStock };
};
