import { NavigationContext } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { ApiError } from "@/api/apiClient";
import { lifecycle } from "@/platform/lifecycle";
import { network } from "@/platform/network";
import { signedInMember } from "@/services/account/signedInMember";
import { followDevice, readLost } from "./clubReads";
import { useClubRead } from "./useClubRead";

jest.mock("@/services/logger");

/** Keeps its listener, so that the test can send it events. */
function mockSource() {
  // A single slot: a later subscriber replaces the earlier one, and events sent before the first
  // subscription go nowhere.
  let tell = (_event: unknown) => {};
  const follow = (listener: typeof tell) => {
    tell = listener;
  };
  // The arrow function looks up `tell` at each call. Passing the variable itself would hand out
  // the initial function, which does nothing.
  return { tell: (event: unknown) => tell(event), subscribe: follow, followSignal: follow };
}
// Jest moves these calls above the imports. The factories can still use `mockSource`, because
// function declarations are hoisted and Jest permits outside names that begin with "mock".
jest.mock("@/platform/lifecycle", () => ({ lifecycle: mockSource() }));
jest.mock("@/platform/network", () => ({ network: mockSource() }));
/**
 * The asynchronous `act` lets the reads and renders that follow an event settle before the test
 * goes on.
 */
const tell = (source: unknown, event: unknown) =>
  act(async () => (source as ReturnType<typeof mockSource>).tell(event));

let comeToScreen = () => {};
const screen = {
  isFocused: jest.fn(() => true),
  addListener: (_: "focus", listener: () => void) => {
    comeToScreen = listener;
  },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
);
const comeBack = () => act(async () => comeToScreen());

const lost = () => Promise.reject(new Error("lost"));

/** Renders a page whose reads get these responses, one after the other. */
const openPage = async (answers: (() => Promise<unknown>)[], options?: Parameters<typeof useClubRead>[2]) => {
  // Once the queue is empty each further read fails, so an unexpected read can't pass for a
  // success.
  const read = jest.fn(() => (answers.shift() ?? lost)());
  // Props given to `rerender` override the options of the first render, which is how a test moves
  // `asOf` on.
  const page = renderHook((more: typeof options) => useClubRead("friends", read, { ...options, ...more }), {
    wrapper,
    initialProps: {},
  });
  // Lets the first read end before the test looks at the page.
  await act(async () => {});
  return { ...page, read, shown: () => page.result.current };
};

beforeAll(followDevice);
// Tests sign out or change the member, so each one starts again as member 1.
beforeEach(() => signedInMember.change(1));

test.each<[string, () => Promise<void>]>([
  ["the member returns to the page", comeBack],
  [
    "the app wakes",
    async () => {
      await tell(lifecycle, "background");
      await tell(lifecycle, "active");
    },
  ],
  [
    "the connection is back",
    async () => {
      await tell(network, false);
      await tell(network, true);
    },
  ],
  ["the club is reached after a wake", () => act(readLost)],
])("a failed read is repeated when %s, a successful one is not", async (_, happen) => {
  const { read, shown } = await openPage([lost, async () => 5]);
  expect(shown()).toMatchObject({ answer: undefined, isHere: false, hasFailed: true });
  await happen();
  expect(shown()).toMatchObject({ answer: 5, isHere: true, hasFailed: false });
  // The same event again, now after a success: the count must stay at two, the failed read and its
  // repeat.
  await happen();
  expect(read).toHaveBeenCalledTimes(2);
});

test("the next member starts with nothing, and never gets a response of the one before", async () => {
  let answerLate = (_: number) => {};
  const late = () =>
    new Promise<number>((resolve) => {
      answerLate = resolve;
    });
  // Member 1 gets 5, member 2's read hangs, and member 3 gets 7. The 6 for member 2 arrives last
  // and must not replace the 7.
  const { shown } = await openPage([async () => 5, late, async () => 7]);
  expect(shown().answer).toBe(5);
  await act(async () => signedInMember.change(2));
  expect(shown().isHere).toBe(false);
  await act(async () => signedInMember.change(3));
  await act(async () => answerLate(6));
  expect(shown().answer).toBe(7);
});

test("a page that is still in front after a sign-out reads anew for the visitor", async () => {
  const { shown } = await openPage([async () => 5, async () => 6]);
  await act(async () => signedInMember.change(undefined));
  expect(shown().answer).toBe(6);
});

test("nothing is read after a sign-out until a visitor comes to the page", async () => {
  // Only the next call of `isFocused` returns false; the ones after it return true again.
  screen.isFocused.mockReturnValueOnce(false);
  const { read, shown } = await openPage([async () => 5, async () => 6]);
  await act(async () => signedInMember.change(undefined));
  expect(shown().isHere).toBe(false);
  expect(read).toHaveBeenCalledTimes(1);
  await comeBack();
  expect(shown().answer).toBe(6);
});

test("a response is removed with the last page that shows it", async () => {
  const read = jest.fn(async () => 5);
  const page = renderHook(({ id }: { id: number }) => useClubRead(["book", id], read), {
    wrapper,
    initialProps: { id: 1 },
  });
  // Going from book 1 to 2 and back shows nothing at first each time, since book 1's response went
  // when the page left it. That makes three reads.
  for (const id of [2, 1]) {
    await act(async () => {});
    page.rerender({ id });
    expect(page.result.current.isHere).toBe(false);
  }
  await act(async () => {});
  expect(read).toHaveBeenCalledTimes(3);
});

test("a new month reads anew; meanwhile, and while no response comes, the old one stays", async () => {
  const { rerender, shown, read } = await openPage([async () => 5, lost, async () => 6], { asOf: 1 });
  rerender({ asOf: 2 });
  await act(async () => {});
  // The new month's read was lost, yet no failure is reported, because the page still has a
  // response to show.
  expect(shown()).toMatchObject({ answer: 5, hasFailed: false });
  await comeBack();
  expect(shown().answer).toBe(6);
  expect(read).toHaveBeenCalledTimes(3);
});

test("a vital read is retried by itself, at growing intervals", async () => {
  jest.useFakeTimers();
  const { read, shown } = await openPage([lost, lost, lost, async () => 5], { isVital: true });
  const counts: number[] = [];
  // The waits are 4, 8 and 16 seconds. A lost read settles only after the clock's step has ended,
  // so the next wait counts from there: retries fall at 4, 5 + 8 = 13 and 13 + 16 = 29 seconds.
  // The steps end just before and after these times, and the last one shows that a success ends
  // the retries.
  for (const seconds of [3, 2, 6, 2, 15, 2, 300]) {
    await act(async () => jest.advanceTimersByTime(seconds * 1000));
    counts.push(read.mock.calls.length);
  }
  expect(counts).toEqual([1, 2, 2, 3, 3, 4, 4]);
  expect(shown().answer).toBe(5);
  jest.useRealTimers();
});

test("last month's response is replaced without a visit, even if the first reads of the new month are lost", async () => {
  jest.useFakeTimers();
  // `isVital` isn't set here: a response from an earlier `asOf` is enough to have the read
  // retried.
  const { rerender, read, shown } = await openPage([async () => 5, lost, lost, async () => 6], { asOf: 1 });
  rerender({ asOf: 2 });
  await act(async () => {});
  const answers: unknown[] = [];
  // The steps end at 3, 5, 11, 14 and 314 seconds. The retry at 4 is lost, and the one at 13
  // brings the 6.
  for (const seconds of [3, 2, 6, 3, 300]) {
    await act(async () => jest.advanceTimersByTime(seconds * 1000));
    answers.push(shown().answer);
  }
  expect(answers).toEqual([5, 5, 5, 6, 6]);
  expect(read).toHaveBeenCalledTimes(4);
  jest.useRealTimers();
});

test("a read isn't retried after a rejected sign-in: each further rejection would lead to the welcome page", async () => {
  jest.useFakeTimers();
  const rejected = () => Promise.reject(new ApiError("Not Authorized", 403));
  const { read } = await openPage([rejected], { isVital: true });
  // A minute would be long enough for several retries after an ordinary failure, the first of them
  // after 4 seconds.
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(read).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test("the retry interval stops growing before it overflows the browser's timer, which would then fire without end", async () => {
  jest.useFakeTimers();
  const { read } = await openPage([], { isVital: true });
  // With the first read this makes 31 failures. Doubling each time would give 4000 * 2 ** 30 ms,
  // far beyond the 2 ** 31 - 1 ms that a browser's timer can hold.
  for (let visit = 0; visit < 30; visit++) await comeBack();
  // Forgets the calls counted so far but keeps the function's behaviour, so that only timed
  // retries count below.
  read.mockClear();
  await act(async () => jest.advanceTimersByTime(3_600_000));
  expect(read).not.toHaveBeenCalled();
  // The longest wait is 4000 * 2 ** 10 = 4,096,000 ms, about 68 minutes: later than the first
  // hour, but within the second.
  await act(async () => jest.advanceTimersByTime(3_600_000));
  expect(read).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
