import { useEffect, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { DOUBLE_TAP_MS } from "@/services/wait";

/**
 * Covers a new button or sheet for a moment. Otherwise the second tap of a double tap could confirm an order, or close
 * a sheet unread.
 */
export const DoubleTapShield = () => {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} /> : null;
};
