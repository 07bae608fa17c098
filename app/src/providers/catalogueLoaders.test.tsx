/*
 * Exercises the hooks that read products, details, categories and thumbnails, with the API mocked
 * but the store and the request queue in place. Small components print the state of their records
 * as text. `draw` mounts them and returns a function that renders other children over the same
 * store, so that a test can change what a screen needs while the loaded records stay. The tests
 * compare the texts, the requests or both, since a cached record and one that was read again may
 * look alike. Those about retries move a fake clock by hand.
 */
import { act, render, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { ApiError } from "@/api/apiClient";
import { productApi } from "@/api/productApi";
import { RegionContext } from "@/providers/RegionProvider";
import { createAppStore } from "@/store";
import { setCurrentCycle } from "@/store/actions";
import { later } from "@/testing/fakeClub";
import type { Category, Pdp, RequestEntry } from "@/types";
import {
  useCategoryPDPs,
  useCategoryProducts,
  useCategoryThumbnails,
  usePreloadedCategories,
  useProductDetail,
  useProductLoader,
  useSwagProductDetail,
} from "./catalogueLoaders";
import { RequestQueueProvider } from "./RequestQueueProvider";

// These mocks have no behaviour of their own. A test has to set up each one it relies on, except
// `getProducts`, which gets a default before every test.
jest.mock("@/api/productApi", () => ({
  productApi: {
    getProducts: jest.fn(),
    getPdp: jest.fn(),
    getSwagProduct: jest.fn(),
    getThumbnails: jest.fn(),
    getCategories: jest.fn(),
    isCategoryReadAhead: jest.fn(),
  },
}));
const api = jest.mocked(productApi);

const pdp = (pdpId: number, more?: Partial<Pdp>): Pdp => ({ pdpId, url: `book-${pdpId}`, ...more });
const category = (name: string, childType: string, children: Category["children"]): Category => ({
  name,
  url: name,
  childType,
  children,
  featured: [true],
});

/**
 * Prints "…" while pending, then the error's message, or else the url and the featured flag.
 * `join` turns a missing flag into an empty text, and `trim` removes the space before it:
 * "book-1", but "book-1 false".
 */
const show = ({ pending, error, data }: RequestEntry<Pdp>) =>
  pending ? "…" : ((error as Error | null)?.message ?? [data?.url, data?.isFeatured].join(" ").trim());

/**
 * The empty `act` lets effects and answered requests settle before the test looks at the screen.
 * Without a `store` argument each call starts with an empty one, so nothing is shared with an
 * earlier tree.
 */
const draw = async (children: ReactNode, regionCountryCode = "US", store = createAppStore()) => {
  const wrap = (content: ReactNode) => (
    <Provider store={store}>
      <RegionContext.Provider value={{ canadaMode: false, countryHeader: "US", regionCountryCode }}>
        <RequestQueueProvider>{content}</RequestQueueProvider>
      </RegionContext.Provider>
    </Provider>
  );
  const { rerender } = render(wrap(children));
  await act(async () => {});
  return async (next: ReactNode) => {
    rerender(wrap(next));
    await act(async () => {});
  };
};

const Products = ({ ids }: { ids: (number | string)[] }) => {
  const load = useProductLoader();
  return <Text testID="products">{ids.map((id) => show(load(id))).join(", ")}</Text>;
};
const Detail = ({ id }: { id: number }) => <Text testID={`${id}`}>{show(useProductDetail(id))}</Text>;
const Thing = () => <Text testID="thing">{String(useSwagProductDetail(3).error)}</Text>;
const Listed = ({ name, withPrefix }: { name: string; withPrefix?: boolean }) => {
  const { pending, error, data } = useCategoryProducts(name, "hardcovers", withPrefix);
  const content = pending ? "…" : ((error as Error | null)?.message ?? data?.map(show).join(", "));
  return <Text testID="list">{content}</Text>;
};
/**
 * Refuses book 2, which the category itself would show. A tray thus has to read on past a book
 * that did load.
 */
const Tray = ({ limit }: { limit: number }) => {
  const accepts = ({ pdpId }: Pdp) => pdpId !== 2;
  const { data, hasMore } = useCategoryThumbnails("b", null, false, { limit, accepts });
  return <Text testID="tray">{`${data?.map((entry) => entry.data?.pdpId)} ${hasMore}`}</Text>;
};
const Preload = () => {
  usePreloadedCategories("a");
  useCategoryPDPs("c", "audiobooks");
  return null;
};

const text = (id: string) => screen.getByTestId(id).props.children;

// The reset also removes implementations and unused one-time answers, so the default is set anew
// each time. In it, book 4 doesn't exist.
beforeEach(() => {
  jest.resetAllMocks();
  api.getProducts.mockImplementation(async (ids = []) =>
    ids.map((id) => (Number(id) === 4 ? null : pdp(Number(id)))),
  );
});

test("sends one request for all records that a screen needs, and none for those that are loaded", async () => {
  const redraw = await draw([<Products key="a" ids={[30, 4]} />, <Text key="b">b</Text>]);
  expect(api.getProducts.mock.calls).toEqual([[["4", "30"]]]);
  expect(text("products")).toBe("book-30, Product not found");
  // Book 30 is loaded and book 4 is known not to exist, so neither is requested again. Book 200 is
  // needed twice but requested once.
  await redraw([<Products key="a" ids={[30, 200, 4, 200]} />]);
  expect(api.getProducts.mock.calls.slice(1)).toEqual([[["200"]]]);
  expect(text("products")).toBe("book-30, book-200, Product not found, book-200");
});

test("after a failed request or a short response no key stays pending, and names from links can't break the cache", async () => {
  // One record answers four keys. The last two keys are names that plain objects inherit, so a
  // careless lookup would find a value that was never loaded.
  api.getProducts.mockResolvedValueOnce([pdp(1)]);
  const redraw = await draw(<Products ids={[1, 2, "constructor", "__proto__"]} />);
  expect(text("products")).toBe(`book-1${", Product not found".repeat(3)}`);
  api.getProducts.mockRejectedValueOnce(new Error("Down."));
  await redraw(<Products ids={[5, 6]} />);
  // The same keys in another order must not lead to a new request, as the count of two below
  // shows.
  await redraw(<Products ids={[6, 5]} />);
  expect(text("products")).toBe("Down., Down.");
  expect(api.getProducts).toHaveBeenCalledTimes(2);
});

test("a lost record is requested again with growing intervals, one that doesn't exist never", async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
  await draw(<Products ids={[4]} />);
  api.getPdp.mockRejectedValue(new ApiError("Not found", 404));
  await draw(<Detail id={9} />);
  const slow = later<Pdp[]>();
  api.getProducts.mockRejectedValueOnce(new Error("Down.")).mockReturnValueOnce(slow.promise);
  // The trees drawn before stay mounted. A retry of book 4 or 9 would therefore show up in the
  // counts at the end.
  await draw(<Products ids={[5]} />);
  await pass(10_000);
  expect([text("products"), api.getProducts.mock.calls.length]).toEqual(["Down.", 3]);
  // Resolving with a rejected promise makes the request fail. Until then the screen has kept the
  // first error instead of going back to "…".
  await act(async () => slow.resolve(Promise.reject(new Error("Still down.")) as never));
  expect(text("products")).toBe("Still down.");
  // The first retry came after 10 seconds, the second is due after 20: nothing happens at 19, and
  // the fourth request is sent one second later.
  await pass(19_000);
  expect(api.getProducts).toHaveBeenCalledTimes(3);
  await pass(1000);
  expect(text("products")).toBe("book-5");
  await pass(600_000);
  expect(api.getProducts).toHaveBeenCalledTimes(4);
  expect(api.getPdp).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test("a lost record is also requested again after the device's clock was set back", async () => {
  jest.useFakeTimers();
  api.getProducts.mockRejectedValueOnce(new Error("Down."));
  await draw(<Products ids={[5]} />);
  // The clock goes back an hour while the retry is waiting. If the wait were measured by the time
  // of day, 10 seconds would no longer be enough.
  jest.setSystemTime(Date.now() - 3_600_000);
  await act(async () => jest.advanceTimersByTimeAsync(10_000));
  expect(text("products")).toBe("book-5");
  jest.useRealTimers();
});

// Each row ends with the status and the number of requests expected after another render.
test.each([
  ["a record that doesn't exist", "never", 404, 1],
  // A retry on a timer would take a member who is signing in back to the welcome page.
  ["a record rejected with a 403", "only by another render", 403, 2],
])("%s is requested again %s", async (_what, _when, status, reads) => {
  jest.useFakeTimers();
  api.getSwagProduct.mockRejectedValue(new ApiError("No.", status));
  const redraw = await draw(<Thing />);
  // Ten minutes without a render must not bring a second request, whatever the status.
  await act(async () => jest.advanceTimersByTimeAsync(600_000));
  expect([text("thing"), api.getSwagProduct.mock.calls.length]).toEqual(["No.", 1]);
  await redraw(<Thing />);
  expect(api.getSwagProduct).toHaveBeenCalledTimes(reads);
  jest.useRealTimers();
});

test("records requested while a batch of their kind is pending follow in the next one", async () => {
  let answer = (_: Pdp[]) => {};
  api.getProducts.mockReturnValueOnce(
    new Promise((resolve) => {
      // Keeps the first request open until the test answers it.
      answer = resolve;
    }),
  );
  const redraw = await draw(<Products ids={[1]} />);
  // Book 1 is still pending here, so book 2 has to wait. It is requested once the first answer is
  // in, and gets the default one.
  await redraw(<Products ids={[1, 2]} />);
  expect(text("products")).toBe("…, …");
  expect(api.getProducts).toHaveBeenCalledTimes(1);
  await act(async () => answer([pdp(1)]));
  expect(text("products")).toBe("book-1, book-2");
});

test("a component that needs a record of another one's pending batch gets it without a new request", async () => {
  const first = later<Pdp[]>();
  api.getProducts.mockReturnValueOnce(first.promise);
  const redraw = await draw(<Products key="1" ids={[1]} />);
  await redraw([<Products key="1" ids={[1]} />, <Detail key="7" id={7} />]);
  // The component that began the request is gone before the answer arrives. The new one must still
  // get book 1 from it, and only book 2 is requested afterwards.
  await redraw([<Detail key="7" id={7} />, <Products key="2" ids={[1, 2]} />]);
  expect(api.getProducts).toHaveBeenCalledTimes(1);
  await act(async () => first.resolve([pdp(1)]));
  expect(text("products")).toBe("book-1, book-2");
  expect(api.getProducts.mock.calls).toEqual([[["1"]], [["2"]]]);
});

test("records are kept until the month changes, which may be read after the first of them", async () => {
  const store = createAppStore();
  await draw(<Products ids={[1]} />, "US", store);
  const begin = (id: number) =>
    act(async () => void store.dispatch(setCurrentCycle({ id, label: "June", startDate: "2025-06-01" })));
  // Going from no month to the first one isn't a change, nor is setting the same month again. The
  // loaded record survives both.
  await begin(130);
  await begin(130);
  expect(api.getProducts).toHaveBeenCalledTimes(1);
  // The answer for book 1 has a different url this time, so "book-7" proves that the record was
  // read anew.
  api.getProducts.mockResolvedValueOnce([pdp(7)]);
  await begin(131);
  expect(text("products")).toBe("book-7");
});

test("each product detail fails on its own", async () => {
  // Book 1 fails, book 3 gets an empty answer and book 2 loads, each without an effect on the
  // others.
  api.getPdp.mockImplementation(async (id) => {
    if (id === "1") throw new Error("No.");
    return id === "3" ? (null as never) : pdp(Number(id));
  });
  await draw([1, 2, 3].map((id) => <Detail key={id} id={id} />));
  expect([text("1"), text("2"), text("3")]).toEqual(["No.", "book-2", "Product not found"]);
});

test("a failed detail is requested again also while another one of its batch is pending", async () => {
  jest.useFakeTimers();
  const slow = later<Pdp>();
  // The answers are used in the order of the calls: book 1 fails, book 2 stays pending, and the
  // third answer goes to the retry of book 1.
  api.getPdp.mockRejectedValueOnce(new Error("Down.")).mockReturnValueOnce(slow.promise);
  api.getPdp.mockResolvedValueOnce(pdp(1));
  await draw([1, 2].map((id) => <Detail key={id} id={id} />));
  await act(async () => jest.advanceTimersByTimeAsync(10_000));
  await act(async () => slow.resolve(pdp(2)));
  expect([text("1"), text("2")]).toEqual(["book-1", "book-2"]);
  jest.useRealTimers();
});

test("details load five at a time and show as they arrive, and a book that is opened meanwhile doesn't wait for them", async () => {
  // Keeps the `resolve` of each request, so that the books can be answered in any order.
  const answers = new Map<string, (pdp: Pdp) => void>();
  api.getPdp.mockImplementation((id) => new Promise((resolve) => answers.set(String(id), resolve)));
  const answer = (id: number) => act(async () => answers.get(String(id))?.(pdp(id)));
  const asked = () => api.getPdp.mock.calls.map(Number);
  const list = [1, 2, 3, 4, 5, 6, 7];
  const redraw = await draw(list.map((id) => <Detail key={id} id={id} />));
  expect(asked()).toEqual([1, 2, 3, 4, 5]);
  // All five places are taken by the list, yet book 8 is requested at once, ahead of 6 and 7.
  await redraw([...list, 8].map((id) => <Detail key={id} id={id} />));
  await answer(8);
  await answer(3);
  expect([...list, 8].map((id) => text(`${id}`))).toEqual(["…", "…", "book-3", "…", "…", "…", "…", "book-8"]);
  // Two answers have let only one more book of the list in: 6 was requested, while 7 still waits.
  expect(asked()).toEqual([1, 2, 3, 4, 5, 8, 6]);
});

describe("a category", () => {
  // `a` leads to books only through `b`, as `c` has none. `loop` contains itself, and a name that
  // isn't listed here is answered with null.
  const categories: Record<string, Category | null> = {
    a: category("a", "Category", ["b", "c"]),
    b: category("b", "Product", [1, 2, 3, 4]),
    c: category("c", "Product", []),
    loop: category("loop", "Category", ["loop"]),
    empty: category("empty", "Category", []),
  };
  const one = [{ productId: 1 }];
  // Book 1 is the only one with a Canadian license. Book 3 has two products and is left out of the
  // lists below, while book 4, which has none, stays in.
  const products: Record<string, Partial<Pdp>> = {
    1: { products: [{ productId: 1, hasCaLicense: true }] },
    2: { products: one },
    3: { products: [...one, ...one] },
    4: {},
  };
  beforeEach(() => {
    api.getCategories.mockImplementation(async (names) => names.map((name) => categories[name] ?? null));
    api.getProducts.mockImplementation(async (ids = []) => ids.map((id) => pdp(Number(id), products[id])));
  });

  // The prefix is the path of categories down to the book, and without it only the last category
  // remains. The flag is true for book 1 alone, because `featured` has a single entry, for the
  // first child.
  test.each([
    ["a", undefined, "US", "a/b/book-1 true, a/b/book-2 false, a/b/book-4 false"],
    ["a", false, "CA", "b/book-1 true, b/book-4 false"],
    ["none", undefined, "US", "Category not found"],
    ["loop", undefined, "US", "Category not found"],
    ["empty", undefined, "US", "Category not found"],
  ])("%s, prefix %s, in %s", async (name, withPrefix, country, expected) => {
    await draw(<Listed name={name} withPrefix={withPrefix} />, country);
    expect(text("list")).toBe(expected);
    const asked = api.getCategories.mock.calls.length;
    // For `loop` this limit shows that the search ends instead of following the category into
    // itself.
    expect(asked).toBeLessThanOrEqual(2);
  });

  test("its books that failed to load on another page are requested again", async () => {
    jest.useFakeTimers();
    api.getProducts.mockRejectedValueOnce(new Error("Down."));
    const redraw = await draw(<Products key="other page" ids={[1, 2, 3, 4]} />);
    await redraw(<Listed key="category" name="b" />);
    // Book 3 is listed too, as nothing is known yet by which it could be left out. After the retry
    // it is gone.
    expect(text("list")).toBe("Down., Down., Down., Down.");
    await act(async () => jest.advanceTimersByTimeAsync(10_000));
    expect(text("list")).toBe("b/book-1 true, b/book-2 false, b/book-4 false");
    jest.useRealTimers();
  });

  test("a tray reads books until it has as many as it shows", async () => {
    api.getThumbnails.mockImplementation(async (ids = []) => ids.map((id) => pdp(Number(id), products[id])));
    const redraw = await draw(<Tray limit={1} />);
    expect(text("tray")).toBe("1 true");
    // Book 2 is refused by `accepts` and book 3 is left out, so book 4 fills the second place.
    // With no child left to read, `hasMore` turns false.
    await redraw(<Tray limit={2} />);
    expect(text("tray")).toBe("1,4 false");
    expect(api.getThumbnails.mock.calls).toEqual([[["1"]], [["2"]], [["3"]], [["4"]]]);
  });

  test("one that was requested ahead shows while others are pending", async () => {
    const others = later<(Category | null)[]>();
    api.isCategoryReadAhead.mockImplementation((name) => name === "b");
    // The answer depends on the first name alone. `b` can show only if its request isn't the one
    // that starts with `a`.
    api.getCategories.mockImplementation(async ([name]) =>
      name === "b" ? [categories.b ?? null] : others.promise,
    );
    await draw([<Listed key="a" name="a" />, <Listed key="b" name="b" />]);
    const lists = () => screen.getAllByTestId("list").map(({ props }) => props.children);
    expect(lists()).toEqual(["…", "b/book-1 true, b/book-2 false, b/book-4 false"]);
    // `a` is answered with a category that has no books, so its list ends up empty rather than
    // pending.
    await act(async () => others.resolve([categories.c ?? null]));
    expect(lists()[0]).toBe("");
  });

  test("its children are loaded ahead, separately for each filter", async () => {
    await draw(<Preload />);
    // `c` is requested twice, with the filter and as a child of `a` without one: a category loaded
    // for one filter doesn't serve another.
    expect(api.getCategories.mock.calls).toEqual([
      [["a"], undefined],
      [["c"], "audiobooks"],
      [["b", "c"], undefined],
    ]);
  });
});
