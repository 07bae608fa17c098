/*
 * Tests how the survey's two reads work together: one ahead of time while the modal is hidden, and
 * one when it is asked for. Each test lists the club's answers in the order of the reads, then
 * rerenders with `showModal` to start the second.
 */
import { act, screen } from "@testing-library/react-native";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { SkipSurveyModal } from "./SkipSurveyModal";

/**
 * A single reason, so the shuffle can't change what the tests look for.
 */
const survey = { id: 29, surveyQuestions: { parents: [{ id: 1, name: "Too many books", type: "radio" }] } };

beforeEach(() => {
  // The modal waits a second before it hands over to the confirmation, which the tests skip
  // through.
  jest.useFakeTimers();
  jest.spyOn(console, "error").mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

// `word` is the temporary data expected at the end: null means that the question is shown and
// nothing is handed over.
test.each([
  ["is read again after the skip", survey, null],
  ["is left out when the club has none", new Refusal(500, "down"), { postSkipSurvey: "completed" }],
])("a survey that did not load with the home %s", async (_case, second, word) => {
  const answers = [new Refusal(500, "down"), second];
  fakeClub({ "GET survey/29": () => answers.shift() });
  const close = jest.fn();
  const { rerender, store } = renderInApp(<SkipSurveyModal showModal={false} closeAction={close} />);
  // Lets the first read fail before the modal is asked for, so that the two don't overlap.
  await act(async () => {});
  rerender(<SkipSurveyModal showModal closeAction={close} />);
  await act(async () => jest.advanceTimersByTimeAsync(1000));
  expect(Boolean(screen.queryByText("Too many books"))).toBe(!word);
  expect(close).toHaveBeenCalledTimes(word ? 1 : 0);
  expect(store.getState().tempData).toEqual(word);
});

test("a survey that has loaded stays open when a second read fails", async () => {
  // Answers that the test releases by hand: both reads are under way before either one ends, and
  // the first then brings the survey.
  const [first, second] = [later(), later()];
  const answers = [first.promise, second.promise];
  fakeClub({ "GET survey/29": () => answers.shift() });
  const close = jest.fn();
  const { rerender } = renderInApp(<SkipSurveyModal showModal={false} closeAction={close} />);
  rerender(<SkipSurveyModal showModal closeAction={close} />);
  await act(async () => first.resolve(survey));
  await act(async () => second.resolve(new Refusal(500, "down")));
  expect(screen.getByText("Too many books")).toBeTruthy();
  expect(close).not.toHaveBeenCalled();
});
