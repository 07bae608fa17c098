/*
 * Renders the survey with made-up questions, plays short scripts of presses and typing, and checks
 * what is posted and what the next step receives. `lists` supplies the questions, `Engine` the
 * default props, and `act` runs a script. The expected strings also fix the order of ids in an
 * answer.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import type { SurveyQuestionLists, SurveyQuestionType } from "@/types";
import { SurveyQuestions } from "./SurveyQuestions";

/**
 * The ids are out of numerical order on purpose of the checks: an answer in list order reads
 * "12,11", which differs from both ascending ids and the order of presses.
 */
const lists = (type: SurveyQuestionType): SurveyQuestionLists => ({
  parents: [
    { id: 15, name: "Other", type },
    { id: 12, name: "Price", type },
    { id: 11, name: "Time", type },
  ],
  children: [
    { id: 17, name: "Which", type: "textarea", parent: 15 },
    { id: 16, name: "Who", type: "text", parent: 15 },
    { id: 18, name: "Old", type, parent: 15 },
    { id: 19, name: "New", type, parent: 15 },
  ],
});
const loading: SurveyQuestionLists = { parents: [], children: [] };

/**
 * The table below compares the full list of calls, so these two must be cleared between tests.
 */
const post = jest.fn();
const nextStep = jest.fn();

const Engine = (props: Partial<ComponentProps<typeof SurveyQuestions>>) => (
  <SurveyQuestions
    surveyId={1}
    surveyQuestions={lists("checkbox")}
    setSurveyResponse={post}
    nextStep={nextStep}
    buttonText="Next"
    {...props}
  />
);

/**
 * Steps are separated by "; ". "Price" presses that text, and "Which=a, b" types "a, b" into the
 * field with that label. Hidden elements are included because questions under a closed option are
 * still rendered.
 */
const act = (steps: string) => {
  for (const step of steps.split("; ")) {
    const [label = "", typed] = step.split("=");
    if (typed === undefined) fireEvent.press(screen.getByText(label, { includeHiddenElements: true }));
    else fireEvent.changeText(screen.getByLabelText(label, { includeHiddenElements: true }), typed);
  }
};

// In the fourth row, unticking Other also clears New (19) but keeps the typed x, so ticking Other
// again gives "15,17:x". With radio buttons, picking a top-level option clears typed text too.
test.each([
  ["checkbox", "Time; Price; Which=a, b", "12,11,17:a&#44; b", null, "Price"],
  ["checkbox", "Which=:; Who=me", "16:me,17::", null, undefined],
  ["checkbox", "Price; Time; Price; Price", "12,11", null, "Price"],
  ["checkbox", "Other; New; Which=x; Other; Other", "15,17:x", null, "Other"],
  ["radio", "Price; Which=x; Time", "11", "Time", "Time"],
  ["radio", "Other; Which=x; Old; New", "15,19", "New", "Other"],
  ["radio", "Other; New; Who=x; Other", "15", "Other", "Other"],
  ["radio", "Price; Who=x", "12,16:x", "Price", "Price"],
] as const)("%s: %s answers %p", (type, steps, response, klaviyoResponse, label) => {
  render(<Engine surveyQuestions={lists(type)} />);
  act(`${steps}; Next`);
  // The script has already pressed Next. This second press falls within the double-tap time, so
  // one call is still expected.
  fireEvent.press(screen.getByText("Next"));
  expect(post.mock.calls).toEqual([[{ surveyId: 1, response, source: "app", klaviyoResponse }]]);
  expect(nextStep.mock.calls).toEqual([[label]]);
});

// Empty lists put no ids into the state, so each id takes its place when it is first pressed: 11,
// 15, 12.
test("a survey rendered before it has loaded sends the option ids in the order of the presses", () => {
  const { rerender } = render(<Engine surveyQuestions={loading} surveyName="Why" />);
  rerender(<Engine surveyName="Why" />);
  act("Time; Other; Price; Next");
  expect(post).toHaveBeenCalledWith(expect.objectContaining({ response: "11,15,12", surveyName: "Why" }));
});

test("a survey that never loaded sends nothing and lets the member go on", () => {
  render(<Engine surveyId={undefined} surveyQuestions={loading} />);
  act("Next");
  expect(post).not.toHaveBeenCalled();
  expect(nextStep).toHaveBeenCalledWith(undefined);
});

// Old is a nested option and counts too: Price, Other and Old make three against a limit of two.
// Taking Price back leaves "15,18".
test("more than the allowed choices are refused until one is taken back", () => {
  render(<Engine maxChoice={2} />);
  act("Price; Other; Old; Next");
  expect(screen.getByText("Select up to 2.")).toBeOnTheScreen();
  expect(nextStep).not.toHaveBeenCalled();
  act("Price; Next");
  expect(screen.queryByText("Select up to 2.")).toBeNull();
  expect(post).toHaveBeenCalledWith(expect.objectContaining({ response: "15,18" }));
});

test.each([
  [false, "", false],
  [false, "Price", true],
  [false, "Price; Time", false],
  [true, "", false],
  [true, "Price; Time", true],
])(
  "a compulsory survey, several choices %p, answered with %p: ready %p",
  (multipleChoice, steps, isReady) => {
    render(<Engine mustComplete multipleChoice={multipleChoice} />);
    if (steps) act(steps);
    expect(screen.getByRole("button", { name: "Next", disabled: !isReady })).toBeOnTheScreen();
  },
);

test("the questions under an option show while it is ticked", () => {
  render(<Engine />);
  // The field exists but is hidden, and this query, unlike those in `act`, leaves hidden elements
  // out.
  expect(screen.queryByLabelText("Which")).toBeNull();
  act("Other; Which=kept");
  expect(screen.getByLabelText("Which")).toHaveProp("value", "kept");
  act("Other");
  expect(screen.queryByLabelText("Which")).toBeNull();
});
