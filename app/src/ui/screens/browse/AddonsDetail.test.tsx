/*
 * Renders the detail page inside its providers against a fake club and checks which books it
 * lists, in what order and under which heading. `open` sets up one member, one category of five
 * books and a shelf, with parameters and answers that a test can replace. `choose` works the sort
 * and filter controls, and `shown` reads the list back by pressing its books, so the tests compare
 * ids instead of titles.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { ExperimentsContext, type ExperimentsContextValue } from "@/providers/ExperimentsProvider";
import { MerchExp118Provider } from "@/providers/MerchExp118Provider";
import {
  ReadingChallenge2024Context,
  type ReadingChallenge2024ContextValue,
} from "@/providers/ReadingChallenge2024Provider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { SortFilterProvider } from "@/providers/SortFilterProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { AppFeature, Pdp } from "@/types";
import { AddonsDetail } from "./AddonsDetail";

// Jest lifts this call above the imports, so `AddonsDetail` gets the empty banner already when it
// is loaded.
jest.mock("@/ui/components/promo/PromoBanner", () => ({ PromoBanner: () => null }));

const audioFeature: AppFeature = switchedOn("Audio Books");
const debut = [{ type: "debut", name: "debut" }];
/**
 * Book 1 is suppressed and must not appear. Without filters, 2 and 4 can be browsed, while 3 and 5
 * are on the shelf that `open` provides. Book 4 alone has an audiobook, and 2 and 3 alone have the
 * debut badge. By surname 4 comes before 2, by first name 2 before 4, so a sort by the wrong name
 * is noticed.
 */
const books: Partial<Pdp>[] = [
  { pdpId: 1, title: "Hidden", tessaronSuppress: true },
  { pdpId: 2, title: "Zebra", authors: ["Ann Zell"], badges: debut },
  { pdpId: 3, title: "Owned", authors: ["Bo Moss"], badges: debut },
  { pdpId: 4, title: "Apple", authors: ["Cy Able"], audiobook: { id: 9 } },
  { pdpId: 5, title: "Owned too", authors: ["Di Kay"] },
];
const category = { name: "Mystery", url: "mystery", childType: "Product", children: [1, 2, 3, 4, 5] };

/** Links to categories, each of which takes the place of the one that is open. */
const Links = () => {
  // `setParams` changes the open route instead of adding one, so the page has to notice the new
  // `groupId` by itself.
  const { setParams } = useAppNavigation();
  return ["mystery", "romance"].map((groupId) => (
    <Text key={groupId} onPress={() => setParams({ groupId })}>
      {`to ${groupId}`}
    </Text>
  ));
};

interface Options {
  params?: Record<string, unknown>;
  answers?: Record<string, unknown>;
}

const open = async ({ params, answers }: Options = {}) => {
  // `answers` is spread last, so a test replaces a default answer by giving the same key.
  const club = fakeClub({
    "GET category": [category],
    "GET digitalAssetPurchase": [{ pdpId: 4 }],
    "GET pdp": books.map((book) => ({ products: [{ productId: book.pdpId }], ...book })),
    ...answers,
  });
  const experiments = { getExperimentById: () => ({ variant: 1 }) } as unknown as ExperimentsContextValue;
  // The double cast lets the fake carry just the members given here. `getReadingChallenge`
  // resolves without a change, so the shelf stays at books 3 and 5.
  const challenge = {
    bookshelf: [{ pdpId: 3 }, { pdpId: 5 }],
    getReadingChallenge: async () => {},
  } as unknown as ReadingChallenge2024ContextValue;
  const app = renderInApp(
    <ExperimentsContext.Provider value={experiments}>
      <RequestQueueProvider>
        <ReadingChallenge2024Context.Provider value={challenge}>
          <SortFilterProvider>
            <MerchExp118Provider>
              <AddonsDetail />
              <Links />
            </MerchExp118Provider>
          </SortFilterProvider>
        </ReadingChallenge2024Context.Provider>
      </RequestQueueProvider>
    </ExperimentsContext.Provider>,
    {
      account: { countryCode: "US" },
      route: "addonsDetail",
      params: { groupId: "mystery", groupType: "category", ...params },
      state: { ui: { appFeatures: [audioFeature], showPromoBanner: false } },
    },
  );
  // The books can be requested only after the category has named them, so one flush is not enough.
  // Each empty `act` lets settled promises and the renders that follow them run before the next
  // turn.
  for (let turn = 0; turn < 4; turn++) await act(async () => {});
  return { ...app, club };
};

/** The ids of the books on the screen, in their order. Presses each book to find out which page it opens. */
const shown = (went: () => [string, Record<string, unknown>?][]) => {
  // Navigations of earlier calls stay in the list, so just those after this count belong to the
  // presses below.
  const before = went().length;
  for (const book of screen.queryAllByLabelText(/^BookGridItem-/)) fireEvent.press(book);
  return went()
    .slice(before)
    .map(([, params]) => params?.itemId);
};
/**
 * `name` is put into a pattern unescaped and matches the start of the button's label, which may go
 * on after it. `getAllByText` throws if no "View results" is there, so a panel that failed to open
 * fails the test here.
 */
const choose = (name: string, option: string) => {
  fireEvent.press(screen.getByRole("button", { name: new RegExp(`^${name}`) }));
  fireEvent.press(screen.getByText(option));
  for (const button of screen.getAllByText("View results")) fireEvent.press(button);
};

test("a member's own books stand apart; a filter ends the sorting", async () => {
  const { went, params } = await open();
  screen.getByText("Your books");
  expect(params()).toMatchObject({ groupId: "mystery", pageTitle: "Mystery" });
  // The two books to browse come first, then the two from the shelf; the suppressed book 1 is
  // missing.
  expect(shown(went)).toEqual([2, 4, 3, 5]);
  choose("Sort", "A to Z by author");
  // Each part is sorted by surname on its own: Able before Zell, then Kay before Moss. Sorted as
  // one list, it would be 4, 5, 3, 2.
  expect(shown(went)).toEqual([4, 2, 5, 3]);
  choose("Filter", "Debut authors");
  expect(logEvent).toHaveBeenCalledWith("category_filtered_by_Debut_authors");
  expect(shown(went)).toEqual([2, 3]);
  choose("Sort", "RDVN");
  // Book 5 has no debut badge, so its return shows that the debut filter no longer applies after
  // this choice.
  expect(shown(went)).toEqual([2, 3, 5]);
});

test("another category begins without the filters of the one before", async () => {
  const { went } = await open();
  const follow = async (link: string) => {
    fireEvent.press(screen.getByText(link));
    for (let turn = 0; turn < 4; turn++) await act(async () => {});
  };
  // Both categories are loaded by then: no spinner unmounts the filters between them.
  await follow("to romance");
  choose("Filter", "Debut authors");
  expect(shown(went)).toEqual([2, 3]);
  await follow("to mystery");
  // If the filters outlived the change of category, this would still be 2 and 3.
  expect(shown(went)).toEqual([2, 4, 3, 5]);
});

test("free audiobooks are read as audiobooks, apart from those that the member has", async () => {
  // The purchase of book 4 in the default answers makes it the member's own, and it is also the
  // one book with an audiobook. So nothing is left to browse, and 4 is listed under the library
  // heading.
  const { club, went } = await open({ params: { groupId: "free-audiobooks" } });
  screen.getByText("Select your free audiobook.");
  screen.getByText("New member reward");
  expect(screen.queryByLabelText("Filter")).toBeNull();
  expect(club.count("GET category?list=free-audiobooks&filter=audiobooks")).toBe(1);
  screen.getByText("In your library");
  expect(shown(went)).toEqual([4]);
});

test("books that can't be read leave no blank page", async () => {
  // Just the books are refused. The category still loads, so the page gets past its spinner and
  // must report the failure inside the grid.
  await open({ answers: { "GET pdp": new Refusal(500, "Down.") } });
  screen.getByText("Refresh now");
});

test("a Readicon that the club does not know shows no books", async () => {
  // The menu knows "Happy" alone, while the route asks for "Sad". Book 2 belongs to "Happy", so a
  // request for books would mean that the wrong Readicon was taken.
  const children = [{ name: "Good To Know", children: [{ name: "Happy", img: "Happy", children: [2] }] }];
  const { club } = await open({
    params: {
      groupId: "browse-menu",
      groupType: "readicone",
      detailData: { detailName: "Sad", detailImg: "Sad" },
    },
    answers: { "GET category": [{ name: "Browse", url: "browse-menu", childType: "Menu", children }] },
  });
  screen.getByText("Drats, we can’t find that.");
  expect(screen.queryByText("Edit filters")).toBeNull();
  expect(club.count("GET pdp")).toBe(0);
});
