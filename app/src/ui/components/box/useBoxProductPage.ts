import { useAppNavigation } from "@/navigation/useAppNavigation";
import type { BoxProduct } from "@/types";

type PageOptions = { isSwag?: boolean; litMagOrigin: string };

/** Opens the page of a product that lies in the box. */
export const useBoxProductPage = () => {
  const { navigate } = useAppNavigation();
  return ({ id, productType, title }: BoxProduct, { isSwag, litMagOrigin }: PageOptions) => {
    // Makes a page that is already open refresh its header.
    const refreshToken = new Date().toString();
    if (isSwag) {
      // Only members have a page for goods above the tabs. Others go to the shop's own.
      if (!navigate("hatPdp", { itemId: id })) navigate("swagPdp", { itemId: id });
    } else if (productType === "litMag") {
      navigate("litMagPdp", { itemId: id, pageTitle: "", origin: litMagOrigin, refreshToken });
    } else navigate("pdp", { itemId: id, isSelection: true, pageTitle: title, refreshToken });
  };
};
