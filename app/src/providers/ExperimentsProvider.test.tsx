/*
 * Follows one experiment's variant number to the drawn text while the list of experiments fails,
 * arrives and is overridden. The list and the forced variant live in a store outside React, which
 * an unmount doesn't reset. The steps of the first test therefore build on each other and must
 * keep their order.
 */
import { act, render, screen } from "@testing-library/react-native";
import { useContext } from "react";
import { Text } from "react-native";
import { experimentApi } from "@/api/experimentApi";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { ExperimentsContext, ExperimentsProvider } from "@/providers/ExperimentsProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";

jest.mock("@/api/experimentApi", () => ({ experimentApi: { getExperiments: jest.fn() } }));
jest.mock("@/services/logger", () => ({ logger: { warn: jest.fn() } }));

const getExperiments = jest.mocked(experimentApi.getExperiments);
const experiment = {
  id: 181,
  type: "loggedin",
  expKey: 3,
  buckets: [
    { low: 0, high: 243, variant: 1 },
    { low: 242, high: 1000, variant: 2 },
  ],
};

/**
 * Menu hands the context's setter out of the tree, so that the test can force a variant from
 * outside a component.
 */
let force: (experimentId: number, variant: number) => void;
const Menu = () => {
  force = useContext(ExperimentsContext)!.setVariant;
  return null;
};
const App = ({ accountId }: { accountId: number }) => (
  <AccountContext.Provider value={{ account: { id: accountId } } as AccountContextValue}>
    <ExperimentsProvider>
      <Menu />
      <VariantLoader experimentId={181}>
        <Variant>{({ variant }) => <Text>{`variant ${variant}`}</Text>}</Variant>
      </VariantLoader>
    </ExperimentsProvider>
  </AccountContext.Provider>
);

test("draws the control form until a list has come, then the member's variant, then a forced one", async () => {
  getExperiments.mockRejectedValueOnce(new Error("down"));
  const first = render(<App accountId={5} />);
  // Lets the rejected request and the updates after it finish before the text is read.
  await act(async () => {});
  expect(screen.getByText("variant 0")).toBeTruthy();
  first.unmount();

  getExperiments.mockResolvedValue([experiment]);
  const second = render(<App accountId={5} />);
  expect(await screen.findByText("variant 2")).toBeTruthy();
  // Only the account id changes. The variant comes from the list already in the store, so the new
  // text is there without a wait.
  second.rerender(<App accountId={2} />);
  expect(screen.getByText("variant 1")).toBeTruthy();
  act(() => force(181, 0));
  expect(screen.getByText("variant 0")).toBeTruthy();
  second.unmount();

  // After a remount, the experiments and the forced variant are still there.
  render(<App accountId={5} />);
  expect(screen.getByText("variant 0")).toBeTruthy();
  // One failed request and one successful: neither the change of account nor the last mount asks
  // again.
  expect(getExperiments).toHaveBeenCalledTimes(2);
});

test("a Variant outside a VariantLoader throws", () => {
  // React reports an error thrown while rendering to the console too, which would clutter the
  // test's output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  expect(() => render(<Variant>{() => null}</Variant>)).toThrow(
    "Variant must be nested below a VariantLoader",
  );
});
