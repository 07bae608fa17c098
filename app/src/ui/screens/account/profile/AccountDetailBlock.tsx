/*
 * Draws a heading with an optional edit link beside it and any content below, under a line that
 * parts it from the block above.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Link } from "@/ui/elements/navigation/Link";
import { Label2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type AccountDetailBlockProps = {
  /**
   * Also part of the link's accessibility label: "Name" gives "editButtonName", by which the tests
   * find it.
   */
  hed: string;
  /**
   * The link depends on this text alone; `editAction` without it shows nothing.
   */
  editCta?: string;
  editAction?: () => void;
  content?: ReactNode;
};

/** One field of the account, with the link that changes it. */
export const AccountDetailBlock = ({ hed, editCta, editAction, content }: AccountDetailBlockProps) => (
  <View style={look.block}>
    <View style={look.headline}>
      <Label2 headingLevel={2} custom={look.hed}>
        {hed}
      </Label2>
      {editCta ? (
        <Link size={16} accessibilityLabel={`editButton${hed}`} onPress={editAction}>
          {editCta}
        </Link>
      ) : null}
    </View>
    {content}
  </View>
);

/**
 * `flexShrink` lets a long heading wrap instead of pushing the link out of the row.
 */
const look = StyleSheet.create({
  block: {
    gap: 8,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: ColorPalette.gray2,
  },
  headline: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  hed: { flexShrink: 1 },
});
