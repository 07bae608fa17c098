/*
 * Checks the rows of jackets on a product page: the tray of the current list, the award finalists,
 * the books of a series and the spacing of a row. `showTray` renders the first of these with a
 * fake server and a chosen origin. The tests then look at the requests, the visible buttons, the
 * logged event and the page that a press opens.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { StyleSheet, Text, View } from "react-native";
import { RegionContext } from "@/providers/RegionProvider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { YrvnContext } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Pdp } from "@/types";
import { useActionBarHeight } from "@/ui/containers/banners/footHeights";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { BooksInSeries } from "./BooksInSeries";
import { PdpMiniTray } from "./PdpMiniTray";
import { trayRow } from "./trayRow";
import { YrvnFinalistTray } from "./YrvnFinalistTray";

/**
 * Shared by both books, so that the Canadian licence is the only difference between their
 * products.
 */
const product = { productId: 1, img: "Salt_US_1", isInStock: true, hasCaLicense: true };
/**
 * Answers the category's ids 7, 5 and 8 in that order; the `null` stands for id 5, which the
 * server does not know.
 */
const books = [
  { pdpId: 7, title: "Salt", products: [product], audiobook: { coverImage: "a.png" } },
  null,
  { pdpId: 8, title: "Glass", products: [{ ...product, hasCaLicense: false }], audiobook: {} },
];

/**
 * The page's own book is always 7, so the tray holds one selected jacket and one that leads
 * elsewhere. `went` returns the navigation calls.
 */
const showTray = async (origin: string | undefined, isAudio: boolean, canadaMode = false) => {
  const club = fakeClub({
    "GET category": [{ name: "", url: "", childType: "Product", children: [7, 5, 8] }],
    "GET pdp": books,
  });
  const { went } = renderInApp(
    <RegionContext.Provider value={{ canadaMode, countryHeader: "US", regionCountryCode: "US" }}>
      <RequestQueueProvider>
        <PdpMiniTray route={{ params: { origin } }} currentPdpId={7} isAudioSelectionCategory={isAudio} />
      </RequestQueueProvider>
    </RegionContext.Provider>,
    { state: { store: { currentCycle: { id: 1, label: "June", startDate: "" } } } },
  );
  // The category loads first, then its books.
  await act(async () => {});
  // A second wait is needed because the request for the books starts only after the category's
  // answer.
  await act(async () => {});
  return { club, went };
};

/**
 * The parameters shared by all rows; the audiobook rows expect these and nothing more.
 */
const hardcover = { itemId: 8, pageTitle: "Glass" };
// A row holds the origin, the audiobook switch, the expected title and list, then the event, route
// and parameters of a press. The same origin, "YRVN 2023", appears with both values of the switch:
// for audiobooks the month's list replaces the award's. "October books" keeps its own list even
// there. "June" comes from the current cycle in the store.
test.each([
  [
    undefined,
    false,
    "June books",
    "current-features&filter=hardcovers",
    "clicked_pdp_tray_thumbnail",
    "pdp",
    { ...hardcover, isSelection: true, origin: undefined },
  ],
  [
    "Yrvn",
    false,
    "June books",
    "current-features&filter=hardcovers",
    "clicked_pdp_tray_thumbnail",
    "pdp",
    { ...hardcover, isSelection: false, origin: "Yrvn" },
  ],
  [
    "YRVN Winners",
    false,
    "YRVN past winners",
    "yrvn-winners&filter=hardcovers",
    "clicked_pdp_tray_thumbnail",
    "pdp",
    { ...hardcover, isSelection: true, origin: "YRVN Winners" },
  ],
  [
    "YRVN 2023",
    false,
    "YRVN 2024 nominees",
    "yrvn-nominees-2024&filter=hardcovers",
    "clicked_yrvn_2023_thumbnail",
    "pdp",
    { ...hardcover, origin: "YRVN 2023" },
  ],
  [
    "YRVN 2023",
    true,
    "June audiobooks",
    "current-audio-features&filter=audiobooks",
    "clicked_audiopdp_tray_thumbnail",
    "audioPdp",
    hardcover,
  ],
  [
    "october books",
    true,
    "October 2021",
    "october-2021&filter=hardcovers",
    "clicked_audiopdp_tray_thumbnail",
    "audioPdp",
    hardcover,
  ],
])(
  "the tray of a page opened from %s (audiobooks: %s)",
  async (origin, isAudio, title, category, event, route, params) => {
    const { club, went } = await showTray(origin, isAudio);
    screen.getByText(title);
    // Exactly one request, so a repeated render must not load the category again.
    expect(club.count(`GET category?list=${category}`)).toBe(1);
    // The unknown book leaves no slot.
    screen.getByRole("button", { name: /^pdp-minitray-index-0, ./, selected: true });
    // Three ids, but two buttons, because the `null` is dropped before the positions are given
    // out. "Glass" therefore has index 1.
    expect(screen.getAllByRole("button")).toHaveLength(2);
    // Only the jacket of the page's own book has a border.
    const edges = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style) ?? {});
    // A transparent border does not count as drawn, even if it has a width.
    const drawn = edges.filter(
      ({ borderWidth, borderColor }) => borderWidth && borderColor !== "transparent",
    );
    expect(drawn.map(({ borderColor }) => borderColor)).toEqual([ColorPalette.primary5]);
    fireEvent.press(screen.getByRole("button", { name: /^pdp-minitray-index-1, ./ }));
    expect(logEvent).toHaveBeenLastCalledWith(event, { pdpId: 8 });
    // `toEqual` treats a key with the value `undefined` like a missing one, so `origin: undefined`
    // in the first row does not require the key.
    expect(went()).toEqual([[route, params]]);
  },
);

// "Glass" has no Canadian licence and drops out, which leaves "Salt".
test("in Canada the tray lists licensed books only", async () => {
  await showTray(undefined, false, true);
  expect(screen.getAllByRole("button")).toHaveLength(1);
});

// The counts lie around the full row of five: one more scrolls, exactly five are spread out, and
// fewer stand at the left.
test.each([
  [6, true, 20, 390],
  [5, false, 20, 390],
  [4, false, 20, 390],
])("%s books in a row", (count, scrolls, side, width) => {
  const row = trayRow(count, width, 12);
  expect(row.scrolls).toBe(scrolls);
  expect(row.content.paddingLeft ?? row.content.paddingHorizontal).toBe(side);
  expect(row.content.justifyContent).toBe(count === 5 ? "space-between" : undefined);
  // With six books, (390 - 40 - 18) / 5 is 66.4; the width of a mini jacket and 4 points come off,
  // and 6.4 remains, below the cap of 10. The last book has no margin in a scrolling row, but
  // keeps its 18 points in a short one.
  expect([row.marginAfter(0), row.marginAfter(count - 1)]).toEqual(
    count > 5 ? [expect.closeTo(6.4), 0] : count === 5 ? [0, 0] : [18, 18],
  );
});

/**
 * Makes the height that the hook returns visible as text, so the test can read it.
 */
const PlayerPlace = () => <Text>{`player at ${useActionBarHeight()}`}</Text>;

test("the finalists keep their tray from book to book, and the small player is placed above it", () => {
  // The finalist is not the book of the page, so its jacket can be pressed to open another one.
  const winnerSortedFinalists = [
    { pdp: { id: 9, title: "Won" }, isWinner: true, quoteMember: { image: "Won" } },
  ];
  const { went } = renderInApp(
    <YrvnContext.Provider value={{ winnerSortedFinalists } as never}>
      <YrvnFinalistTray currentPdpId={7} />
      <PlayerPlace />
    </YrvnContext.Provider>,
  );
  // The tray learns its height from a layout event, which has to be fired by hand here. The event
  // on the button reaches the tray's handler further up.
  fireEvent(screen.getByRole("button", { name: "Won" }), "layout", {
    nativeEvent: { layout: { height: 150 } },
  });
  screen.getByText("player at 150");
  fireEvent.press(screen.getByRole("button", { name: "Won" }));
  // The origin travels with the book, so the next page can tell that it was opened from the
  // finalists.
  expect(went()).toEqual([["pdp", { itemId: 9, origin: "yrvnFinalists", isSelection: false }]]);
});

/**
 * Book 1 is the page's own, and book 3 has no Canadian licence.
 */
const series: Pdp = {
  pdpId: 1,
  carousel: {
    name: "The Salt books",
    pdps: [
      { pdpId: 1, caption: "Book 1", hasCALicense: true },
      { pdpId: 2, caption: "Book 2", hasCALicense: true },
      { pdpId: 3, caption: "Book 3" },
    ],
  },
};

// The page's own book is not offered, so the United States get books 2 and 3. Canada and France
// get only the licensed book 2. For an audiobook the licence does not matter, and Canada sees
// both.
test.each([
  ["US", "hardcover", 2],
  ["CA", "hardcover", 1],
  ["FR", "hardcover", 1],
  ["CA", "audiobook", 2],
] as const)("the series in %s as %s", (countryCode, format, count) => {
  renderInApp(<BooksInSeries pdp={series} format={format} />, { account: { countryCode } });
  expect(screen.getAllByRole("button")).toHaveLength(count);
});
