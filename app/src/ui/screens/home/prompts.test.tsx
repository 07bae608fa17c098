/*
 * Checks when the prompts of the home open, wait or stay closed: the post-cycle survey, the
 * birthday question, the holiday offer and the birthday notice. The components are rendered with a
 * made-up account, feature flags and active messages. `openPrompt` is a mock, so the survey and
 * the birthday question are judged by the calls to it, while the holiday offer and the notice are
 * looked up by their text on the screen.
 */
import { NavigationProvider, useNavigation, useRoute } from "@react-navigation/native";
import { act, screen } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { analyticsService } from "@/services/analytics/analyticsService";
import { birthdayQuestion } from "@/services/birthdayQuestion";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Account, AppFeature, FeatureName, TempData } from "@/types";
import { BirthdayModalTrigger, hasBirthday } from "./BirthdayModalTrigger";
import { BirthdayMonthModal } from "./BirthdayMonthModal";
import { HolidayPopupCore } from "./HolidayPopupCore";
import { openPrompt } from "./openPrompt";
import { PostCycleSurveyTriggerExp125 } from "./PostCycleSurveyTriggerExp125";

// The real `openPrompt` waits a second and then navigates; the mock shows the decision to open at
// once. `takesPrompts` is fixed to true, so the navigator's routes can't keep a prompt closed
// here.
jest.mock("./openPrompt", () => ({ openPrompt: jest.fn(), takesPrompts: () => true }));

const on = (feature: FeatureName, status = "Active") => switchedOn(feature, { status });
const withFeatures = (...appFeatures: AppFeature[]) => ({ ui: { appFeatures } });
/**
 * Answers only to the names it was given; a component that asks for another message gets
 * undefined, as if that message weren't active.
 */
const messages = (...names: string[]) => ({
  getActiveMessageByName: (name: string) => (names.includes(name) ? ({ message: name } as never) : undefined),
  markMessageAsSeen: jest.fn(async () => {}),
});

// The rows give the temp data, the club's answer and whether the survey opens. An empty object
// means that the member hasn't answered, one with an `id` that they have. The two "waits" rows use
// the empty answer, so the temp data alone holds the survey back.
it.each<[string, TempData | null, unknown, boolean]>([
  ["opens for a member who has never answered it", null, {}, true],
  ["stays closed for a member who has", null, { id: 3 }, false],
  ["waits for a success sheet", { postSkipSurvey: "completed" }, {}, false],
  ["waits for another flow", { giftConvert: "started" }, {}, false],
])("the survey %s", async (_, tempData, answer, isAsked) => {
  fakeClub({ "GET survey/41/account": answer });
  const operations = messages("Post Cycle Survey");
  const state = withFeatures(on("Audiobook Post Cycle Response Surveys"));
  const { store } = renderInApp(<PostCycleSurveyTriggerExp125 tempData={tempData} />, {
    account: {},
    operations,
    state,
  });
  // Lets the request for the answer settle; without this the rows that expect no prompt could pass
  // before the decision is made.
  await act(async () => {});
  expect(openPrompt).toHaveBeenCalledTimes(isAsked ? 1 : 0);
  // The mark and the `postCycleSurvey` flag go with the opening: a survey that stays closed must
  // leave the message unseen and write no temp data.
  expect(operations.markMessageAsSeen.mock.calls).toEqual(isAsked ? [[42]] : []);
  expect(store.getState().tempData).toEqual(isAsked ? { postCycleSurvey: true } : null);
});

it("the survey waits until the birthday question has been left", async () => {
  // The answer is held back and arrives while the birthday question is open. The survey is then
  // due in all other respects, so the question is the one thing it waits for.
  const answer = later();
  fakeClub({ "GET survey/41/account": answer.promise });
  birthdayQuestion.setOpen(true);
  renderInApp(<PostCycleSurveyTriggerExp125 tempData={null} />, {
    account: {},
    operations: messages("Post Cycle Survey"),
    state: withFeatures(on("Audiobook Post Cycle Response Surveys")),
  });
  await act(async () => answer.resolve({}));
  expect(openPrompt).not.toHaveBeenCalled();
  // Closing the question must open the survey without a new render by the test. It also resets the
  // shared flag for the tests that follow.
  act(() => birthdayQuestion.setOpen(false));
  expect(openPrompt).toHaveBeenCalledTimes(1);
});

/**
 * Gives its children either the current route or a copy with another key, which stands for a home
 * that lies behind another screen.
 */
const Home = ({ isInFront, children }: { isInFront: boolean; children: ReactNode }) => {
  const route = useRoute();
  return (
    <NavigationProvider
      route={isInFront ? route : { ...route, key: "behind" }}
      navigation={useNavigation() as never}
    >
      {children}
    </NavigationProvider>
  );
};

it.each([
  ["survey", "Post Cycle Survey", <PostCycleSurveyTriggerExp125 key="survey" tempData={null} />],
  ["birthday question", "Birthday Modal", <BirthdayModalTrigger key="birthday" />],
])("the %s doesn't open over the confirmation of a box", async (_, message, trigger) => {
  fakeClub({ "GET survey/41/account": {} });
  const { rerender } = renderInApp(<Home isInFront={false}>{trigger}</Home>, {
    account: { cycleActions: { hasCycleResponse: true } as Account["cycleActions"] },
    operations: messages(message),
    state: withFeatures(on("Audiobook Post Cycle Response Surveys"), on("Birthday Popup")),
  });
  // Gives the club time to answer, so that the survey too is held back only by its place behind
  // another screen.
  await act(async () => {});
  expect(openPrompt).not.toHaveBeenCalled();
  // Only the route changes, so coming to the front has to be enough to open the prompt, and to
  // open it once.
  rerender(<Home isInFront>{trigger}</Home>);
  expect(openPrompt).toHaveBeenCalledTimes(1);
});

// A month alone is enough for a "BFF", while a "Friend" needs the year as well. Without a birthday
// even a "BFF" counts as unknown.
it.each([
  [{ month: 0, year: 1990 }, "Friend", true],
  [{ month: 0 }, "BFF", true],
  [{ month: 0 }, "Friend", false],
  [null, "BFF", false],
])("a birthday %j of a %s is known: %s", (birthday, loyaltyTier, isKnown) =>
  expect(hasBirthday({ birthday, loyaltyStats: { loyaltyTier } } as Account)).toBe(isKnown),
);

// "Active" opens the offer to an account outside the beta too; "Beta" opens it to beta accounts
// alone.
it.each([
  ["Active", false, 1],
  ["Beta", true, 1],
  ["Beta", false, 0],
])("the holiday offer with status %s, beta account: %s", (status, isBeta, times) => {
  // These three stay real, so that async work queued through them still runs while the test holds
  // the timers.
  jest.useFakeTimers({ doNotFake: ["setImmediate", "queueMicrotask", "nextTick"] });
  renderInApp(<HolidayPopupCore />, {
    account: { isBeta },
    operations: messages("Core Holiday popup"),
    state: withFeatures(on("Core holiday popup", status)),
  });
  // Stepping 999 ms and then 1 ms pins the delay to one second: the offer must not show any
  // earlier.
  act(() => jest.advanceTimersByTime(999));
  expect(screen.queryByText("Give a gift")).toBeNull();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryAllByText("Give a gift")).toHaveLength(times);
  // The screen view goes with the offer, so an account that isn't shown it must not log one.
  expect(analyticsService.trackScreenView).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});

/**
 * A gift that can still be used; the rows spoil it by one field. The first row puts a used coupon
 * before a good one, so the notice has to look past the first coupon.
 */
const gift = { memo: "Birthday Coupon", used: false, isExpired: false };
it.each([
  ["a waiting gift", [{ ...gift, used: true }, gift], false, true],
  ["an expired gift", [{ ...gift, isExpired: true }], false, false],
  ["a month that is answered", [gift], true, false],
])("the birthday notice with %s", (_, coupons, hasCycleResponse, isShown) => {
  renderInApp(<BirthdayMonthModal />, {
    account: { coupons, cycleActions: { hasCycleResponse } } as Partial<Account>,
  });
  expect(Boolean(screen.queryByText("Choose your RDVN"))).toBe(isShown);
});
