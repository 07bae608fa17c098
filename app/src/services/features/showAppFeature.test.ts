/*
 * Checks the two ways of deciding whether a feature switch is on. showAppFeature is tested with a
 * switch and a population, isFeatureOnForAccount with a switch and an account.
 */
import type { AppFeature } from "@/types";
import { isFeatureOnForAccount, showAppFeature } from "./showAppFeature";

const on: AppFeature = {
  feature: "Audio Books",
  status: "Active",
  ios: true,
  android: true,
  population: "All",
};

// The cases expect the android flag to decide and the ios flag to be ignored. Statuses are
// case-sensitive, so "active" doesn't turn a switch on.
test.each([
  ["on for all", on, "US", true],
  ["this platform only", { ...on, ios: false }, "US", true],
  ["the other platform only", { ...on, android: false }, "US", false],
  ["another country", { ...on, population: "CA" }, "US", false],
  ["one country, none given", { ...on, population: "CA" }, undefined, false],
  ["the same country", { ...on, population: "CA" }, "CA", true],
  ["third phase", { ...on, status: "Phase3" }, "US", true],
  ["beta, not eligible", { ...on, status: "Beta" }, "US", false],
  ["beta, eligible", { ...on, status: "Beta", isBetaEligible: true }, "US", true],
  ["another status", { ...on, status: "active" }, "US", false],
  ["no such switch", undefined, "US", false],
])("%s", (_, feature, population, shown) => {
  expect(showAppFeature(feature, population)).toBe(shown);
});

// "Active" needs no account, while "Beta" depends on the account's own isBeta. That flag doesn't
// help with "Phase1".
test.each([
  ["Active", undefined, true],
  ["Phase1", { isBeta: true }, false],
  ["Beta", { isBeta: true }, true],
  ["Beta", { isBeta: false }, false],
])("status %s for the account %p", (status, account, isOn) => {
  // The switch's `isBetaEligible` and its platforms are ignored.
  const feature = { ...on, status, ios: false, android: false, isBetaEligible: true };
  expect(isFeatureOnForAccount(feature, account)).toBe(isOn);
});
