/*
 * Checks which merch flags are on for a variant and a state of the feature switch, before and
 * after the browse is filtered by audiobooks. The store and the sort filter are the app's own, and
 * only the experiments are stubbed. Reader copies the context's value out of the tree for the
 * tests to read.
 */
import { act, render, screen } from "@testing-library/react-native";
import { useContext } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { ExperimentsContext, type ExperimentsContextValue } from "@/providers/ExperimentsProvider";
import { MerchExp118Context, MerchExp118Provider } from "@/providers/MerchExp118Provider";
import { SortFilterProvider } from "@/providers/SortFilterProvider";
import { createAppStore } from "@/store";
import { setAppFeatures } from "@/store/actions";
import { switchedOn } from "@/testing/switchedOn";

/**
 * Each render of Reader replaces this object, so read it again after an update.
 */
let merch = {} as React.ContextType<typeof MerchExp118Context>;
const Reader = () => {
  merch = useContext(MerchExp118Context);
  return <Text>drawn</Text>;
};

const draw = (variant: number, status: string) => {
  const store = createAppStore();
  store.dispatch(setAppFeatures([switchedOn("Audio Books", { status, population: "US" })]));
  // Gives the same variant whichever experiment is asked for.
  const experiments = { getExperimentById: () => ({ variant }) } as unknown as ExperimentsContextValue;
  render(
    <Provider store={store}>
      <ExperimentsContext.Provider value={experiments}>
        <SortFilterProvider>
          <MerchExp118Provider>
            <Reader />
          </MerchExp118Provider>
        </SortFilterProvider>
      </ExperimentsContext.Provider>
    </Provider>,
  );
  expect(screen.getByText("drawn")).toBeTruthy();
};
/**
 * In the order of the arrays in the table below.
 */
const flags = () => [
  merch.showExp118,
  merch.showAudioMerch,
  merch.showHardcoverMerch,
  merch.showAudiobooksOnlyTray,
];

// Variant 2 adds the audiobooks-only tray to what variant 1 shows. The hardcover flag is false in
// each row because the filter is on audiobooks by then.
test.each([
  [2, "Active", [true, true, false, true]],
  [1, "Active", [true, true, false, false]],
  [3, "Active", [false, false, false, false]],
  [2, "Off", [false, false, false, false]],
])("variant %d with the switch %s, once the browse shows audiobooks", (variant, status, expected) => {
  draw(variant, status);
  // With no filter chosen the browse counts as hardcovers, so the audio merch stays hidden even in
  // variants 1 and 2.
  expect(merch).toMatchObject({
    merchType: "hardcovers",
    categoryFilter: "hardcovers",
    showAudioMerch: false,
  });
  act(() => merch.updateFilteredBy(new Set(["Audiobooks"])));
  expect(flags()).toEqual(expected);
  expect(merch).toMatchObject({ merchType: "audiobooks", exp118Category: "all-audiobooks" });
});
