import { useRef, useState } from "react";
import { useAppDispatch } from "@/store";
import { removeFromBox } from "@/store/operations/box";
import { isSecondTap } from "./isSecondTap";

/** Removes products from the box and names the one on its way out; 0 is none. */
export const useBoxRemoval = () => {
  const dispatch = useAppDispatch();
  const [removingItem, setRemovingItem] = useState(0);
  const sent = useRef(0);

  const mark = (productId: number) => {
    sent.current = productId;
    setRemovingItem(productId);
  };
  /** False when it is on its way already: a second tap can come before the link has given way to the spinner. */
  const removeItemFromBox = (productId: number) => {
    if (sent.current === productId || isSecondTap(productId)) return false;
    mark(productId);
    void dispatch(removeFromBox(productId)).finally(() => mark(0));
    return true;
  };
  return { removingItem, removeItemFromBox };
};
