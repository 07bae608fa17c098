import { useRef, useState } from "react";
import { useAppDispatch } from "@/store";
import { removeFromBox } from "@/store/operations/box";

/** Removes products from the box and names the one on its way out; 0 is none. */
export const useBoxRemoval = () => {
  const dispatch = useAppDispatch();
  const [removingItem, setRemovingItem] = useState(0);
  const sent = useRef(0);

  const mark = (productId: number) => {
    sent.current = productId;
    setRemovingItem(productId);
  };
  const stop = () => mark(0);
  const removeItemFromBox = (productId: number) => {
    // A second tap can come before the link has given way to the spinner.
    if (sent.current === productId) return;
    mark(productId);
    void dispatch(removeFromBox(productId, stop, stop));
  };
  return { removingItem, removeItemFromBox };
};
