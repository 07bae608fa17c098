/*
 * Holds the rules of a survey's answers as functions that take a state and return a new one,
 * leaving the old untouched. `startSurvey` seeds the state with every known id, the change
 * functions apply one tick, pick or edit, and `encodeResponse` turns the result into the text that
 * is sent. Selected and unfolded options are kept as maps of flags, whose order carries through to
 * the answer.
 */
import type { SurveyQuestionLists, SurveyQuestionRecord } from "@/types";

/** Flags by option id. A map keeps the order in which the ids came in, and the answer is sent in that order. */
type Flags = ReadonlyMap<number, boolean>;

export interface SurveyState {
  /**
   * A deselected id stays in the map as false and so keeps its place.
   */
  selectedQuestions: Flags;
  /**
   * Ids of options whose nested questions are shown. Options without nested questions don't get
   * in.
   */
  openQuestions: Flags;
  /** Text answers by question id. */
  surveyResponses: Readonly<Record<number, string>>;
  error: string | null;
  /** The radio option picked last. */
  klaviyoResponse: string | null;
}

const emptyState: SurveyState = {
  selectedQuestions: new Map(),
  openQuestions: new Map(),
  surveyResponses: {},
  error: null,
  klaviyoResponse: null,
};

/**
 * Copies first, because the previous map belongs to an earlier state. Setting an id that is
 * present keeps its position, and a new id goes to the end.
 */
const withFlags = (flags: Flags, ids: number[], value: boolean): Flags => {
  const changed = new Map(flags);
  for (const id of ids) changed.set(id, value);
  return changed;
};

export const flaggedIds = (flags: Flags) => [...flags].filter(([, isSet]) => isSet).map(([id]) => id);

/**
 * Both sides are compared as numbers, so a parent given as the text "15" still matches the id 15.
 */
export const childrenOf = ({ children }: SurveyQuestionLists, id: number) =>
  children.filter(({ parent }) => Number(parent) === Number(id));

const idsOf = (questions: SurveyQuestionRecord[]) => questions.map(({ id }) => id);

const emptyTexts = ({ parents, children }: SurveyQuestionLists) =>
  Object.fromEntries(
    [...parents, ...children]
      .filter(({ type }) => type === "text" || type === "textarea")
      .map(({ id }) => [id, ""]),
  );

/**
 * Seeds and clears alike: every listed id is set to false, top-level ids first, and every text to
 * "". `error` and `klaviyoResponse` pass through unchanged.
 */
const resetMap = (state: SurveyState, lists: SurveyQuestionLists): SurveyState => ({
  ...state,
  selectedQuestions: withFlags(
    state.selectedQuestions,
    [...idsOf(lists.parents), ...idsOf(lists.children)],
    false,
  ),
  openQuestions: withFlags(
    state.openQuestions,
    lists.children.map(({ parent }) => Number(parent)),
    false,
  ),
  surveyResponses: emptyTexts(lists),
});

export const startSurvey = (lists: SurveyQuestionLists) => resetMap(emptyState, lists);

const select = (state: SurveyState, lists: SurveyQuestionLists, id: number): SurveyState => {
  // An id already in the map has nested questions, even if its flag is false now; otherwise the
  // lists decide.
  const opens = state.openQuestions.has(id) || childrenOf(lists, id).length > 0;
  return {
    ...state,
    selectedQuestions: withFlags(state.selectedQuestions, [id], true),
    openQuestions: opens ? withFlags(state.openQuestions, [id], true) : state.openQuestions,
  };
};

/** What was typed under the option stays, and is still sent. */
const deselect = (state: SurveyState, lists: SurveyQuestionLists, id: number): SurveyState => ({
  ...state,
  selectedQuestions: withFlags(state.selectedQuestions, [id, ...idsOf(childrenOf(lists, id))], false),
  openQuestions: state.openQuestions.has(id)
    ? withFlags(state.openQuestions, [id], false)
    : state.openQuestions,
});

/**
 * A tick over the limit is kept and sets the error, rather than being undone. With a limit of 2,
 * ticking 12, 15 and 18 gives the error, and unticking 12 clears it.
 */
export const changeCheckbox = (
  state: SurveyState,
  lists: SurveyQuestionLists,
  { id, isTicked, maxChoice }: { id: number; isTicked: boolean; maxChoice?: number },
): SurveyState => {
  const changed = isTicked ? select(state, lists, id) : deselect(state, lists, id);
  if (!maxChoice) return changed;
  const isOver = flaggedIds(changed.selectedQuestions).length > maxChoice;
  return { ...changed, error: isOver ? `Select up to ${maxChoice}.` : null };
};

/**
 * A top-level pick starts over, clearing all flags and texts. A nested pick clears the texts and
 * its siblings but leaves its parent selected: after 15 and 18, picking 19 leaves 15 and 19.
 */
export const pickRadio = (
  state: SurveyState,
  lists: SurveyQuestionLists,
  { id, name }: { id: number; name?: string },
): SurveyState => {
  const child = lists.children.find((question) => question.id === id);
  const cleared = child ? { ...state, surveyResponses: emptyTexts(lists) } : resetMap(state, lists);
  const picked = select(cleared, lists, id);
  // Top-level options need no list of siblings, as the reset has already cleared them.
  const siblings = child
    ? idsOf(childrenOf(lists, Number(child.parent))).filter((other) => other !== id)
    : [];
  return {
    ...picked,
    selectedQuestions: withFlags(picked.selectedQuestions, siblings, false),
    klaviyoResponse: name ?? null,
  };
};

export const changeText = (state: SurveyState, id: number, text: string): SurveyState => ({
  ...state,
  surveyResponses: { ...state.surveyResponses, [id]: text },
});

/** "12,15,17:a&#44; b": the selected ids, then the typed answers by ascending id. */
export const encodeResponse = ({ selectedQuestions, surveyResponses }: SurveyState) => {
  // Empty texts are left out. Commas separate the parts of the answer, so those inside a text are
  // replaced; a colon stays, and ":" typed under 17 becomes "17::".
  const texts = Object.entries(surveyResponses)
    .filter(([, text]) => text !== "")
    .sort(([a], [b]) => Number(a) - Number(b))
    .map(([id, text]) => `${id}:${text.replaceAll(",", "&#44;")}`);
  return [...flaggedIds(selectedQuestions), ...texts].join(",");
};
