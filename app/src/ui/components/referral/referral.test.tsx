/*
 * Checks the shared links, and one member's course through the email form: a hidden address, a
 * refused invitation, a successful one and the next address. The component test is a single
 * sequence in which each step relies on the state left by the one before. The API is mocked and
 * the clock is fake, so the test itself decides when a request ends and when the button changes.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { accountApi } from "@/api/accountApi";
import { renderInApp } from "@/testing/renderInApp";
import { Refer } from "./Refer";
import { referralLink } from "./referral";

// Jest moves this call above the imports, so the component gets the mock as well.
jest.mock("@/api/accountApi", () => ({ accountApi: { createReferral: jest.fn() } }));

const book = { path: "salt-and-stars-12" };

// The slash in "ab/1" has to arrive as `%2F`, or it would split the path. The closing `$` proves
// that no other parameter follows.
test.each([
  [{ showBox: true, hasReview: false }, /^https:\/\/links.*\/ab%2F1\?show_box=true$/],
  [{ showBox: false, hasReview: false }, /^https:\/\/links.*\/ab%2F1$/],
  [
    { showBox: false, hasReview: true, recommendedBook: book },
    /all-books\/salt-and-stars-12\?referCode=ab%2F1&show_review=true$/,
  ],
])("%j makes its link", (shared, link) => {
  expect(referralLink({ referCode: "ab/1", ...shared })).toMatch(link);
});

const send = jest.mocked(accountApi.createReferral);
const type = (text: string) => fireEvent.changeText(screen.getByLabelText("Enter Email"), text);

test("an invitation is sent only to a visible address, and doesn't clear the next one that is typed", async () => {
  jest.useFakeTimers();
  renderInApp(
    <Refer account={{ referCode: "ab" }} location="challenge" recommendedBook={book} hasReview="Lovely." />,
  );
  fireEvent.press(screen.getByRole("radio", { name: "By email" }));
  // Going to the link and back clears this address, so the press below must not send anything.
  type("ada@example.com");
  fireEvent.press(screen.getByRole("radio", { name: "By url" }));
  fireEvent.press(screen.getByRole("radio", { name: "By email" }));
  fireEvent.press(screen.getByText("Send"));
  expect(send).not.toHaveBeenCalled();

  send.mockImplementationOnce(async (_body, _onSuccess, onError) => onError("No such address."));
  type("ada@example.com");
  await act(async () => fireEvent.press(screen.getByText("Send")));
  expect(screen.getByText("No such address.")).toBeTruthy();

  // The refused attempt didn't count as sending the review, which is why "Lovely." is still
  // expected in this body.
  send.mockImplementationOnce(async (_body, onSuccess) => onSuccess());
  await act(async () => fireEvent.press(screen.getByText("Send")));
  expect(screen.queryByText("No such address.")).toBeNull();
  expect(send.mock.lastCall?.[0]).toMatchObject({ email: "ada@example.com", message: "Lovely.", trackId: 1 });
  // At 2000 ms "Sent!" appears and the first address is cleared. The second is typed after that,
  // and must survive the change to "Send" at 4000 ms.
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText("Sent!")).toBeTruthy();
  type("bram@example.com");
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByText("Send")).toBeTruthy();
  expect(screen.getByLabelText("Enter Email").props.value).toBe("bram@example.com");
  // Restores the real clock for tests that may be added below.
  jest.useRealTimers();
});
