/*
 * Renders the catalogue's sections inside the app's test frame and works their controls as a user
 * would. The table test at the top walks through the demos of all sections, and after each step it
 * waits for pending work and looks for the failure text. The tests after it pin down single
 * behaviours, such as starting afresh, the requests sent, or timing. Where a test reads the club's
 * log, the fake club is set up before rendering, so that requests made on mounting are logged too.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Control, Demo } from "./demo";
import { SectionPage } from "./SectionPage";
import { mockPdp } from "./samples/products";
import { sections } from "./sections/sections";

const failure = "This content failed to load.";

/**
 * `setImmediate` fires after the promise callbacks that are already queued, and `act` applies the
 * state updates they cause. It needs real timers: under fake ones the promise would stay open.
 */
const settle = () => act(async () => void (await new Promise((resolve) => setImmediate(resolve))));

/**
 * The thrown message names the control and the state, which a plain expectation on the missing
 * text would not tell.
 */
const check = async (state: string) => {
  await settle();
  if (screen.queryByText(failure)) throw new Error(`It fails with ${state}`);
};

/** Each option and each flipped flag, one after the other. */
const tryControl = async (name: string, control: Control) => {
  // Two presses bring the flag back to its first value, so the next control is tried from the same
  // start. A flag hidden by its `if` has no box; then nothing is pressed.
  if (control.kind === "flag") {
    const boxes = screen.queryAllByRole("checkbox", { name: control.label });
    for (const times of [1, 2]) {
      const box = boxes.at(-1);
      if (box) fireEvent.press(box);
      await check(`${name} flipped ${times} times`);
    }
  }
  if (control.kind === "button") {
    fireEvent.press(screen.getByRole("button", { name: control.label }));
    await check(`${name} pressed`);
  }
  // Texts and captions end here: they have no finite set of states to go through.
  if (control.kind !== "choice") return;
  const picker = screen.queryAllByLabelText(control.label)[0];
  for (const [place, { label }] of control.options.entries()) {
    // A select may be missing only if its control has an `if` that can hide it. Otherwise a
    // missing one is an error, or its options would pass untested.
    if (!picker && !control.if) throw new Error(`There is no select "${control.label}"`);
    // The event carries the option's place, not its value: the second option is sent as "1" and 1.
    if (picker) fireEvent(picker, "valueChange", String(place), place);
    await check(`${name} "${label}"`);
  }
};

/**
 * One test case for each demo. Route and label fill the two `%s` of the test's title, and the demo
 * itself comes third.
 */
const entries = Object.entries(sections).flatMap(([route, section]) =>
  section!.demos.map((demo): [string, string, Demo] => [route, demo.label, demo]),
);

const book = {
  ...mockPdp,
  carousel: { name: "The series", pdps: [{ pdpId: 1, caption: "Book 1", images: [], hasCALicense: true }] },
};

/** A club with one book, which has the id that the demo begins with. */
const clubFor = ({ rows }: Demo) => {
  // Takes the first value of the first `pdpId` control in the rows, so the request made on opening
  // finds the book. A demo without such a control gets a key ending in "undefined", which does no
  // harm.
  const id = rows.find(({ pdpId }) => pdpId)?.pdpId?.first;
  const category = { name: "Favorites", url: "favorites", childType: "Product", children: [book.pdpId] };
  return { [`GET pdp/book/${id}`]: book, "GET category": [category], "GET pdp": [book] };
};

it.each(entries)("%s: %s can be shown in all its states", async (route, _, demo) => {
  // The spy on `error` still prints and counts the calls, while warnings are silenced. A single
  // logged error in any state of the demo fails the case at the end.
  const error = jest.spyOn(console, "error");
  fakeClub(clubFor(demo));
  jest.spyOn(console, "warn").mockImplementation(() => {});
  renderInApp(
    <RequestQueueProvider>
      <SectionPage {...sections[route]!} first={demo.value} />
    </RequestQueueProvider>,
    { account: { id: 1 } },
  );
  await check("its first values");
  for (const row of demo.rows) {
    for (const [name, control] of Object.entries(row)) await tryControl(name, control);
  }
  expect(error).not.toHaveBeenCalled();
});

it("changes the component with its controls, and starts a demo afresh that is chosen again", () => {
  const { buttons } = sections;
  renderInApp(<SectionPage {...buttons!} />);
  const choose = (picker: unknown, place: number) =>
    fireEvent(picker as ReactTestInstance, "valueChange", String(place), place);
  // The section's select stands above the demo, so it is the first of the pickers with this label.
  const chooseDemo = (place: number) => choose(screen.getAllByLabelText("Picker")[0]!.children[0], place);
  choose(screen.getByLabelText("State"), 2);
  screen.getByRole("button", { busy: true });
  // Leaving the demo unmounts it and drops the values of its controls. Coming back must therefore
  // show no busy button, although the state was set before.
  chooseDemo(0);
  expect(screen.queryByText("Button")).toBeNull();
  chooseDemo(2);
  expect(screen.queryByRole("button", { busy: true })).toBeNull();
});

it("turns the selection's card into an audiobook's at once", () => {
  renderInApp(<SectionPage {...sections["product-components"]!} first="bookSelections" />);
  // Reads the folder of the first cover in the rendered tree; the result is undefined when neither
  // folder occurs.
  const cover = () => /(covers\/list|audiobook_covers)\//.exec(JSON.stringify(screen.toJSON()))?.[1];
  expect(cover()).toBe("covers/list");
  // There is no `settle` between the press and the next expectation, so a cover that changed only
  // after a later update would fail.
  fireEvent.press(screen.getByRole("checkbox", { name: "Is Audiobook" }));
  expect(cover()).toBe("audiobook_covers");
});

it("asks the club for a typed id and for nothing else", async () => {
  const club = fakeClub({});
  jest.spyOn(console, "warn").mockImplementation(() => {});
  renderInApp(
    <RequestQueueProvider>
      <SectionPage {...sections.cards!} first="additionalBooksCard" />
    </RequestQueueProvider>,
  );
  await settle();
  fireEvent.changeText(screen.getByLabelText("Pdp ID"), "../account");
  await settle();
  // The slash of the typed text is sent as `%2F`, which keeps the text within one part of the
  // path. Comparing the whole log also rules out further requests.
  expect(club.log.map(({ request }) => request)).toEqual(["GET pdp/book/2329", "GET pdp/book/..%2Faccount"]);
});

it("takes tabs of one title, and removes them together", () => {
  // React logs an error for siblings with the same key, so this spy fails the test if tabs were
  // keyed by their titles alone.
  const error = jest.spyOn(console, "error");
  renderInApp(<SectionPage {...sections.navigation!} first="tabViews" />);
  const titles = () => screen.getAllByRole("tab").map((tab) => tab.props.accessibilityLabel);
  const add = (title: string) => {
    fireEvent.changeText(screen.getByLabelText("Add new tab"), title);
    fireEvent.press(screen.getByRole("button", { name: "Add" }));
  };
  // An empty title is expected to add no tab: after both calls the list has grown by one
  // "Audiobooks".
  add("");
  add("Audiobooks");
  expect(titles()).toEqual(["Hardcovers", "Audiobooks", "Audiobooks"]);
  fireEvent.press(screen.getAllByRole("button", { name: "Remove Audiobooks" })[0]!);
  expect(titles()).toEqual(["Hardcovers"]);
  expect(error).not.toHaveBeenCalled();
});

it("opens a banner again if its button is pressed while it slides away", () => {
  // Fake timers hold the closing slide midway, so that the second `show` falls into it.
  jest.useFakeTimers();
  renderInApp(<SectionPage {...sections.banners!} first="dismissibleBanners" />);
  const show = () => fireEvent.press(screen.getByRole("button", { name: "Show Banner" }));
  show();
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  show();
  // Lets whatever the first closing left pending run out. If that still removed the banner, the
  // query for "Close" below would throw.
  act(() => jest.advanceTimersByTime(1000));
  screen.getByRole("button", { name: "Close" });
  jest.useRealTimers();
});

it("adds a reaction, or removes it if its chip is selected", async () => {
  const club = fakeClub({});
  jest.spyOn(console, "warn").mockImplementation(() => {});
  renderInApp(<SectionPage {...sections["dynamic-home"]!} first="reactionSelectorPill" />);
  fireEvent.press(screen.getByRole("button", { name: "heart-1" }));
  fireEvent.press(screen.getByRole("checkbox", { name: "Is selected" }));
  fireEvent.press(screen.getByRole("button", { name: "heart-1" }));
  await settle();
  // The log holds other requests as well, so just the bodies of the PUTs are compared, in the
  // order of the two presses.
  const sent = club.log.filter(({ request }) => request.startsWith("PUT")).map(({ body }) => body);
  expect(sent).toEqual([
    { homepageCardId: 1, reactionId: 1, reactionName: "heart" },
    { homepageCardId: 1, reactionId: 1, reactionName: "heart", removeReaction: true },
  ]);
});
