import { useState } from "react";
import { useLayoutMotion } from "@/ui/elements/shared/useLayoutMotion";

/** The open state of a block whose content slides open and shut. */
export const useExpander = (startExpanded: boolean) => {
  const [isOpen, setIsOpen] = useState(startExpanded);
  const slide = useLayoutMotion();
  const toggle = () => {
    slide();
    setIsOpen(!isOpen);
  };
  return { isOpen, toggle };
};
