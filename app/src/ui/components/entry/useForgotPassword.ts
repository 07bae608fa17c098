import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";

/**
 * Whether the page for a forgotten password lies over the one that calls this. Members leave it open when they go and
 * read their e-mail, whose link opens another screen: nothing may cover that.
 */
export const useForgotPassword = () => {
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  if (isOpen && !isFocused) setIsOpen(false);
  return { isOpen, open: () => setIsOpen(true), close: () => setIsOpen(false) };
};
