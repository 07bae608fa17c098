/*
 * Draws one finalist as a pressable cover, optionally with a winner or finalist badge below. It
 * holds no state: a press hands the whole item to showPdp, and the parent decides what opens.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { settings } from "@/settings";
import type { YrvnFinalist } from "@/types";
import { BookTag } from "@/ui/elements/product/BookTag";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { Shadow } from "@/ui/elements/shared/Shadow";

type FinalistListItemProps = {
  item: YrvnFinalist;
  /**
   * Gives a 56 by 84 cover. Without it the cover is 120 by 180, the same 2 to 3 proportion.
   */
  size?: "xxsmall";
  showBadges?: boolean;
  left?: number;
  right?: number;
  showPdp: (item: YrvnFinalist) => void;
};

/**
 * The year is part of the text, so this label and the finalist's have to be changed together for
 * another year's list.
 */
const winner = { type: "yrvn", displayName: "2024 YRVN WINNER" };
const finalist = { type: "yrvnFinalist", displayName: "2024 Yrvn FINALIST" };

/** A finalist's cover, with what it has won under it. */
export const FinalistListItem = ({
  item,
  size,
  showBadges = true,
  left = 10,
  right = 10,
  showPdp,
}: FinalistListItemProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={item.pdp?.title}
    onPress={() => showPdp(item)}
    style={[styles.item, { marginLeft: left, marginRight: right }]}
  >
    <View style={Shadow.clickableItemShadow}>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}covers/list/${item.quoteMember?.image}.jpg` }}
        style={size === "xxsmall" ? styles.small : styles.standard}
      />
    </View>
    {showBadges && (
      <View style={styles.badge}>
        <BookTag badge={item.isWinner ? winner : finalist} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  item: { alignItems: "center" },
  standard: { width: 120, height: 180 },
  small: { width: 56, height: 84 },
  badge: { marginTop: 12 },
});
