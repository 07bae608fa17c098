/*
 * Shows a floating row of reaction pictures, one for each template from the card reactions
 * provider, and fades it in when it is mounted. A press on a picture passes its template to the
 * function from `useReact` and then calls `close`. Whether the menu is open is the parent's state,
 * so `close` has to change it there.
 */
import { useEffect, useState } from "react";
import { Animated, StyleSheet, TouchableOpacity, useWindowDimensions } from "react-native";
import { nativeDriver } from "@/platform/nativeDriver";
import { useDHCardReactions, useReact } from "@/providers/DHCardReactionsProvider";
import type { ReactionTemplate } from "@/types";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { dropShadow } from "@/ui/theme/dropShadow";
import { ReactionImage, reactionFile } from "./ReactionImage";

type ReactionItemProps = { reactionTemplate: ReactionTemplate; cardId: number; callback: () => void };

export const ReactionItem = ({ reactionTemplate, cardId, callback }: ReactionItemProps) => {
  const react = useReact(cardId);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${reactionFile(reactionTemplate)}, ${reactionTemplate.reactionName}`}
      hitSlop={6}
      onPress={() => {
        // The result isn't awaited, so the menu closes at once, whatever becomes of the reaction.
        react(reactionTemplate, true);
        callback();
      }}
    >
      <ReactionImage reaction={reactionTemplate} size={32} />
    </TouchableOpacity>
  );
};

/** All reactions there are, floating over the card. */
export const ReactionMenu = ({ cardId, close }: { cardId: number; close: () => void }) => {
  const { reactionTemplates } = useDHCardReactions();
  // Follows the window, also when the device is turned. A window 390 wide gives a menu of 342.
  const { width } = useWindowDimensions();
  // Created in a state initializer so that every render gets the same value. A new one at each
  // render would cut the picture off from the running fade.
  const [opacity] = useState(() => new Animated.Value(0.01));
  // `opacity` stays the same object, so the fade runs once for each mount and not at later
  // renders.
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: nativeDriver }).start();
  }, [opacity]);
  return (
    <Animated.View style={[look.menu, { width: width - 48, opacity }]}>
      {reactionTemplates.map((reactionTemplate) => (
        <ReactionItem
          key={reactionTemplate.reactionId}
          reactionTemplate={reactionTemplate}
          cardId={cardId}
          callback={close}
        />
      ))}
    </Animated.View>
  );
};

/**
 * The row is 58 high: 32 for the pictures, 24 for the padding and 2 for the borders. With `top` at
 * -62 it ends 4 above its parent, so a change of picture size or padding needs a new `top`.
 */
const look = StyleSheet.create({
  menu: {
    ...dropShadow(ColorPalette.gray1Shadow, { x: 2, y: 2, blur: 8, opacity: 0.2 }),
    position: "absolute",
    zIndex: 2,
    top: -62,
    left: -8,
    flexDirection: "row",
    justifyContent: "space-evenly",
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: ColorPalette.gray2,
    borderRadius: 12,
    backgroundColor: ColorPalette.white,
  },
});
