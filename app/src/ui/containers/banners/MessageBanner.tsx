/*
 * Shows a short message with an optional picture, action and close button, either within the page
 * or floating above its foot. The floating height is worked out from the store's tray and tab bar
 * state and from whether the player has a playlist. Closing takes one of two paths: the banner
 * collapses, removes itself and then calls the owner, or with `autoClose` off it calls the owner
 * straight away and stays.
 */
import { useEffect, useRef, useState } from "react";
import {
  Pressable,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { usePlayer } from "@/providers/PlayerContextProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { selectUi, type UiState } from "@/store/slices/ui";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ErrorBoundary } from "@/ui/elements/shared/ErrorBoundary";
import { useLayoutMotion } from "@/ui/elements/shared/useLayoutMotion";
import { P2Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";

type MessageBannerStyle = "default" | "alert" | "warn";

type MessageBannerProps = {
  bannerStyle?: MessageBannerStyle;
  bannerText?: string;
  /** Address of a picture. */
  icon?: string;
  /**
   * If false, the card loses its side margins of 16 and fills the width of the window.
   */
  withWrapper?: boolean;
  showClose?: boolean;
  /** If false, closing the banner only calls `closeBannerCB`, and the owner removes the banner. */
  autoClose?: boolean;
  closeBannerCB?: () => void;
  ctaAction?: () => void;
  /**
   * Raises the banner to 120 unless a playlist together with the mini tray or a hidden tab bar
   * already decides the height.
   */
  forFixedSubmit?: boolean;
  /** Laid out with the page's content. Otherwise the banner floats at the screen's foot. */
  isInline?: boolean;
};

const COLLAPSE_MS = 500;

/** Keeps the banner clear of the audio player, the tab bar and the trays. */
const bottomOffset = (
  { showMiniTray, hideNavigationTabBar }: UiState,
  hasPlaylist: boolean,
  forFixedSubmit: boolean,
) => {
  // The first match wins, so the order counts. With a playlist, the mini tray and `forFixedSubmit`
  // together the result is 250; without the tray and with the tabs showing, the same banner stands
  // at 120 and not at 80.
  if (hasPlaylist && showMiniTray) return 250;
  if (hasPlaylist && hideNavigationTabBar) return 110;
  if (forFixedSubmit) return 120;
  if (hasPlaylist) return 80;
  return showMiniTray ? 190 : 40;
};

export const MessageBanner = ({
  bannerStyle = "default",
  bannerText,
  icon,
  withWrapper = true,
  showClose = true,
  autoClose = true,
  closeBannerCB,
  ctaAction,
  forFixedSubmit = false,
  isInline = false,
}: MessageBannerProps) => {
  const { width } = useWindowDimensions();
  const bottom = bottomOffset(useAppSelector(selectUi), Boolean(usePlayer().currentPlaylist), forFixedSubmit);
  const [stage, setStage] = useState<"shown" | "collapsing" | "gone">("shown");
  const collapse = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Unmounting during the collapse cancels the timer, so neither the state nor `closeBannerCB` is
  // touched afterwards.
  useEffect(() => () => clearTimeout(collapse.current), []);

  const slide = useLayoutMotion();
  const close = () => {
    // The stage stays `shown` on this path, so each further press calls the owner again.
    if (!autoClose) {
      closeBannerCB?.();
      return;
    }
    if (stage !== "shown") return;
    // Called before the stage changes, so that it is in place when the card drops to height 0.
    slide();
    setStage("collapsing");
    collapse.current = setTimeout(() => {
      setStage("gone");
      closeBannerCB?.();
    }, COLLAPSE_MS);
  };

  if (stage === "gone") return null;
  // A style name unknown at run time gets black text and no background of its own.
  const look = looks[bannerStyle] ?? unknownLook;

  return (
    <ErrorBoundary>
      <View
        pointerEvents="box-none"
        style={[{ width }, isInline ? styles.inline : [styles.floating, { bottom }]]}
      >
        <View
          style={[
            styles.card,
            look.card,
            !withWrapper && styles.withoutMargins,
            stage === "collapsing" && styles.collapsed,
          ]}
        >
          <Pressable
            accessibilityRole={ctaAction && "button"}
            tabIndex={ctaAction ? 0 : -1}
            onPress={() => {
              // Logged for a press on the message even when no action is given.
              logEvent("click_message_banner", { banner: bannerText });
              ctaAction?.();
            }}
            style={({ pressed }) => [styles.content, pressed && styles.pressed]}
          >
            {icon ? <CachedImage source={{ uri: icon }} style={styles.icon} /> : null}
            <P2Alt custom={[styles.text, look.text]}>{bannerText}</P2Alt>
          </Pressable>
          {showClose && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close"
              hitSlop={14}
              onPress={close}
              style={({ pressed }) => [styles.close, pressed && styles.pressed]}
            >
              <CloseX size={16} color={look.closeColor} />
            </Pressable>
          )}
        </View>
      </View>
    </ErrorBoundary>
  );
};

type Look = { card?: ViewStyle; text: TextStyle; closeColor: string };

/**
 * Also the base of the `default` look, which adds a grey background to it.
 */
const unknownLook: Look = { text: { color: ColorPalette.black }, closeColor: ColorPalette.gray5 };

const looks: Record<MessageBannerStyle, Look> = {
  default: { ...unknownLook, card: { backgroundColor: ColorPalette.gray1 } },
  alert: {
    card: { backgroundColor: ColorPalette.error6 },
    text: { color: ColorPalette.white },
    closeColor: ColorPalette.white,
  },
  warn: {
    card: { backgroundColor: ColorPalette.white, borderWidth: 1.5, borderColor: ColorPalette.error6 },
    text: { color: ColorPalette.error6 },
    closeColor: ColorPalette.error6,
  },
};

/**
 * `collapsed` comes last in the card's style list, because it has to override the padding and the
 * border of `warn`. The hidden overflow clips the content once the height is 0.
 */
const styles = StyleSheet.create({
  floating: { position: "absolute", left: 0, zIndex: 100 },
  inline: { position: "relative", marginTop: 12 },
  card: {
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    overflow: "hidden",
    ...dropShadow(ColorPalette.gray5, { x: 4, y: 4, blur: 3, opacity: 0.4 }),
  },
  withoutMargins: { marginHorizontal: 0 },
  collapsed: { height: 0, padding: 0, borderWidth: 0 },
  content: { flex: 1, flexDirection: "row", justifyContent: "flex-start", alignItems: "center" },
  pressed: { opacity: 0.98 },
  icon: { width: 30, height: 30, marginRight: 16 },
  text: { flexShrink: 1 },
  close: { marginLeft: 12 },
});
