import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";

/** Sets off a few words of a paragraph. */
export const Bold = ({ children }: { children: ReactNode }) => <Text style={look.bold}>{children}</Text>;

const look = StyleSheet.create({ bold: { fontFamily: "LardentPro-SlabMedium" } });
