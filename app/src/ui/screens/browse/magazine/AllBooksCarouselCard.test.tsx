/*
 * Checks the add button of a text card against a fake server: what the box is told when an add
 * fails, and that a second press during an add sends nothing.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { fakeClub, later, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { AllBooksCarouselCard } from "./AllBooksCarouselCard";

jest.mock("@/services/logger");

const card = {
  type: "text",
  pdpId: 500,
  productId: 501,
  primaryCtaCopy: "Add to box",
  secondaryCtaCopy: "Learn more",
};
/**
 * Renders the card with the given answers already in place. `went` lists the navigations so far,
 * oldest first.
 */
const open = (answers = {}) => {
  const club = fakeClub(answers);
  const app = renderInApp(<AllBooksCarouselCard card={card} />, { operations: { isLitMagNonMember: true } });
  const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
  return { ...app, club, press };
};

test("the box shows the message of a refused add, or a general one if the server sent none", async () => {
  const { club, press, went } = open({ "PUT box/501": new Refusal(500, "") });
  press("Add to box");
  // Lets the refused request settle and its updates render before the checks.
  await act(async () => {});
  const wordless = "Something went wrong. Please try again.";
  expect(went()).toEqual([["boxPreview", { modalType: "error", modalMessage: wordless }]]);
  // Replaces the answer for the same request, so the second press meets a refusal with a message.
  club.answer({ "PUT box/501": new Refusal(400, "Sold out.") });
  press("Add to box");
  await act(async () => {});
  expect(went()[1]).toEqual(["boxPreview", { modalType: "error", modalMessage: "Sold out." }]);
});

test("one add at a time", async () => {
  const answer = later();
  const { club, press, went } = open({ "PUT box/501": answer.promise });
  press("Add to box");
  // The first add is still waiting here, as `answer` resolves only in the next step.
  press("Add to box");
  await act(async () => answer.resolve({ box: { items: [{ product: { id: 501 } }] } }));
  expect(club.count("PUT box")).toBe(1);
  expect(went()).toEqual([["boxPreview", { modalType: "", modalMessage: "" }]]);
  // Throws if the button hasn't changed its name after the add.
  screen.getByRole("button", { name: "Already picked" });
});
