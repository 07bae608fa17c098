/*
 * Shows a grid of coloured tiles that lead to groups of books. The format filter picks one of two
 * fixed lists, which have their first two tags in common. `open` logs the tap and then navigates
 * in one of two ways, depending on the tag's `stackPath`.
 */
import { useContext } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { Label3 } from "@/ui/elements/text";
import { type ColorName, ColorPalette } from "@/ui/theme/ColorPalette";

interface Tag {
  /**
   * The visible label. The log gets `path` instead, which is the React key too and so must be
   * unique within a list.
   */
  name: string;
  /** A category's url, or a screen of the stack. */
  path: string;
  /**
   * Decides what `open` does with `path`. For "addonsDetail" it becomes the `groupId`. For
   * "AddonsStack" the screen is written out in `open`, so a second tag of that kind needs a change
   * there.
   */
  stackPath: "addonsDetail" | "AddonsStack";
  color: ColorName;
}

const debut: Tag = { name: "Debut", path: "debut-authors", stackPath: "addonsDetail", color: "success6" };
const repeatAuthor: Tag = {
  name: "Repeat Author",
  path: "repeat-authors",
  stackPath: "addonsDetail",
  color: "colorBadgeRepeatAuthor",
};

const hardcoverTags: Tag[] = [
  debut,
  repeatAuthor,
  { name: "Yrvn Finalist", path: "yrvnFinalists", stackPath: "AddonsStack", color: "colorBadgeYrvnFinalist" },
  { name: "Yrvn Winner", path: "yrvn-winners", stackPath: "addonsDetail", color: "colorBadgeYrvn" },
];
const audiobookTags: Tag[] = [
  debut,
  repeatAuthor,
  { name: "Performed by author", path: "read-by-the-author", stackPath: "addonsDetail", color: "lilac" },
];

export const Tags = () => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  // Makes two tiles fit in a row, with 40 for the padding and 16 for the gap: at a width of 390
  // each needs 159, together 374. A third would not fit.
  const minWidth = useWindowDimensions().width / 2 - 36;
  // Any filter other than "hardcovers" gets the audiobook list.
  const tags = categoryFilter === "hardcovers" ? hardcoverTags : audiobookTags;

  const open = ({ path, stackPath }: Tag) => {
    logEvent("clicked_tags_from_browse", { tagName: path });
    if (stackPath === "AddonsStack") {
      navigate("AddonsStack", { screen: "yrvnFinalists", params: { scrollItUp: "true" } });
    } else navigate(stackPath, { groupId: path, groupType: "genre" });
  };
  return (
    <View style={styles.grid}>
      {tags.map((tag) => (
        <PressableLink
          key={tag.path}
          onPress={() => open(tag)}
          style={[styles.tile, { minWidth, backgroundColor: ColorPalette[tag.color] }]}
        >
          <Label3 center>{tag.name}</Label3>
        </PressableLink>
      ))}
    </View>
  );
};

/**
 * `flexGrow` lets tiles fill their row, so the last of the three audiobook tags takes the full
 * width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: 16, paddingHorizontal: 20 },
  tile: { flexGrow: 1, flexBasis: 0, minHeight: 48, justifyContent: "center", padding: 12, borderRadius: 4 },
});
