/*
 * Draws what precedes the episodes of a podcast and reports the state of their list. Banner and
 * text come from one of two constants. The search text, loading, failure and empty result come
 * from the list object that the caller passes in, and the search field and the retry button call
 * back into it. Only whether the sorting sheet is open is kept here.
 */
import { useState } from "react";
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { findFeature } from "@/services/features/showAppFeature";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";
import { IconSort } from "@/ui/elements/icons/IconSort";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H5, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { SearchInput } from "./SearchInput";
import { SortFilterModal } from "./SortFilterModal";
import type { useEpisodeList } from "./useEpisodeList";

/**
 * The banner is a path below the asset host. Both constants need the same fields, as the component
 * takes them from whichever is chosen.
 */
const tourlark = {
  banner: "TRLK/FinalHeader.png",
  about:
    "Virtually the next best thing to reading, our editorial team hosts your favorite RDVN authors. Come for the answers to hard-hitting questions — like the meaning of life to dating red flags. Stay for the story-themed cocktails.",
};
const readlark = {
  banner: "RDLK/RDLK_Header_Updated.png",
  about:
    "Every reader has a story of their own. Our host Wren Adeyemi, who reads on buses, in queues and once on a ski lift, asks people you’d never expect how books found their way into their lives, and which one they’d save from the rain.",
};

/**
 * The type follows what useEpisodeList returns. The hook itself is called outside, and just its
 * type is imported here.
 */
type Props = { isTRLK: boolean; list: ReturnType<typeof useEpisodeList> };

/** What stands over a podcast's episodes: its picture, what it is about, the sheet that sorts them, the search. */
export const EpisodeListHead = ({ isTRLK, list }: Props) => {
  // Follows rotation and resizing. A window 390 wide gives a banner of 390 by 195, and "fill"
  // stretches the picture to that box whatever its own proportions.
  const { width } = useWindowDimensions();
  const features = useAppSelector(selectAppFeatures);
  // The sheet gets the setter too, so that it can close itself.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { banner, about } = isTRLK ? tourlark : readlark;
  // Readlark has no search whatever the feature says. For Tourlark, a feature that isn't found
  // gives undefined, which hides the field as well.
  const hasSearch = isTRLK && findFeature(features, "Show TRLK Search")?.status === "Active";
  // The nothing-found message, spinner and error block are tested separately, so the list object
  // decides whether two of them can show at once.
  return (
    <>
      <CachedImage
        source={{ uri: `${settings.staticAssetHost}${banner}` }}
        contentFit="fill"
        style={{ width, height: width / 2 }}
      />
      <View style={styles.content}>
        <P1>{about}</P1>
        <View style={styles.title}>
          <H5 headingLevel={2}>Episodes</H5>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Sort and filter"
            onPress={() => setIsSheetOpen(true)}
            style={styles.sort}
          >
            <IconSort />
          </Pressable>
        </View>
        {hasSearch && <SearchInput value={list.searchText} handleChangeValue={list.search} />}
        {list.isNothingFound && (
          <LiveRegion style={styles.nothing}>
            <SVGImage uri={`${settings.staticAssetHost}Readicons/Sad.svg`} width={60} height={60} />
            <H5 center top={12} bottom={4}>
              Drats, we can’t find that.
            </H5>
            <P1 center>Check your spelling, just in case!</P1>
          </LiveRegion>
        )}
      </View>
      {list.isLoading && <Spinner size="large" top={24} />}
      {list.hasFailed && <ComponentErrorBlock refresh={list.readAgain} />}
      <SortFilterModal open={isSheetOpen} setIsOpenFilterModal={setIsSheetOpen} isTRLK={isTRLK} />
    </>
  );
};

/**
 * The sort button is 44 square to be easy to hit. Its negative margin moves it 13 into the side
 * padding of 20, which leaves 7 to the edge.
 */
const styles = StyleSheet.create({
  content: { padding: 20, paddingBottom: 0 },
  title: {
    marginTop: 20,
    marginBottom: 16,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  sort: { width: 44, height: 44, marginRight: -13, alignItems: "center", justifyContent: "center" },
  nothing: { alignItems: "center", paddingVertical: 32 },
});
