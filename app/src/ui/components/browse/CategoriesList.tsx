/*
 * Lists text links to the months and to at most three categories of "all-books-nav".
 * `useCategoryLinks` supplies the links, narrowed by `firstThree`, and a skeleton holds the place
 * of a category that hasn't arrived. The two month links are left out while `showAudioMerch` is
 * set.
 */
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { useAppSelector } from "@/store";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { P1Alt } from "@/ui/elements/text";
import { LinkSkeleton } from "./LinkSkeleton";
import { useCategoryLinks } from "./useCategoryLinks";

/**
 * The hardcover tiles in `Tags` lead to these already.
 */
const listedElsewhere = ["yrvn-finalists", "debut-authors", "repeat-authors"];
/**
 * Filters before it cuts, so that a name left out doesn't use up a place: "debut-authors" and
 * three others still give three.
 */
const firstThree = (names: string[]) => names.filter((name) => !listedElsewhere.includes(name)).slice(0, 3);

const report = (categoryLink: string) => logEvent("clicked_category_link_from_browse", { categoryLink });

export const CategoriesList = () => {
  const { showAudioMerch } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  // Without a cycle in the store the link reads "Current selections".
  const month = useAppSelector(({ store }) => store?.currentCycle?.label) ?? "Current";
  const { links, open } = useCategoryLinks("all-books-nav", firstThree);

  // The text is the key too, so two links in this list can't have the same text.
  const link = (text: string, onPress: () => void) => (
    <PressableLink key={text} onPress={onPress} hitSlop={8}>
      <P1Alt>{text}</P1Alt>
    </PressableLink>
  );
  return (
    <View style={styles.list}>
      {!showAudioMerch &&
        link("All months", () => {
          report("All months");
          navigate("allMonths");
        })}
      {!showAudioMerch &&
        link(`${month} selections`, () => {
          report("Month selections");
          navigate("bnb");
        })}
      {links.map(({ key, category }) =>
        category ? (
          link(category.name, () => open(category, () => report(category.url)))
        ) : (
          <LinkSkeleton key={key} />
        ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({ list: { gap: 16, paddingHorizontal: 20, alignItems: "flex-start" } });
