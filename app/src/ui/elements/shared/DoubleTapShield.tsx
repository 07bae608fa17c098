import { useEffect, useState } from "react";
import { Pressable, StyleSheet } from "react-native";
import { DOUBLE_TAP_MS } from "@/services/wait";

/**
 * Lies for a moment over what has just taken the place of a button: the second tap of a double tap neither confirms
 * an order nor closes a sheet unread.
 */
export const DoubleTapShield = () => {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp ? <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} /> : null;
};
