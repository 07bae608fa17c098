/*
 * Tests the address form as a member uses it, together with the rule that judges a single field.
 * `show` renders the form in the app with a fake server and a mocked `updateAccount`, and returns
 * the mocks for the assertions. The tests then type, choose and save through small helpers and
 * look at what the screen says, what was saved and whether the address check was asked. A bare
 * `screen.getByText` is an assertion too, since it throws when the text is missing.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Keyboard } from "react-native";
import type { AddressSuggestion } from "@/api/addressApi";
import { fakeClub, later } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, AppFeature } from "@/types";
import { validateInputData } from "./addressRules";
import { ShippingAddressForm } from "./ShippingAddressForm";

jest.mock("@/services/logger");

/**
 * The same place as `address` in the post office's spelling: "12180-2214" contains "12180" and
 * case is ignored, so the two don't differ until a test changes the city.
 */
const troy = { street: "18 ORCHARD ST", city: "TROY", state: "NY", zip: "12180-2214" };
const address = { street1: "18 Orchard St", city: "Troy", state: "NY", zip: "12180", countryCode: "US" };
const member: Partial<Account> = { firstName: "Wren", lastName: "Halloway", countryCode: "US", address };
const trueNorth: AppFeature = { feature: "True North", status: "Active" };

type Saved = (body: Partial<Account>, onSuccess?: () => void, onFailure?: (message: string) => void) => void;

const show = (
  props: Parameters<typeof ShippingAddressForm>[0] = {},
  {
    account = member,
    suggested = [] as AddressSuggestion[],
    answer = ((_, succeed) => succeed?.()) as Saved,
  } = {},
) => {
  const club = fakeClub({ "PUT address/validate": { addresses: suggested } });
  // Async, so the form gets a promise, which settles once whatever `answer` returns has settled.
  const updateAccount = jest.fn(async (...args: Parameters<Saved>) => answer(...args));
  const calls = { successCB: jest.fn(), failCB: jest.fn(), isSubmittingCancel: jest.fn() };
  const state = { ui: { appFeatures: [trueNorth] } };
  renderInApp(<ShippingAddressForm {...calls} {...props} />, {
    account,
    operations: { updateAccount },
    state,
  });
  return { club, updateAccount, ...calls };
};

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The picker's event carries an index, so the label is first looked up among its items.
 */
const choose = (select: string, label: string) => {
  const picker = screen.getByLabelText(select);
  const position = picker.props.items.findIndex((item: { label: string }) => item.label === label);
  fireEvent(picker, "select", { nativeEvent: { position } });
};
/**
 * The async `act` lets the promises started by the press run on before the next assertion.
 */
const save = () => act(async () => fireEvent.press(screen.getByText(/^(Save|Next)$/)));
const isOff = () => screen.getByLabelText("JoinAddressCta").props.accessibilityState?.disabled === true;

// Field, new text, text before, country, verdict. An emptied field is judged by the text before,
// so "" after "1 Main St" passes, whereas blanks alone fail even for `street2`, which has no
// pattern. "NY" fails in CA because `state` is held against the provinces there, and "QC" fails by
// the exclusion.
test.each([
  ["firstName", "J", "", "US", false],
  ["firstName", "Mary Jane ", "", "US", true],
  ["street1", "Main Street", "", "US", false],
  ["street1", "", "1 Main St", "US", true],
  ["street2", "  ", "", "US", false],
  ["street2", "", "  ", "US", true],
  ["city", "Wilkes-Barre", "", "US", false],
  ["state", "NY", "", "CA", false],
  ["state", "QC", "", "CA", false],
  ["state", "NS", "", "CA", true],
  ["zip", "B3H1A1", "", "CA", true],
  ["zip", "B3H1A1", "", "US", false],
  ["zip", "12180-2214", "", "US", true],
] as const)("%s %p after %p in %s", (field, text, before, country, expected) => {
  expect(validateInputData(field, text, before, country)).toBe(expected);
});

it("reports success only once the address is saved, and keeps the text when it is refused", async () => {
  const answers = [later<boolean>(), later<boolean>()];
  let asked = 0;
  const { updateAccount, successCB, failCB } = show(
    {},
    {
      // Each save takes the next answer, and returning its promise keeps `updateAccount` pending
      // until the test resolves it: false refuses, true succeeds.
      answer: (_, succeed, refuse) =>
        answers[asked++]?.promise.then((isSaved) => (isSaved ? succeed?.() : refuse?.("secret"))) as never,
    },
  );
  type("JoinStreet1Address", "20 Orchard St");
  await save();
  expect(successCB).not.toHaveBeenCalled();
  await act(async () => answers[0]?.resolve(false));
  screen.getByText("Oops, something went wrong!");
  expect(failCB).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText("JoinStreet1Address").props.value).toBe("20 Orchard St");
  await save();
  await act(async () => answers[1]?.resolve(true));
  expect(successCB).toHaveBeenCalledWith(expect.objectContaining({ street1: "20 Orchard St" }));
  expect(updateAccount).toHaveBeenCalledTimes(2);
});

it("lets a member save a stored name and town that don't match their patterns, also after a failure", async () => {
  const unusual = { ...member, firstName: "J", address: { ...address, city: "St. Louis" } };
  const { updateAccount } = show({}, { account: unusual, answer: (_, __, refuse) => refuse?.("secret") });
  await save();
  expect(isOff()).toBe(false);
  // A fragment of the stored town turns the button off, and the whole of it, typed again, can be
  // saved once more.
  type("JoinCityAddress", "");
  type("JoinCityAddress", "St.");
  expect(isOff()).toBe(true);
  type("JoinCityAddress", "St. Louis");
  await save();
  expect(updateAccount).toHaveBeenCalledTimes(2);
  expect(updateAccount.mock.calls[1]?.[0]).toMatchObject(unusual);
});

it("offers the post office's address, which keeps its country", async () => {
  const { updateAccount } = show({}, { suggested: [troy] });
  // "TROY" doesn't contain "Albany", so the addresses differ and the choice is offered.
  type("JoinCityAddress", "Albany");
  await save();
  screen.getByText("Hm, is this right?");
  expect(updateAccount).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByText("Continue")));
  // The zip loses its "-2214" in the conversion; the suggestion has no country, so "US" must come
  // from the form.
  expect(updateAccount.mock.calls[0]?.[0]).toMatchObject({
    firstName: "Wren",
    address: { street1: "18 ORCHARD ST", city: "TROY", state: "NY", zip: "12180", countryCode: "US" },
  });
  await waitFor(() => expect(screen.queryByText("Hm, is this right?")).toBeNull());
});

it("takes a corrected address as it is, without another check", async () => {
  const { club, updateAccount, isSubmittingCancel } = show({}, { suggested: [troy] });
  type("JoinCityAddress", "Albany");
  await save();
  fireEvent.press(screen.getByText("Edit"));
  expect(isSubmittingCancel).toHaveBeenCalled();
  await save();
  // Still one after two saves, though the fake server would suggest Troy again.
  expect(club.count("PUT address/validate")).toBe(1);
  expect(updateAccount.mock.calls[0]?.[0]).toMatchObject({ address: { city: "Albany" } });
});

it("keeps all that a phone fills in at once, without the blanks that keyboards leave behind a word", async () => {
  const { updateAccount } = show(
    {},
    { account: { address: { state: "NY", countryCode: "US" } }, suggested: [troy] },
  );
  // One `act` around all the changes leaves no render between them, so each has to build on the
  // newest values; one built on the last rendered values would drop the fields before it.
  act(() => {
    type("First Name", "Wren");
    type("Last Name", "Halloway");
    type("JoinStreet1Address", "18 Orchard St ");
    type("JoinCityAddress", "Troy ");
    type("JoinZipAddress", "12180");
  });
  await save();
  expect(updateAccount.mock.calls[0]?.[0]).toMatchObject({
    firstName: "Wren",
    lastName: "Halloway",
    address,
  });
});

it("judges state and postal code by a new country before anything is sent", async () => {
  const dismissKeyboard = jest.spyOn(Keyboard, "dismiss");
  const { club, updateAccount } = show();
  choose("Country", "Canada");
  await save();
  screen.getByText("Please select a province.");
  // On phones the field of the postal code shows no message while it has the focus.
  expect(dismissKeyboard).toHaveBeenCalled();
  expect(isOff()).toBe(true);
  choose("Country", "US");
  expect(isOff()).toBe(false);
  choose("Country", "Canada");
  choose("Province", "QC");
  screen.getByText(/Désolé, nous ne livrons pas encore au Québec!/);
  // Focusing calls `clearError`, yet this message must stay for as long as QC is selected.
  fireEvent(screen.getByLabelText("JoinCityAddress"), "focus");
  screen.getByText(/Désolé/);
  choose("Province", "NS");
  expect(screen.queryByText(/Désolé/)).toBeNull();
  type("JoinZipAddress", "b3h 1a1");
  await save();
  // Nothing reached the fake server's log, so the Canadian address was saved without the address
  // check.
  expect(club.log).toEqual([]);
  expect(updateAccount.mock.calls[0]?.[0]).toMatchObject({
    address: { state: "NS", zip: "b3h1a1", countryCode: "CA" },
  });
});

it("hands a recipient's address to the caller and leaves the account alone", async () => {
  const overrideAction = jest.fn();
  const { updateAccount } = show({
    useAccount: false,
    altAddress: address,
    justAddress: true,
    overrideAction,
  });
  await save();
  expect(overrideAction).toHaveBeenCalledWith(expect.objectContaining(address));
  expect(updateAccount).not.toHaveBeenCalled();
});
