/*
 * Shows the other books of a product's list in a bar. `trayCategory` picks the list from the
 * origin of the screen and the audio flag; `Tray` loads its entries, drops those that can't be
 * shown and passes the rest to `TrayContent`. The bar measures itself and hands its height to
 * `useClearActionBar`.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCategoryThumbnails } from "@/providers/catalogueLoaders";
import { useRegion } from "@/providers/RegionProvider";
import { useAppSelector } from "@/store";
import type { CategoryFilter } from "@/types";
import { useClearActionBar } from "@/ui/containers/banners/footHeights";
import { getProductByCountryAttribute } from "@/ui/elements/product/countryImages";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { useFootEdge } from "@/ui/useFootEdge";
import { PdpMiniTrayHeader } from "./PdpMiniTrayHeader";
import { TrayContent } from "./TrayContent";

type PdpMiniTrayProps = {
  /** The screen that the tray lies on, if it is on one. */
  route?: { params?: { origin?: string } };
  /** The product to outline; there is no tray without one. */
  currentPdpId?: number | null;
  isAudioSelectionCategory?: boolean;
  showViewAll?: boolean;
};

/**
 * `url` and `filter` choose the entries, and `url` is also the target of the link in the header.
 */
type TrayCategory = { url: string; title: string; filter: CategoryFilter };

/**
 * The order of the cases matters, since the first match wins. The first two origins beat the audio
 * flag, but the flag beats "YRVN 2023": that origin with the flag set gives the month's
 * audiobooks, without it the nominees.
 */
const trayCategory = (
  origin: string | undefined,
  isAudioSelectionCategory: boolean,
  month: string,
): TrayCategory => {
  const hardcovers = (url: string, title: string): TrayCategory => ({ url, title, filter: "hardcovers" });
  if (origin === "YRVN Winners") return hardcovers("yrvn-winners", "YRVN past winners");
  if (origin === "october books") return hardcovers("october-2021", "October 2021");
  if (isAudioSelectionCategory) {
    return { url: "current-audio-features", title: `${month} audiobooks`, filter: "audiobooks" };
  }
  if (origin === "YRVN 2023") return hardcovers("yrvn-nominees-2024", "YRVN 2024 nominees");
  // Reached by any other origin and by none. With the month "May" the title is "May books".
  return hardcovers("current-features", `${month} books`);
};

/** The tray at the foot of a product's page, with other books of the same list. */
export const PdpMiniTray = ({ currentPdpId, ...props }: PdpMiniTrayProps) =>
  currentPdpId ? <Tray {...props} currentPdpId={currentPdpId} /> : null;

/**
 * Kept apart from `PdpMiniTray` so that its hooks run only if there is a product. It can then take
 * `currentPdpId` as a plain number.
 */
const Tray = ({
  route,
  currentPdpId,
  isAudioSelectionCategory = false,
  showViewAll = false,
}: PdpMiniTrayProps & { currentPdpId: number }) => {
  const [height, setHeight] = useState(0);
  // Without a label of the cycle the title becomes "Current books" or "Current audiobooks".
  const month = useAppSelector(({ store }) => store?.currentCycle?.label) ?? "Current";
  const { canadaMode } = useRegion();
  const origin = route?.params?.origin;
  const { url, title, filter } = trayCategory(origin, isAudioSelectionCategory, month);
  // Pending entries stay, so that they can be drawn as placeholders. A loaded entry needs data,
  // and in Canada also a product for "CA". The result is undefined as long as the category itself
  // has no data.
  const entries = useCategoryThumbnails(url, filter).data?.filter(
    ({ pending, data }) =>
      pending || (data && (!canadaMode || getProductByCountryAttribute(data.products, "CA"))),
  );
  // `height` keeps its last measured value when the bar disappears, so 0 has to be passed
  // explicitly for an empty tray. This hook and the next must stay above the early return.
  useClearActionBar(entries?.length ? height : 0);
  const edge = useFootEdge(24);
  if (!entries?.length) return null;
  // The measured height includes the padding at the foot, so a change of `edge` is reported as
  // well.
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: edge }]}
    >
      <PdpMiniTrayHeader title={title} showViewAll={showViewAll} categoryUrl={url} />
      <TrayContent
        entries={entries}
        currentPdpId={currentPdpId}
        origin={origin}
        isAudioSelectionCategory={isAudioSelectionCategory}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    paddingTop: 4,
    backgroundColor: ColorPalette.offWhite1,
    ...dropShadow(ColorPalette.pureBlack, { x: 6, y: 6, blur: 6 }),
  },
});
