import { useEffect, useEffectEvent, useState } from "react";
import { promoApi } from "@/api/promoApi";
import { logger } from "@/services/logger";
import { messageOf } from "@/services/outcome";
import { useAppDispatch, useAppSelector } from "@/store";
import { addPromoAndProduct, removeFromBox } from "@/store/operations/box";
import { selectBox } from "@/store/slices/box";
import type { Promo, SwagVariant } from "@/types";
import { useShowBox } from "@/ui/components/box/useShowBox";

/** Puts a prize of the reading challenge into the box, under the promotion that gives it. */
export const usePrizeClaim = (promoCode: string | undefined, variants: SwagVariant[]) => {
  const dispatch = useAppDispatch();
  const { showBox } = useShowBox();
  const items = useAppSelector(selectBox)?.items;
  const [promo, setPromo] = useState<Promo>();
  const [isReading, setIsReading] = useState(Boolean(promoCode));
  const [refusal, setRefusal] = useState<string>();

  const readPromo = async () => {
    const found = await promoApi.getPromoByCode(promoCode ?? "");
    setPromo(found);
    return found;
  };
  const logFailure = (e: unknown) => logger.warn("TCL: FReadingChallengPrizePromo -> e", e);

  const readAhead = useEffectEvent(() =>
    readPromo()
      .catch(logFailure)
      .finally(() => setIsReading(false)),
  );
  useEffect(() => {
    if (promoCode) void readAhead();
  }, [promoCode]);

  /** One prize of a page at a time. */
  const removeFormer = async () => {
    const former = items?.find(
      ({ rcReward, product }) => rcReward && variants.some(({ id }) => String(id) === String(product.id)),
    );
    if (former) await dispatch(removeFromBox(former.product.id));
  };

  const refuse = (e: unknown) => {
    logFailure(e);
    setRefusal(messageOf(e));
  };

  const claim = async (variant: SwagVariant) => {
    setRefusal(undefined);
    const held = promo ?? (await readPromo().catch(refuse));
    if (!held?.id) return;
    await removeFormer();
    await dispatch(
      addPromoAndProduct(
        held.id,
        { memo: "Reading Challenge Prize", productId: variant.id, isRCReward: true },
        showBox,
        (message) => logger.warn("Error claiming reading challenge reward -> ", message),
      ),
    );
  };

  return { claim, isReading, refusal };
};
