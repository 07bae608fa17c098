/*
 * Drives the opt-in offer through its trigger, with the account operations replaced by mocks, to
 * check when it opens and what each answer sends. The tests share one `operations` object, which
 * is reset and given its message again before each test. Timers are fake, so the delay is moved by
 * hand, and presses are awaited so that the mocked answers settle before anything is asserted.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import { LitMagSampleOptInModalTrigger } from "./LitMagSampleOptInModalTrigger";

const operations = {
  getActiveMessageByName: jest.fn(),
  markMessageAsSeen: jest.fn(),
  optIntoLitMagSample: jest.fn(),
  optOutOfLitMagSample: jest.fn(),
};

beforeEach(() => {
  // Resetting also strips implementations, so the message lookup below has to be set after it. The
  // other operations then return undefined, which counts as success when awaited.
  jest.resetAllMocks();
  jest.useFakeTimers();
  operations.getActiveMessageByName.mockImplementation(
    (name) => name === "Opt In Lit Mag Sample" && { message: name },
  );
});
afterEach(() => jest.useRealTimers());

const draw = (population = "All") =>
  renderInApp(<LitMagSampleOptInModalTrigger />, {
    account: {},
    operations,
    state: { ui: { appFeatures: [switchedOn("Free Lit Mag Story Opt-in and Auto-add", { population })] } },
  });

const after = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * The async `act` flushes the promise that the press starts. Without it, the next line could run
 * while the answer is still under way and a second press would be ignored.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByLabelText(name)));
const offer = () => screen.queryByText("Free story for you.");

test("the offer comes after a second, and only where it is on", () => {
  draw();
  // One millisecond short of the delay shows nothing, and the next one opens the offer.
  after(999);
  expect(offer()).toBeNull();
  after(1);
  expect(offer()).toBeOnTheScreen();
  screen.unmount();
  // The same feature limited to "CA" must stay hidden from the harness's member, however long the
  // wait.
  draw("CA");
  after(5000);
  expect(offer()).toBeNull();
});

test("a story accepted at the second try is not declined by closing the page", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  const { rerender } = draw();
  after(1000);
  // Only the first call is refused, so the first press fails and the second goes through.
  operations.optIntoLitMagSample.mockRejectedValueOnce(new Error("no"));
  await press("Send my free story");
  await press("Send my free story");
  expect(operations.markMessageAsSeen).toHaveBeenCalledWith(50);
  // The account is read again, and no longer has the message.
  operations.getActiveMessageByName.mockReturnValue(undefined);
  // Losing the message must not close an open modal: the thanks have to survive the new read of
  // the account.
  rerender(<LitMagSampleOptInModalTrigger />);
  expect(screen.getByText(/Look forward to a tasty story/)).toBeOnTheScreen();
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
  // Close has changed its meaning by now. Before acceptance it would have sent a refusal, which
  // the last assertion rules out.
  await press("Close");
  expect(screen.queryByText(/tasty story/)).toBeNull();
  expect(operations.optIntoLitMagSample).toHaveBeenCalledTimes(2);
  expect(operations.optOutOfLitMagSample).not.toHaveBeenCalled();
});

test("a refused answer keeps the offer open for another try", async () => {
  jest.spyOn(console, "warn").mockImplementation();
  draw();
  after(1000);
  operations.optOutOfLitMagSample.mockRejectedValueOnce(new Error("no"));
  await press("Close");
  expect(screen.getByText("Something went wrong. Please try again.")).toBeOnTheScreen();
  await act(async () => void fireEvent.press(screen.getByText("No, thank you")));
  expect(offer()).toBeNull();
});
