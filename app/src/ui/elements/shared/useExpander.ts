import { useState } from "react";
import { LayoutAnimation } from "react-native";

/** The open state of a block whose content slides open and shut. */
export const useExpander = (startExpanded: boolean) => {
  const [isOpen, setIsOpen] = useState(startExpanded);
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  return { isOpen, toggle };
};
