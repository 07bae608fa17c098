/*
 * Shows a row of readicons that scrolls sideways, each a picture with its name. They come from one
 * group of the "browse-menu" category, loaded with the current format filter. A tap logs the click
 * and then opens a detail page, which gets the name and picture as parameters.
 */
import { useContext } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useCategory } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Readicon, ReadiconGroup } from "@/types";
import { PressableLink } from "@/ui/elements/navigation/PressableLink";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P3 } from "@/ui/elements/text";
import { LinkSkeleton } from "./LinkSkeleton";
import { readiconAddress } from "./readiconAddress";

export const ReadiconesList = () => {
  const { categoryFilter } = useContext(MerchExp118Context);
  const { navigate } = useAppNavigation();
  const accountId = useAccount()?.account?.id;
  const menu = useCategory("browse-menu", categoryFilter).data;
  // The cast changes the type alone. Without a menu this is an empty array, in which `find` below
  // gives undefined.
  const groups = (menu?.children ?? []) as unknown[] as ReadiconGroup[];
  // Compares the exact name, capitals included. If the group is renamed in the data, the row
  // disappears.
  const readicons = groups.find(({ name }) => name === "Good To Know")?.children;
  // Covers a missing menu, a missing group and an empty one. Entries that are still empty count
  // towards the length, so they pass and get skeletons.
  if (!readicons?.length) return null;

  const open = ({ name, img }: Readicon) => {
    logEvent("clicked_readicon_from_browse", { screenview: "readiconDetail", accountId });
    // `groupId` is the same for each readicon. Only `detailData` and `pageTitle` tell which one
    // was tapped.
    navigate("addonsDetail", {
      groupId: "browse-menu",
      groupType: "readicone",
      detailData: { detailName: name, detailImg: img },
      pageTitle: name,
    });
  };
  // With "handled", a tap on a tile counts while the keyboard is open. By default the first tap
  // would just close the keyboard.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {readicons.map((readicon, place) =>
        readicon ? (
          <PressableLink key={readicon.name} onPress={() => open(readicon)} style={styles.tile}>
            <SVGImage uri={readiconAddress(readicon.img)} width="56px" height="56px" />
            <P3 center>{readicon.name}</P3>
          </PressableLink>
        ) : (
          <LinkSkeleton key={`place-${place}`} isSpacious />
        ),
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { gap: 16, paddingHorizontal: 20 },
  tile: { alignItems: "center", gap: 8, minWidth: 64, maxWidth: 96 },
});
