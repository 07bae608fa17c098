/*
 * Reads the promotion behind a prize code when the page opens, and on a claim swaps the chosen
 * variant into the box. `claim` uses the promotion already read or reads it again, removes the
 * former variant of the prize, adds the new one, and puts the former back if the add is refused.
 * The steps run strictly one after another, and each refusal ends the claim. The page learns of
 * failed claims through `refusal`, while a failed read ahead is only logged.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { promoApi } from "@/api/promoApi";
import { logger } from "@/services/logger";
import { messageOf } from "@/services/outcome";
import { useAppDispatch, useAppSelector } from "@/store";
import { addPromoAndProduct, refreshBox, removeFromBox } from "@/store/operations/box";
import { selectBox } from "@/store/slices/box";
import type { BoxItem, Promo, SwagVariant } from "@/types";
import { useShowBox } from "@/ui/components/box/useShowBox";

/** Puts a prize of the reading challenge into the box, under the promotion that gives it. */
export const usePrizeClaim = (promoCode: string | undefined, variants: SwagVariant[]) => {
  const dispatch = useAppDispatch();
  const { showBox } = useShowBox();
  const items = useAppSelector(selectBox)?.items;
  const [promo, setPromo] = useState<Promo>();
  // Starts as true only when there is a code: without one the effect below reads nothing, and
  // nothing would set it back to false.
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

  // The ids are compared as text, so 12 and "12" are the same product. A box item without
  // `rcReward` is not taken for the prize, even if it is the same variant.
  const isOfPage = ({ rcReward, product }: BoxItem) =>
    Boolean(rcReward) && variants.some(({ id }) => String(id) === String(product.id));

  const refuse = (e: unknown) => {
    logFailure(e);
    setRefusal(messageOf(e));
  };

  const add = (
    promoId: number | string,
    productId: number | string,
    onSuccess: (() => void) | undefined,
    onFailure: (message: unknown) => void,
  ) =>
    dispatch(
      addPromoAndProduct(
        promoId,
        { memo: "Reading Challenge Prize", productId, isRCReward: true },
        onSuccess,
        onFailure,
      ),
    );

  /** After a refused swap: puts the former variant back, unless the box still has a variant of this prize. */
  const putBack = async (promoId: number | string, former: BoxItem) => {
    // The box is read afresh, since `items` still holds the list of the render in which the claim
    // began.
    const box = await dispatch(refreshBox()).catch(logFailure);
    if (box && !box.items?.some(isOfPage)) await add(promoId, former.product.id, undefined, logFailure);
  };

  const claim = async (variant: SwagVariant) => {
    setRefusal(undefined);
    // `refuse` returns nothing, so a failed read leaves `held` undefined and the claim ends on the
    // next line with its message set.
    const held = promo ?? (await readPromo().catch(refuse));
    if (!held?.id) return;
    // A plain variable, because the state set by `setRefusal` can't be read back within this same
    // run.
    let isRefused = false;
    const stop = (message: unknown) => {
      isRefused = true;
      logger.warn("Error claiming reading challenge reward -> ", message);
      setRefusal(messageOf(message));
    };
    // The box holds one variant of a prize at a time: the former one is removed first.
    const former = items?.find(isOfPage);
    if (former) await dispatch(removeFromBox(former.product.id, undefined, stop));
    if (isRefused) return;
    await add(held.id, variant.id, showBox, stop);
    if (isRefused && former) await putBack(held.id, former);
  };

  return { claim, isReading, refusal };
};
