/*
 * Mounts the six success sheets of the home screen side by side and checks that tempData in the
 * store decides which of them speaks. Each case puts its flags into the state, looks for the
 * words, presses a button and then examines the store, the navigation and the closing sheet. The
 * clock is fake, so the wait before a sheet opens and its slide out are stepped by hand.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { setTempData } from "@/store/actions";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, TempData } from "@/types";
import { CCFailRenewalSuccessModal } from "./CCFailRenewalSuccessModal";
import { GiftConvertSuccessModal } from "./GiftConvertSuccessModal";
import { GiftRejoinSuccessModal } from "./GiftRejoinSuccessModal";
import { MemberSuccessModal } from "./MemberSuccessModal";
import { RejoinSuccessModal } from "./RejoinSuccessModal";
import { UserSuccessModal } from "./UserSuccessModal";

// Pictures are drawn as nothing, so the tests rest on the words alone.
jest.mock("@/ui/elements/shared/SVGImage", () => ({ SVGImage: () => null }));

const account = { id: 1, firstName: "Ann", credits: 3, countryCode: "US" };

/**
 * With all the sheets mounted at once, getByText also proves that no second sheet shows the same
 * words, since it throws on two matches. The patch changes the account of the app's state only;
 * UserSuccessModal still gets the unpatched one as its prop.
 */
const draw = (tempData: TempData, patch: Partial<Account> = {}, isPickingPeriodOpen = true) =>
  renderInApp(
    <>
      <UserSuccessModal account={account} />
      <MemberSuccessModal />
      <RejoinSuccessModal />
      <GiftRejoinSuccessModal />
      <GiftConvertSuccessModal />
      <CCFailRenewalSuccessModal />
    </>,
    { account: { ...account, ...patch }, state: { tempData, store: { isPickingPeriodOpen } } },
  );

// The fake clock has to be in place before draw, or timers started by the sheets would run in real
// time.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// Each row gives the tempData, a text to find, the button to press and whether that press opens
// the box preview. The state completedWithBox has two rows because it offers two ways out: "Check
// my box status" goes to boxPreview, "Maybe later" goes nowhere.
test.each<[TempData, string, string, boolean]>([
  [{ userCreate: "completed" }, "Ann, you’re all set up.", "Browse the books", false],
  [
    { postEnroll: "completedWithBox" },
    "And your box is in the works! We’ll email you as soon as it ships.",
    "Check my box status",
    true,
  ],
  [{ postEnroll: "completedWithBox" }, "You’re officially a member!", "Maybe later", false],
  [
    { postEnroll: "completed" },
    "Order your first box and get ready for a little extra fun in your life.",
    "To the books",
    false,
  ],
  [
    { postRejoin: "completed" },
    "You’re officially a member — again. Get ready for a little extra fun in your life.",
    "Dive in",
    false,
  ],
  [
    { postRejoin: "completed", policy: { type: "Rejoin", subType: "Pause" } },
    "Get ready for a little extra fun in your life.",
    "Dive in",
    false,
  ],
  [
    { postRejoin: "completed", shippedBook: {} },
    "Your box is in the works. We'll email you as soon as it ships.",
    "Check my box status",
    true,
  ],
  [{ giftRejoin: "completed" }, "You did it!", "Got it", false],
  [{ ccFailRenewal: "completed" }, "Your account is now up to date.", "See the books", false],
])("%j says %p; %p closes it", (tempData, text, action, opensBox) => {
  const { store, went } = draw(tempData);
  expect(screen.getByText(text)).toBeOnTheScreen();
  fireEvent.press(screen.getByText(action));
  // The whole object must be empty, with companions such as policy and shippedBook gone too, not
  // just the flag that opened the sheet.
  expect(store.getState().tempData).toEqual({});
  expect(went()).toEqual(opensBox ? [["boxPreview"]] : []);
  // The words stay while the sheet slides out.
  expect(screen.getByText(text)).toBeOnTheScreen();
  // By two seconds the slide out must be over and the words unmounted.
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText(text)).toBeNull();
});

test("a member who joins after the picking period is told to wait", () => {
  draw({ postEnroll: "completed" }, {}, false);
  expect(screen.getByText(/^Order your first box next month and get ready/)).toBeOnTheScreen();
});

// Without an offer the credits shape the text: 3 gives "3 gift credits", 1 gives "gift credit"
// with no number. With an offer the country sets the price, $5 for US and $9.99 for CA, and the
// text stays singular even though the account holds 3 credits.
test.each<[Partial<Account>, boolean, string]>([
  [{ credits: 3 }, false, "3 gift credits, your plan will begin with an additional credit, on us."],
  [{ credits: 1 }, false, "gift credit, your plan will begin with an additional credit, on us."],
  [{}, true, "gift credit, your plan will begin and your first month will be just $5."],
  [{ countryCode: "CA" }, true, "gift credit, your plan will begin and your first month will be just $9.99."],
])("a gift member's plan for %j, with an offer %p", (patch, showG2MOffer, ending) => {
  const { store } = draw({ giftConvert: "completed", showG2MOffer }, patch);
  const text = `Once you use your last ${ending}`;
  // Tests both sides of the delay: nothing at 999 ms, the sheet at 1000 ms.
  act(() => jest.advanceTimersByTime(999));
  expect(screen.queryByText(text)).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The button must outlast the emptied tempData, and the press must then remove it with no timer
  // run in between. The void keeps the dispatched action from being returned to act, which expects
  // nothing or a promise.
  act(() => void store.dispatch(setTempData({})));
  fireEvent.press(screen.getByText("See the books"));
  expect(screen.queryByText("See the books")).toBeNull();
});
