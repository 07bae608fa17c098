/*
 * Follows one modal through a failed request, a successful one, closing and reopening, and a
 * change of title. The API is mocked, so the calls it receives can be counted.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { productApi } from "@/api/productApi";
import { CaRestrictedRequestModal } from "./CaRestrictedRequestModal";

jest.mock("@/api/productApi");
jest.mock("@/services/logger");
// The button is loading during a request, and the spinner is replaced by nothing for that time.
jest.mock("@/ui/elements/shared/Spinner", () => ({ Spinner: () => null }));
const request = jest.mocked(productApi.requestCaRestictedPdp);

const sheet = (pdpId: number, visible = true) => (
  <CaRestrictedRequestModal pdpId={pdpId} visible={visible} closeAction={() => {}} />
);
/**
 * The async `act` lets the request settle and its state updates run before the next check. The
 * pattern matches "Request this title" as well as "Requested", so the helper also presses the
 * disabled button.
 */
const press = () => act(async () => void fireEvent.press(screen.getByRole("button", { name: /Request/ })));

test("a title is asked for once, a failed request may be repeated, another title starts anew", async () => {
  // The first call fails and later ones succeed.
  request.mockRejectedValueOnce(new Error("500")).mockResolvedValue(undefined);
  const { rerender } = render(sheet(1402));
  await press();
  expect(screen.getByText("We don’t have this yet.")).toBeOnTheScreen();
  await press();
  expect(screen.getByText("It’s on our list.")).toBeOnTheScreen();

  // After closing and reopening, the third press must send nothing, so the list still holds two
  // calls.
  rerender(sheet(1402, false));
  rerender(sheet(1402));
  await press();
  expect(request.mock.calls).toEqual([[1402], [1402]]);

  rerender(sheet(1403));
  expect(screen.getByText("Request this title")).toBeOnTheScreen();
});
