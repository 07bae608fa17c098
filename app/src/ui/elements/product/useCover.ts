import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import type { CoverImage } from "@/types";
import { getCanadianImg, getImageByCountryAttribute } from "./countryImages";

/** Of a product's covers the one for this member's country, and the name that its picture has there. */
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
