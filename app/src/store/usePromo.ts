import { useAppSelector } from "@/store";
import { useBound } from "@/store/bound";
import { applyPromo, getPromoByCode, setPromoForBanner } from "@/store/operations/promo";
import { promoActions } from "@/store/slices/promo";

const creators = { ...promoActions, applyPromo, getPromoByCode, setPromoForBanner };

/** `promo` is the whole slice: the current promotion and the banner list. */
export const usePromo = () => ({ promo: useAppSelector((state) => state.promo), ...useBound(creators) });
