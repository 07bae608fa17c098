import { View } from "react-native";

/** A placeholder for a link that is still loading. */
export const LinkSkeleton = ({ isSpacious = false }: { isSpacious?: boolean }) => (
  <View style={{ height: 24, marginVertical: isSpacious ? 20 : 0 }} />
);
