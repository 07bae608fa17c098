/*
 * Builds the club's surveys in the shape the app reads and exports them by id. Each entry in the
 * list goes through one builder, which turns plain option texts into numbered parents and adds a
 * text field as a child where "Other" is among them.
 */
import type { Survey, SurveyQuestionType } from "@/types";

/**
 * Compared by exact text, so an option spelled differently gets neither the priority nor the text
 * field.
 */
const OTHER = "Other";

/** Options are numbered from the survey's id, so that no two surveys share one; "Other" opens a field for words. */
const survey = (id: number, name: string, type: SurveyQuestionType, options: string[]): Survey => ({
  id,
  name,
  surveyQuestions: {
    parents: options.map((option, index) => ({
      id: id * 100 + index + 1,
      name: option,
      type,
      ...(option === OTHER ? { priority: 1 } : {}),
    })),
    children: options.includes(OTHER)
      ? [{ id: id * 100 + 50, name: OTHER, type: "textarea", parent: id * 100 + options.indexOf(OTHER) + 1 }]
      : [],
  },
});

/**
 * An option's place decides its id, so reordering a list renumbers its answers. Survey 29 has
 * "Other" sixth: its parents are 2901 to 2906, and its child 2950 points to 2906. A list must stay
 * below 50 options, or one would take the child's id.
 */
const all = [
  survey(1, "How did you hear about us?", "checkbox", [
    "A friend",
    "A podcast",
    "Social media",
    "A bookshop",
    "A gift",
    OTHER,
  ]),
  survey(3, "Why did you come back?", "checkbox", [
    "I missed the books",
    "This month’s selections",
    "A friend’s advice",
    "An offer",
    "The add-ons",
  ]),
  survey(21, "How long did you consider joining?", "radio", [
    "I joined right away",
    "A few days",
    "A few weeks",
    "More than a year",
  ]),
  survey(29, "Skip reasons", "radio", [
    "Too many books",
    "None of the selections spoke to me",
    "I’ve already read my favorite",
    "I’m saving my credits",
    "I’m traveling this month",
    OTHER,
  ]),
  survey(30, "Podcast", "radio", ["Yes, please", "Maybe later", "I don’t listen to podcasts"]),
  survey(31, "Audiobooks", "radio", ["Very much", "A little", "Not my thing"]),
  survey(32, "Occupation", "radio", [
    "Education",
    "Health care",
    "Technology",
    "Arts and media",
    "Retired",
    "Student",
    OTHER,
  ]),
  survey(41, "Do you listen to audiobooks?", "radio", ["Regularly", "On occasion", "Never"]),
  survey(42, "Formats", "radio", ["Hardcovers only", "Audiobooks only", "A bit of both"]),
  survey(43, "Where do you listen?", "checkbox", [
    "In the Readvane app",
    "Through my library",
    "On a subscription",
    OTHER,
  ]),
];

/**
 * If two entries had the same id, the later one would replace the earlier.
 */
export const surveys: Record<string, Survey> = Object.fromEntries(all.map((entry) => [entry.id, entry]));
