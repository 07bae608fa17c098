import { usePlayerHeight } from "@/ui/containers/banners/actionBar";
import { useScreenStyles } from "@/ui/useScreenStyles";

/** The insets of the box's fixed bar, the height they take together, and what the player above it takes. */
export const useFixedWrapperHeight = () => {
  const { isSmallDevice, isGoogleDevice } = useScreenStyles();
  const paddingTop = 20;
  const paddingBottom = (isSmallDevice ? 40 : 50) + (isGoogleDevice ? 15 : 0);
  const playerHeight = usePlayerHeight();
  return { paddingTop, paddingBottom, totalFixedWrapperHeight: paddingTop + paddingBottom, playerHeight };
};
