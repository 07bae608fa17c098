import { useRef, useState } from "react";
import { useAppDispatch } from "@/store";
import { removeFromBox } from "@/store/operations/box";
import { isSecondTap } from "./isSecondTap";

/** Removes products from the box. `removingItem` is the product whose removal is pending, or 0. */
export const useBoxRemoval = () => {
  const dispatch = useAppDispatch();
  const [removingItem, setRemovingItem] = useState(0);
  const sent = useRef(0);

  const mark = (productId: number) => {
    sent.current = productId;
    setRemovingItem(productId);
  };
  /** False if the removal is already pending: a second tap can come before the spinner replaces the link. */
  const removeItemFromBox = (productId: number) => {
    if (sent.current === productId || isSecondTap(`remove ${productId}`)) return false;
    mark(productId);
    void dispatch(removeFromBox(productId)).finally(() => mark(0));
    return true;
  };
  return { removingItem, removeItemFromBox };
};
