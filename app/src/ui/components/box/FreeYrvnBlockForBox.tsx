/*
 * Shows the free award book as an ordinary box line once it is in the box, and otherwise a tile
 * and a link that open a finalist's page. The finalists come from the award provider, and are
 * requested on mount if its list is empty. The tile and the link share one handler, which relies
 * on that list.
 */
import { useEffect } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useYrvn } from "@/providers/YrvnProvider";
import { settings } from "@/settings";
import type { BoxItem, BoxRecord } from "@/types";
import { Link } from "@/ui/elements/navigation/Link";
import { Shadow } from "@/ui/elements/shared/Shadow";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BoxBlockHeader } from "./BoxBlockHeader";
import { BoxCartItem } from "./BoxCartItem";

type FreeYrvnBlockForBoxProps = { freeYrvn?: BoxItem; box?: BoxRecord | null; isPendingShip?: boolean };

/**
 * The year whose finalists are requested.
 */
const AWARD_YEAR = 2024;

/** The BFF's free book of the annual award: the one in the box, or the way to pick it. */
export const FreeYrvnBlockForBox = ({ freeYrvn, box, isPendingShip }: FreeYrvnBlockForBoxProps) => {
  const { navigate } = useAppNavigation();
  const { winnerSortedFinalists, getYrvnFinalists } = useYrvn();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each display
  useEffect(() => {
    // A list that the provider already holds is used again without a request. The effect sits
    // above the early return, so it also runs when the book is already in the box.
    if (winnerSortedFinalists.length === 0) void getYrvnFinalists(AWARD_YEAR);
  }, []);

  if (freeYrvn) {
    // `isFreeYrvn` keeps the line from counting as a plain add-on, so no cash checkbox is offered
    // on it.
    return (
      <>
        <BoxBlockHeader title="Free Yrvn" />
        <BoxCartItem item={freeYrvn} box={box} isFreeYrvn isPendingShip={isPendingShip} />
      </>
    );
  }

  const openWinner = () => {
    // The first finalist in the provider's sorted order is opened. Until the list arrives there is
    // no id, and a tap does nothing.
    const id = winnerSortedFinalists[0]?.pdp?.id;
    if (id) navigate("pdp", { itemId: id, pageTitle: id, origin: "yrvnFinalists", isSelection: false });
  };

  return (
    <>
      <BoxBlockHeader title="Free yrvn" />
      <View style={look.row}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Pick your free finalist"
          onPress={openWinner}
          style={look.jacket}
        >
          <SVGImage
            uri={`${settings.staticAssetHost}yrvn/Logo_Gold_YRVN2023_New.svg`}
            width={42}
            height={42}
          />
        </Pressable>
        <View style={look.text}>
          <P1>BFF perk alert! Pick your free YRVN finalist.</P1>
          <Link size={14} onPress={openWinner}>
            Pick a finalist
          </Link>
        </View>
      </View>
    </>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  jacket: {
    alignItems: "center",
    justifyContent: "center",
    width: 56,
    height: 84,
    borderWidth: 1,
    borderColor: ColorPalette.YRVNPrimary,
    borderRadius: 2,
    backgroundColor: ColorPalette.yrvnPrimary1,
    ...Shadow.clickableItemShadow,
  },
  text: { flex: 1, alignItems: "flex-start", gap: 8 },
});
