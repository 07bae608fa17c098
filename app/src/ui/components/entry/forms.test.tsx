/*
 * Renders the entry forms with `renderInApp` and works them through their accessibility labels.
 * Where saving matters, a mock stands in for `updateAccount`, and its promise sets the scene: it
 * resolves at once, stays open until released or never settles. Presses whose asynchronous results
 * are checked next are wrapped in `act`, so that the state has settled before the expectation.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import { EmailAddressForm } from "./EmailAddressForm";
import { FirstLastNameForm } from "./FirstLastNameForm";
import { StrongPasswordForm } from "./StrongPasswordForm";

const account = { email: "ada@example.com", countryCode: "CA" };

it("never makes somebody else's address the member's own", () => {
  const updateAccount = jest.fn(async () => {});
  const typed = jest.fn();
  renderInApp(<EmailAddressForm useAccount={false} noActions onChangeTextCb={typed} />, {
    account,
    operations: { updateAccount },
  });
  const field = screen.getByLabelText("Enter Email");
  fireEvent.changeText(field, "friend@example.com");
  // With `noActions` there is no button to press, so the keyboard's submit stands for the attempt
  // to save.
  fireEvent(field, "submitEditing");
  expect(typed).toHaveBeenLastCalledWith("friend@example.com", true);
  expect(updateAccount).not.toHaveBeenCalled();
});

it("saves the member's new address once, whatever is pressed meanwhile, and leaves their country as it is", async () => {
  let finish = () => {};
  // The promise stays open until `finish` is called, which keeps the first save under way while
  // the button is pressed a second time.
  const updateAccount = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  renderInApp(<EmailAddressForm buttonText="Save" />, { account, operations: { updateAccount } });
  // This address is refused with a message. The count of one call further down also proves that
  // this press saved nothing.
  fireEvent.changeText(screen.getByLabelText("Enter Email"), "ada@example");
  fireEvent.press(screen.getByLabelText("Save CTA"));
  expect(screen.getByText("Please enter a valid email.")).toBeTruthy();

  fireEvent.changeText(screen.getByLabelText("Enter Email"), "ada@new.example");
  fireEvent.press(screen.getByLabelText("Save CTA"));
  fireEvent.press(screen.getByLabelText("Save CTA"));
  await act(async () => finish());
  expect(updateAccount).toHaveBeenCalledTimes(1);
  // `countryCode` has to come through unchanged beside the new address. The two undefined values
  // stand where the success and failure callbacks go.
  expect(updateAccount).toHaveBeenCalledWith(
    expect.objectContaining({ id: 1, email: "ada@new.example", countryCode: "CA" }),
    undefined,
    undefined,
  );
});

it("tells which password rules are met", () => {
  renderInApp(<StrongPasswordForm />);
  fireEvent.changeText(screen.getByLabelText("Enter Password"), "abcdefg1");
  // The pattern matches both "Met" and "Not met yet", so there is one label for each rule, in the
  // order of the checklist: length, number, special character.
  const marks = screen.getAllByLabelText(/met/i).map((mark) => mark.props.accessibilityLabel);
  expect(marks).toEqual(["Met", "Met", "Not met yet"]);
});

// The rows fail for different reasons: "abcdefg1" has no special character, "~" doesn't count as
// one, and "ab1!" is only too short. "abcdef1!" meets all the rules but differs from "abcdef1".
// The last row has no problem and is saved.
it.each([
  ["", "", "Please enter a password."],
  ["abcdefg1", "abcdefg1", "Please address all password requirements."],
  ["abcdef1~", "abcdef1~", "Please address all password requirements."],
  ["ab1!", "ab1!", "Please address all password requirements."],
  ["abcdef1!", "abcdef1", "Password does not match."],
  ["abcdef1!", "abcdef1!", undefined],
])("takes the new password %j, repeated as %j: %s", async (password, repeated, problem) => {
  // Returning true keeps the form from going on to `updateAccount`, so this mock sees the whole
  // outcome.
  const save = jest.fn(() => true);
  const dismissKeyboard = jest.spyOn(Keyboard, "dismiss");
  renderInApp(<StrongPasswordForm type="passwordConfirmation" overrideAction={save} />);
  fireEvent.changeText(screen.getByLabelText("Enter Password"), password);
  fireEvent.changeText(screen.getByLabelText("Confirm Password"), repeated);
  await act(async () => fireEvent.press(screen.getByLabelText("Submit CTA")));
  if (problem) {
    expect(screen.getByText(problem)).toBeTruthy();
    // On phones the field shows no message while it has the focus.
    expect(dismissKeyboard).toHaveBeenCalled();
  }
  // A refused password must not even reach the override.
  expect(save).toHaveBeenCalledTimes(problem ? 0 : 1);
});

it("saves each new password that is sent off, also while the one before is under way", async () => {
  // This promise never settles, so the first save is still under way when the second password is
  // sent. A form that waited for it would leave only one call.
  const updateAccount = jest.fn((_body: { password?: string }) => new Promise<void>(() => {}));
  renderInApp(<StrongPasswordForm />, { account, operations: { updateAccount } });
  for (const password of ["abcdef1!", "abcdef2!"]) {
    fireEvent.changeText(screen.getByLabelText("Enter Password"), password);
    await act(async () => fireEvent.press(screen.getByLabelText("Submit CTA")));
  }
  expect(updateAccount.mock.calls.map(([body]) => body.password)).toEqual(["abcdef1!", "abcdef2!"]);
});

it("shows the server's refusal of a name", async () => {
  // Reports the refusal through the failure callback and then resolves, so the message can reach
  // the form only by way of that callback.
  const updateAccount = jest.fn(async (_body, _onSuccess, onFailure) => onFailure("That name is taken."));
  renderInApp(<FirstLastNameForm buttonText="Create account" />, { account, operations: { updateAccount } });
  fireEvent.changeText(screen.getByLabelText("Enter Last Name"), "Reader");
  // A single letter and a lone blank are both refused while typing, before the button is pressed.
  for (const wrong of ["J", " "]) {
    fireEvent.changeText(screen.getByLabelText("Enter First Name"), wrong);
    expect(screen.getByText("Enter your first name.")).toBeTruthy();
  }
  // Phone keyboards leave a blank behind the word that they suggest.
  fireEvent.changeText(screen.getByLabelText("Enter First Name"), "Zoë ");
  await act(async () => fireEvent.press(screen.getByLabelText("Create account")));
  expect(screen.getByText("That name is taken.")).toBeTruthy();
  // The blank typed after the name is gone from what is saved: "Zoë " becomes "Zoë".
  expect(updateAccount.mock.lastCall?.[0]).toMatchObject({ firstName: "Zoë", lastName: "Reader" });
});
