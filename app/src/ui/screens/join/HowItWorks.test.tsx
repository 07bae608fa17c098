/*
 * Checks the prices of the membership page twice: firstMonthPrice as a table of facts and results,
 * then the drawn page before and after the club has answered.
 */
import { act, screen } from "@testing-library/react-native";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import { HowItWorks } from "./HowItWorks";
import { firstMonthPrice } from "./membershipPrices";

jest.mock("@/ui/components/promo/PromoBanner", () => ({ PromoBanner: () => null }));

const inUs = { canadaMode: false, countryHeader: "US" };
const inCanada = { canadaMode: false, countryHeader: "CA" };

// Theme 8 brings the $5 price, but an active decemberOffer or a CA header takes it away. With
// canadaMode on and a US header it still holds.
test.each([
  ["9.99", { ...inUs, themeId: 1 }],
  ["5", { ...inUs, themeId: 8 }],
  ["9.99", { ...inUs, themeId: 8, decemberOffer: "Active" }],
  ["9.99", { ...inCanada, themeId: 8 }],
  ["5", { canadaMode: true, countryHeader: "US", themeId: 8 }],
  ["14.99", { ...inCanada, higherCanadaPrice: "Active" }],
  ["19.99", { ...inCanada, higherCanadaPrice: "Phase1" }],
  ["9.99", { ...inUs, higherCanadaPrice: "Phase1" }],
])("the first month costs $%s with %p", (price, facts) => {
  expect(firstMonthPrice(facts)).toBe(price);
});

test("a visitor reads the monthly price as soon as the club has told it", async () => {
  // The two prices differ so that the text shows which was used: 16.99, not 22.99.
  const plan = { id: 11, cycles: 1, price: 16.99, cadPrice: 22.99 };
  fakeClub({
    "GET store": { leadPolicy: { planSet: { id: 7 } } },
    "GET plan/planSet/7": { id: 7, tracks: { 1: [plan] } },
  });
  renderInApp(<HowItWorks />);
  screen.getByText("Your first month’s book is just $9.99.");
  // An empty async act lets the faked replies settle and the page redraw.
  await act(async () => {});
  screen.getByText("Your first month’s book is just $9.99. After that, it’s $16.99/month.");
});
