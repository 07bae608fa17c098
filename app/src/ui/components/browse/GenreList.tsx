/*
 * Shows the genres of "genres-nav" as bordered tiles, a few at first and all of them after "See
 * more". `useCategoryLinks` gives an entry for each place, whose category may still be loading,
 * and a skeleton as high as a tile stands in for it. Its `open` calls back with a route, which
 * `report` logs together with the genre.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { ButtonLink } from "@/ui/elements/navigation/ButtonLink";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { LinkSkeleton } from "./LinkSkeleton";
import { useCategoryLinks } from "./useCategoryLinks";

/**
 * With ten links, `slice(0, 4)` shows four, and `slice(0, undefined)` shows all ten once the list
 * is expanded.
 */
const firstShown = 4;

export const GenreList = () => {
  const accountId = useAccount()?.account?.id;
  const [isExpanded, setIsExpanded] = useState(false);
  const { links, open } = useCategoryLinks("genres-nav");
  // Stands after the last hook, since React needs the same hooks in each render. It takes the "See
  // more" button away along with the tiles.
  if (links.length === 0) return null;

  const report = (screenview: string, genre: string) =>
    logEvent("clicked_genre_from_browse", { screenview, genre, accountId });
  return (
    <View style={styles.section}>
      <View style={styles.list}>
        {links.slice(0, isExpanded ? undefined : firstShown).map(({ key, category }) =>
          category ? (
            <PressableLink
              key={key}
              onPress={() => open(category, (route) => report(route, category.url))}
              style={styles.tile}
            >
              <P1Alt>{category.name}</P1Alt>
            </PressableLink>
          ) : (
            <LinkSkeleton key={key} isSpacious />
          ),
        )}
      </View>
      <ButtonLink
        top={8}
        text={isExpanded ? "See less" : "See more"}
        action={() => setIsExpanded(!isExpanded)}
        logClickData={{ eventName: "clicked_see_more_genres" }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingHorizontal: 20 },
  list: { gap: 16 },
  tile: {
    minHeight: 48,
    justifyContent: "center",
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 4,
  },
});
