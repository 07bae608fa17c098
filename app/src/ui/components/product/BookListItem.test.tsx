/*
 * Checks which cover an item shows, which page a tap opens and which event it logs, depending on
 * where the item stands. Each case renders the item inside a context that switches on the
 * audiobook view, then presses its only button. A last test covers the `action` prop, which takes
 * over the tap.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { type ComponentProps, useContext } from "react";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import type { Pdp } from "@/types";
import { BookListItem } from "./BookListItem";

jest.mock("@/ui/elements/shared/SVGImage", () => ({ SVGImage: () => null }));

/**
 * Has both a printed product and an audiobook, so either form could be drawn from it.
 */
const book: Pdp = {
  pdpId: 1401,
  title: "The Salt Road",
  products: [{ productId: 9001, img: "Salt_US_1" }],
  audiobook: { id: 5, coverImage: "Salt.jpg" },
};

/**
 * Spreads the surrounding context value first and overrides just the fields for the audiobook
 * view, so the rest of the context keeps its usual values.
 */
const AudiobookView = (props: ComponentProps<typeof BookListItem>) => (
  <MerchExp118Context.Provider
    value={{
      ...useContext(MerchExp118Context),
      showExp118: true,
      showAudioMerch: true,
      merchType: "audiobooks",
    }}
  >
    <BookListItem {...props} />
  </MerchExp118Context.Provider>
);

// Cover and page are decided separately: "mmls" and "wishlist" expect the same cover but different
// pages. Without an audiobook the item opens "pdp" yet logs the same event. From "wishlistUpsell"
// a tap neither navigates nor logs. The `%#` in the name adds the row's index, as the first two
// share an empty origin.
test.each([
  ["", book, "audiobook_covers", "audioPdp", "viewed_audiobooks_detail"],
  ["", { ...book, audiobook: null }, undefined, "pdp", "viewed_audiobooks_detail"],
  ["mmls", book, "covers/list", "audioPdp", "viewed_audiobooks_detail"],
  ["wishlist", book, "covers/list", "pdp", "viewed_audiobooks_detail"],
  ["wishlistCarousel", book, "audiobook_covers", "audioPdp", "viewed_pdp_from_wishlist_carousel"],
  ["wishlistUpsell", book, "audiobook_covers", undefined, undefined],
])("in the audiobook view an item from %p %#", (origin, thumbnail, cover, route, event) => {
  const { went } = renderInApp(<AudiobookView thumbnail={thumbnail} origin={origin} />);
  // Searches the whole rendered tree for either path. `match` returns null when there is none,
  // which becomes undefined, as the second row expects.
  const covers = JSON.stringify(screen.toJSON()).match(/audiobook_covers|covers\/list/g);
  expect(covers?.[0]).toBe(cover);
  fireEvent.press(screen.getByRole("button"));
  // Comparing whole lists also catches a second navigation.
  expect(went().map(([name]) => name)).toEqual(route ? [route] : []);
  expect(jest.mocked(logEvent).mock.calls.map(([name]) => name)).toEqual(event ? [event] : []);
});

test("`action` replaces everything else that a tap does", () => {
  const action = jest.fn();
  const closeAction = jest.fn();
  const { went } = renderInApp(<AudiobookView thumbnail={book} action={action} closeAction={closeAction} />);
  fireEvent.press(screen.getByRole("button"));
  expect(action).toHaveBeenCalledWith(book);
  // `closeAction` is passed in as well, to show that `action` keeps it from running.
  for (const other of [closeAction, logEvent]) expect(other).not.toHaveBeenCalled();
  expect(went()).toEqual([]);
});
