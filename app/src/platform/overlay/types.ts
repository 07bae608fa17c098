import type { ReactNode } from "react";

export interface OverlayProps {
  visible: boolean;
  /** The platform slides the layer in and out. */
  slides?: boolean;
  /** How long the layer is still drawn after `visible` has ended, for its owner's closing animation. */
  leaveTime?: number;
  /** Without it, a browser names the dialog after its first heading. */
  accessibilityLabel?: string;
  onShow?: () => void;
  /** A phone's or browser's Back. */
  onBack?: () => void;
  /** The Escape key of browsers, and the gesture that stands for it with VoiceOver. */
  onEscape?: () => void;
  children: ReactNode;
}
