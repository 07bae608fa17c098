/*
 * Shows the referral link on one line beside a button that copies it. The press handler waits for
 * the clipboard, and only a successful copy is logged, marks the field and button as copied for a
 * second and dispatches the app's own notice. While inactive the component draws nothing but stays
 * mounted, so its state and timers last through a switch to the other way of sharing.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { clipboard } from "@/platform/clipboard";
import { logEvent } from "@/services/analytics/analyticsService";
import { logger } from "@/services/logger";
import { useAppDispatch } from "@/store";
import { showLinkCopied } from "@/store/operations/wishlist";
import { Button } from "@/ui/elements/form/Button";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { RecommendedBook, ReferralLocation } from "./referral";

type CopyButtonProps = {
  isActive: boolean;
  referralLink: string;
  recommendedBook?: RecommendedBook;
  location: ReferralLocation;
};

const copiedTime = 1000;

export const CopyButton = ({ isActive, referralLink, recommendedBook, location }: CopyButtonProps) => {
  const dispatch = useAppDispatch();
  const [isCopied, setIsCopied] = useState(false);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  // The cleanup reads the ref at unmount, and the array is changed in place, so it also finds
  // timers that were added long after the first render.
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  // Must stay below the hooks, because React needs the same hooks in the same order on every
  // render.
  if (!isActive) return null;

  const copy = async () => {
    try {
      // A failed copy leaves through the `catch`, before the event is logged or "Copied!" could
      // show.
      await clipboard.copy(referralLink);
    } catch (error) {
      logger.warn("The referral link was not copied", error);
      return;
    }
    logEvent("ShareViaLink", { withBook: recommendedBook?.path ?? "no-book", from: location });
    setIsCopied(true);
    timers.current.push(setTimeout(() => setIsCopied(false), copiedTime));
    dispatch(showLinkCopied(true));
  };

  return (
    <View style={look.row}>
      <View style={[look.field, isCopied && look.copied]}>
        <P1Alt truncationOptions={{ numberOfLines: 1 }}>{referralLink}</P1Alt>
      </View>
      <Button onPress={copy}>{isCopied ? "Copied!" : "Copy"}</Button>
    </View>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginHorizontal: 20 },
  field: {
    flex: 1,
    minHeight: 54,
    justifyContent: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    borderRadius: 4,
    backgroundColor: ColorPalette.white,
  },
  copied: { backgroundColor: "#B4D5FE" },
});
