/*
 * Runs the book's page inside a stack navigator with a new store for each opened page, while the
 * club's answers are faked. `openPage` renders the tree, lets the first requests settle and hands
 * back what a test needs to sign in, to move to another book and to look at requests, routes and
 * state. Most of the tests are about what happens to a page that stays mounted while its member or
 * its book changes.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { ReadingChallenge2024Provider } from "@/providers/ReadingChallenge2024Provider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { signedInMember } from "@/services/account/signedInMember";
import { logger } from "@/services/logger";
import { createAppStore } from "@/store";
import { setShowMiniTray } from "@/store/actions";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import type { Account } from "@/types";
import { ProductDetailExp } from "./ProductDetailExp";

const Stack = createStackNavigator<ParamListBase>();

/**
 * `fields` comes last, so a test can replace a default, such as the product type.
 */
const book = (pdpId: number, fields = {}) => ({
  pdpId,
  title: `Book ${pdpId}`,
  productType: "book",
  ratingsDistribution: { loved: 1 },
  products: [],
  ...fields,
});
const review = (text: string) => [{ first_name: "Ana", last_name: "Smith", rating: "loved", review: text }];

const openPage = async (
  itemId: number | string,
  answers: Record<string, unknown>,
  member?: Partial<Account>,
) => {
  // The shelf has defaults because a signed-in page reads it in these tests. It rates book 7 as
  // loved, and `answers` can override this.
  const club = fakeClub({
    "GET reading_challenge/bookshelf_rc": { bookshelf: [{ pdpId: 7, rating: "loved" }] },
    "GET reading_challenge/rc_rewards": {},
    ...answers,
  });
  const navigation = createNavigationContainerRef<ParamListBase>();
  const store = createAppStore();
  // A function, so that `signIn` can render the same tree with another account and leave the page
  // mounted.
  const app = (account?: Partial<Account>) => (
    <Provider store={store}>
      <AccountContext.Provider value={{ account } as AccountContextValue}>
        <ReadingChallenge2024Provider>
          <RequestQueueProvider>
            <NavigationContainer ref={navigation}>
              <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
                <Stack.Screen name="pdp" component={ProductDetailExp} initialParams={{ itemId }} />
                <Stack.Screen name="audioPdp">{() => <Text>Audio page</Text>}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </RequestQueueProvider>
        </ReadingChallenge2024Provider>
      </AccountContext.Provider>
    </Provider>
  );
  // The signed-in member is kept in this service as well as in the context. It is set before the
  // first render, so that requests made while mounting already find it.
  signedInMember.change(member?.id);
  const view = render(app(member));
  // An empty async `act` gives the promises started by the render a chance to settle before the
  // test looks at the screen.
  await act(async () => {});
  return {
    club,
    navigation,
    store,
    // Changes the service before the context, in the same order as when the page is first opened.
    signIn: async (account: Partial<Account>) => {
      act(() => signedInMember.change(account.id));
      view.rerender(app(account));
      await act(async () => {});
    },
    // Navigates to the "pdp" screen by name with new params, as a link from one book to another
    // would.
    show: async (id: number) => {
      act(() => navigation.navigate("pdp", { itemId: id }));
      await act(async () => {});
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(logger, "warn").mockImplementation(() => {});
});

test("the shelf is read once for the page, and for a member only, also one who signs in there", async () => {
  const { club, signIn, show } = await openPage("salt-road-7", {
    "GET pdp/book/7": book(7),
    "GET pdp/book/8": book(8),
  });
  screen.getByText("Log in");
  // While nobody is signed in, the login form is shown and the shelf isn't asked for.
  expect(club.count("GET reading_challenge")).toBe(0);
  await signIn({ id: 1 });
  screen.getByRole("button", { name: "Your rating: Loved" });
  await show(8);
  screen.getAllByText("Book 8");
  // Counted after the second book has opened: the two requests belong to the first read, and book
  // 8 has added none.
  expect(club.log.filter(({ request }) => request.includes("reading_challenge"))).toHaveLength(2);
});

test("an audiobook's record leads to the audiobook page", async () => {
  const { navigation } = await openPage(
    9,
    { "GET pdp/book/9": book(9, { productType: "audiobook" }) },
    { id: 1 },
  );
  // The list must hold this one route: the audiobook's page takes the place of the book's page
  // instead of being put on top of it, so going back can't return to the wrong page.
  expect(navigation.getRootState()?.routes).toEqual([
    expect.objectContaining({
      name: "audioPdp",
      params: expect.objectContaining({ itemId: 9, pageTitle: "Book 9" }),
    }),
  ]);
});

// The ids are a path, a slug without a number and a number with a query after it. Each must be
// turned down as a whole, without using the 7 in the last one.
test.each(["../../account/referral", "salt-", "7?x=1"])("no request is made for %s", async (itemId) => {
  const { club } = await openPage(itemId, {}, { id: 1 });
  screen.getByText("ProductDetail Error");
  expect(club.log.filter(({ request }) => /referral|pdp/.test(request))).toEqual([]);
});

test("a book's page never shows the reviews of another book, even if they load late", async () => {
  const late = later();
  const { club, show } = await openPage(
    7,
    {
      "GET pdp/book/7": book(7),
      "GET pdp/book/8": book(8),
      "GET review/7/loved/5": review("Of the first."),
      "GET review/8/loved/5": review("Of the second."),
    },
    { id: 1 },
  );
  await show(8);
  screen.getByText("“Of the second.”");

  // Both books are cached by now, so the page stays mounted and only its book changes.
  club.answer({ "GET review/7/loved/5": () => late.promise });
  // The reviews of book 7 are held back here, so a review on the screen could only be one left
  // over from book 8.
  await show(7);
  screen.getAllByText("Book 7");
  expect(screen.queryByText("“Of the second.”")).toBeNull();
  await show(8);
  // The answer for book 7 arrives when the page already shows book 8, and must be dropped.
  await act(async () => late.resolve(review("Of the first.")));
  expect(screen.queryByText("“Of the first.”")).toBeNull();

  // A refused request must not bring back older reviews either, of whichever book.
  club.answer({ "GET review/7/loved/5": new Refusal(500, "Down.") });
  await show(7);
  expect(screen.queryByText(/“Of the/)).toBeNull();
});

test("the header still floats over the page after the same book is opened on it again", async () => {
  const { navigation, show } = await openPage(7, { "GET pdp/book/7": book(7) }, { id: 1 });
  await show(7);
  // `show` passes nothing but `itemId`, so `isFloating` is there only if the page sets it again,
  // although neither the id nor the record has changed.
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ itemId: 7, isFloating: true });
});

test("the tray of selections is there again when the member comes back to a selection", async () => {
  const answers = { "GET pdp/book/7": book(7, { isSelection: true }) };
  const { navigation, store } = await openPage(7, answers, { id: 1 });
  expect(store.getState().ui.showMiniTray).toBe(7);
  // The book's page stays in the stack below this screen. Coming back gives it focus without
  // mounting it anew, so the marker has to be set on focus too.
  act(() => navigation.navigate("audioPdp"));
  act(() => void store.dispatch(setShowMiniTray(false)));
  expect(store.getState().ui.showMiniTray).toBe(false);
  act(() => navigation.goBack());
  expect(store.getState().ui.showMiniTray).toBe(7);
});
