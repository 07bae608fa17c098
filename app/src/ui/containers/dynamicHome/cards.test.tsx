/*
 * Checks what the cards' links show and where a press on them leads: to a club page signed in, to
 * the browser, into the app or to the caller's `goTo`. The ways out are replaced by mocks, so each
 * test counts calls instead of opening anything. The last table checks the wording of the vote
 * count.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openLink } from "@/navigation/openLink";
import { browser } from "@/platform/browser";
import { handleWebstoreLink } from "@/services/account/memberWebsite";
import { renderInApp } from "@/testing/renderInApp";
import type { DHCard } from "@/types";
import { votersLine } from "@/ui/components/dynamicHome/votersLine";
import { CardLink } from "./CardLink";
import { CtaBlock } from "./CtaBlock";
import { PillBlock } from "./PillBlock";

jest.mock("@/navigation/openLink", () => ({ openLink: jest.fn() }));
// Just the opening is replaced, so the real `isClubPage` still helps to choose the way. The mock
// has to return a promise, because `openExternalLink` calls `catch` on the result.
jest.mock("@/services/account/memberWebsite", () => ({
  ...jest.requireActual("@/services/account/memberWebsite"),
  handleWebstoreLink: jest.fn(async () => {}),
}));

const card = (given: Partial<DHCard>): DHCard => ({ id: 7, type: "pill", position: 3, ...given });

it.each([
  ["https://www.readvane.example/x", "signed in"],
  ["https://readvane.example/x", "plainly"],
  ["https://x.readvane.attacker.example", "plainly"],
  ["https://a/b.readvane.", "plainly"],
  ["http://www.readvane.example/x", "in the app"],
  ["book/2107", "in the app"],
])("%s opens %s", (ctaAction, way) => {
  const open = jest.spyOn(browser, "open").mockResolvedValue();
  renderInApp(<CardLink cta="Go" ctaAction={ctaAction} />, { account: {} });
  fireEvent.press(screen.getByRole("link"));
  const ways = { "signed in": handleWebstoreLink, plainly: open, "in the app": openLink };
  // All three ways are counted: the expected one must be called once and the other two not at all.
  for (const [name, call] of Object.entries(ways)) expect(call).toHaveBeenCalledTimes(name === way ? 1 : 0);
  if (way === "in the app") expect(openLink).toHaveBeenCalledWith(`darire://${ctaAction}`);
  open.mockClear();
});

/**
 * `cta2` has a label but no target, and `cta3` has neither. So two links show, and just the first
 * leads anywhere.
 */
const links = { cta1: { cta: "Read", ctaId: 1, url: "bnb" }, cta2: { cta: "Listen", ctaId: 2 }, cta3: {} };

it.each([
  ["an empty list hides the single link", { ctas: {}, cta: "One", action: "bnb" }, true, []],
  ["no list leaves the single link", { cta: "One", action: "bnb" }, true, ["One"]],
  ["only one link is wanted", { ctas: links, cta: "One", action: "bnb" }, false, ["One"]],
  ["a link without a target is no way to go", { ctas: links }, true, ["Read", "Listen"]],
])("%s", (_, given, showMultipleCTAs, shown) => {
  const goTo = jest.fn();
  renderInApp(<CtaBlock data={card(given)} goTo={goTo} showMultipleCTAs={showMultipleCTAs} spotlightBlock />);
  const found = screen.queryAllByRole("link");
  expect(found.map(({ props }) => props.children)).toEqual(shown);
  for (const link of found) fireEvent.press(link);
  // With "Read" and "Listen" both pressed, `goTo` is still called once, as "Listen" has no target.
  // An empty list gives 0 calls.
  expect(goTo).toHaveBeenCalledTimes(Math.min(1, shown.length));
});

it("shows the words of a pill without a picture, and opens the box from the pinned one alone", () => {
  const goTo = jest.fn();
  const pill = (position: number) => (
    <PillBlock data={card({ position, hed: "Your box", action: "my-box" })} goTo={goTo} showMultipleCTAs />
  );
  const { rerender, went } = renderInApp(pill(-1));
  fireEvent.press(screen.getByText("Your box"));
  expect(went()).toHaveLength(1);
  expect(goTo).not.toHaveBeenCalled();
  // The same mock stays in use, so the call expected below can come only from the press at
  // position 0.
  rerender(pill(0));
  fireEvent.press(screen.getByText("Your box"));
  expect(goTo).toHaveBeenCalledWith("pill", expect.objectContaining({ id: 7 }));
});

// A member's own vote is taken off the count: 101 votes with theirs read as "You + 100". At
// exactly 100, a member who hasn't voted gets no line.
it.each([
  [100, false, ""],
  [150, false, "150 members voted!"],
  [100, true, "You are one of the first 100 members to vote! Check back soon for more results."],
  [101, true, "You + 100 members voted!"],
])("%d votes, voted: %s", (count, hasVoted, line) => expect(votersLine(count, hasVoted)).toBe(line));
