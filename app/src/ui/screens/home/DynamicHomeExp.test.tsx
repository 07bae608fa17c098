/*
 * Renders the feed against a fake club whose answers each test sets, and checks what is on screen
 * when a response comes late, fails or changes with the account. Promises from `later()` are
 * settled by hand, which fixes the order of events. One test follows what is written to `tempData`
 * around the tracking prompt, and the last runs the card router without the feed.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { FBAnalyticsBridge } from "@/platform/nativeBridges";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { setTempData } from "@/store/slices/tempData";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, DHCard } from "@/types";
import { DynamicHomeExp } from "./DynamicHomeExp";
import { useCardRouter } from "./feed/useCardRouter";

jest.mock("@/providers/AppFeature101Provider", () => ({ useAppFeature101: () => ({}) }));
jest.mock("@/platform/nativeBridges", () => ({
  FBAnalyticsBridge: { requestTrackingPermission: jest.fn() },
}));

const prompt = {
  id: 5,
  type: "openTextPrompt",
  position: 1,
  openTextPrompt: { openTextPromptId: 51, headline: "Three words?", ctaText: "Tell us", responseMax: 2 },
};
/**
 * The headline is what the tests search for, so it tells one answer of the club from another. The
 * prompt card serves the test about written responses.
 */
const feed = (hed: string) => ({
  homepageId: 1,
  cards: [{ id: 1, type: "image", position: 0, hed, img: "a.png", ctas: {} }, prompt, { id: 9, type: "new" }],
});

it("keeps a newer feed when the response to an older request comes late", async () => {
  const slow = later();
  // `shift` gives the first request the pending promise and the second the ready feed. A third
  // request would find the list empty, and the count at the end rules it out.
  const answers = [slow.promise, feed("After the skip")];
  const club = fakeClub({ "GET dynamic_homepage": () => answers.shift() });
  renderInApp(<DynamicHomeExp />, { account: { id: 1 } });
  await screen.findByText("After the skip");
  // `act` lets React finish with the late response before the next check. Otherwise the newer text
  // might still be there only because nothing had been drawn yet.
  await act(async () => slow.resolve(feed("Before the skip")));
  screen.getByText("After the skip");
  expect(club.count("GET dynamic_homepage")).toBe(2);
});

it("is read again after the member takes the skip back", async () => {
  const club = fakeClub({ "GET dynamic_homepage": feed("You skipped this month.") });
  // The id stays 1, so the feed isn't remounted by its key. The second read must come from the
  // changed `cycleResponseIsSkip`.
  const home = (cycleResponseIsSkip: boolean) => (
    <AccountContext.Provider
      value={{ account: { id: 1, cycleActions: { cycleResponseIsSkip } } } as AccountContextValue}
    >
      <DynamicHomeExp />
    </AccountContext.Provider>
  );
  const { rerender } = renderInApp(home(true));
  await screen.findByText("You skipped this month.");
  // Must precede the rerender, which sets off the new read.
  club.answer({ "GET dynamic_homepage": feed("Your box is open.") });
  rerender(home(false));
  await screen.findByText("Your box is open.");
});

it("can be requested again after a failure", async () => {
  // The club has no answer for the feed yet, so the first read fails and the retry button appears.
  const club = fakeClub({});
  renderInApp(<DynamicHomeExp />, { account: { id: 1 } });
  const again = await screen.findByText("Try again");
  club.answer({ "GET dynamic_homepage": feed("Here now") });
  fireEvent.press(again);
  await screen.findByText("Here now");
});

it("forgets what the member before has written", async () => {
  fakeClub({
    "GET dynamic_homepage": feed("Hello"),
    "POST dynamic_homepage/openTextPrompt/51": { userResponses: [{ response: "Mine alone" }] },
  });
  // The id is the key of the feed, so going from 1 to 2 mounts a new one.
  const home = (id: number) => (
    <AccountContext.Provider value={{ account: { id } } as AccountContextValue}>
      <DynamicHomeExp />
    </AccountContext.Provider>
  );
  const { rerender } = renderInApp(home(1));
  fireEvent.changeText(await screen.findByPlaceholderText("Write your response here"), "Mine alone");
  fireEvent.press(screen.getByLabelText("submitActive"));
  await screen.findByText("Mine alone");
  // One response written out of the prompt's `responseMax` of 2.
  screen.getByText("1/2");
  rerender(home(2));
  await screen.findByPlaceholderText("Write your response here");
});

it("keeps the flags that other flows set while the tracking prompt was open", async () => {
  fakeClub({ "GET dynamic_homepage": feed("Hello") });
  const answer = later();
  // Keeps the permission request pending, so that the store can change between the question and
  // its answer.
  jest.mocked(FBAnalyticsBridge!.requestTrackingPermission).mockReturnValue(answer.promise);
  const { store } = jest.requireActual<typeof import("@/store")>("@/store");
  const write = jest.fn();
  renderInApp(<DynamicHomeExp tempData={{ justTookCycleAction: true }} setTempData={write} />, {
    account: { id: 1 },
  });
  await waitFor(() => expect(FBAnalyticsBridge!.requestTrackingPermission).toHaveBeenCalledTimes(1));
  store.dispatch(setTempData({ postCycleSurvey: true }));
  await act(async () => answer.resolve(undefined));
  // The component still holds the old prop `{ justTookCycleAction: true }` when the answer comes.
  // Spreading that prop would lose `postCycleSurvey`; the expected value starts from the store's
  // current flags and turns only `justTookCycleAction` off.
  expect(write).toHaveBeenCalledWith({ postCycleSurvey: true, justTookCycleAction: false });
});

const free = { id: 3, type: "image", position: 2, action: "free-audiobooks" } as DHCard;
/**
 * The router is a hook and needs a component around it; a press on the text calls the `goTo` it
 * returns.
 */
const FreeCard = ({ exp158 }: { exp158: number }) => {
  const goTo = useCardRouter(1, exp158);
  return <Text onPress={() => goTo("Free", free)}>Free</Text>;
};

it.each([
  [1, "listen"],
  [0, "free-audiobooks"],
])("leads to the free audiobooks in variant %d", (exp158, place) => {
  const { went } = renderInApp(<FreeCard exp158={exp158} />, { account: { id: 1 } as Account });
  fireEvent.press(screen.getByText("Free"));
  expect(JSON.stringify(went())).toContain(place);
  // `toEqual` compares the whole list, so an extra event or a reversed order fails too.
  expect(jest.mocked(logEvent).mock.calls.map(([event]) => event)).toEqual([
    "clicked_dh_card",
    "clicks_free_audiobooks_card",
  ]);
});
