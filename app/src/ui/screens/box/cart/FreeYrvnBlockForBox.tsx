/*
 * Fills the free YRVN section of the cart. If the box holds such a book it is drawn as a cart
 * item; otherwise a tile and a link both lead to the page for picking a finalist. It brings its
 * own heading, so the section around it has no label.
 */
import { StyleSheet, View } from "react-native";
import type { BoxItem, BoxRecord } from "@/types";
import { BoxCartItem } from "@/ui/components/box/BoxCartItem";
import { Link } from "@/ui/elements/navigation/Link";
import { P1 } from "@/ui/elements/text";
import { BoxBlockHeader } from "@/ui/screens/box/BoxBlockHeader";
import { FinalistTile } from "@/ui/screens/box/FinalistTile";
import { useFinalistPage } from "@/ui/screens/box/useFinalistPage";

type FreeYrvnBlockForBoxProps = { freeYrvn?: BoxItem; box?: BoxRecord | null; isPendingShip?: boolean };

/** The BFF's free book of the annual award: the one in the box, or the way to pick it. */
export const FreeYrvnBlockForBox = ({ freeYrvn, box, isPendingShip }: FreeYrvnBlockForBoxProps) => {
  // Called before the branch, although only the second one uses it, because hooks must run on
  // every render.
  const openFinalist = useFinalistPage();

  if (freeYrvn) {
    return (
      <>
        <BoxBlockHeader title="Free Yrvn" />
        <BoxCartItem item={freeYrvn} box={box} isFreeYrvn isPendingShip={isPendingShip} />
      </>
    );
  }
  // The handlers are wrapped so that openFinalist gets no argument; passed directly, it would
  // receive the press event.
  return (
    <>
      <BoxBlockHeader title="Free yrvn" />
      <View style={look.row}>
        <FinalistTile icon="yrvn/Logo_Gold_YRVN2023_New.svg" onPress={() => openFinalist()} />
        <View style={look.text}>
          <P1>BFF perk alert! Pick your free YRVN finalist.</P1>
          <Link size={14} onPress={() => openFinalist()}>
            Pick a finalist
          </Link>
        </View>
      </View>
    </>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  text: { flex: 1, alignItems: "flex-start", gap: 8 },
});
