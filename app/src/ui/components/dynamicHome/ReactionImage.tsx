import { Platform } from "react-native";
import type { ReactionTemplate } from "@/types";
import { ServerIcon } from "./ServerIcon";

/** iOS and Android have a file each, since they don't animate pictures alike. */
export const reactionFile = ({ iOSImg, androidImg }: ReactionTemplate) =>
  Platform.OS === "ios" ? iOSImg : androidImg;

export const ReactionImage = ({ reaction, size }: { reaction: ReactionTemplate; size: number }) => (
  <ServerIcon path={`dynamicHome/${reactionFile(reaction)}`} size={size} />
);
