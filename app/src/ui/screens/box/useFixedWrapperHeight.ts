import { useScreenStyles } from "@/ui/useScreenStyles";

/** The insets of the box's fixed bar and the height they take together. */
export const useFixedWrapperHeight = () => {
  const { isSmallDevice, isGoogleDevice } = useScreenStyles();
  const paddingTop = 20;
  const paddingBottom = (isSmallDevice ? 40 : 50) + (isGoogleDevice ? 15 : 0);
  return { paddingTop, paddingBottom, totalFixedWrapperHeight: paddingTop + paddingBottom };
};
