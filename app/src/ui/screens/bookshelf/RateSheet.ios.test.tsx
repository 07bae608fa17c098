/*
 * Checks what an interruption by the phone does to an open rating sheet, with and without unsaved
 * text. Opener hands the provider's context to the test, which opens the sheet through it and
 * reads the step back.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import {
  ReadingChallenge2024Provider,
  useReadingChallenge2024,
} from "@/providers/ReadingChallenge2024Provider";
import { phone } from "@/testing/phoneAppState";
import { renderInApp } from "@/testing/renderInApp";
import { RateSteps2025 } from "@/ui/components/reading_challenge/rc2025/RateSteps2025";
import { RateSheet } from "./RateSheet";

let challenge: ReturnType<typeof useReadingChallenge2024>;
const Opener = () => {
  challenge = useReadingChallenge2024();
  return null;
};

test("a call closes the sheet, but for one with a review that isn't saved", () => {
  renderInApp(
    <ReadingChallenge2024Provider>
      <Opener />
      <RateSheet>
        <RateSteps2025 />
      </RateSheet>
    </ReadingChallenge2024Provider>,
    { account: { policy: { type: "Member" } } },
  );
  const call = () => {
    phone.cover();
    phone.comeBack();
  };
  // The sheet needs both the step and the book to be open.
  const open = () =>
    act(() => {
      challenge.setActiveBook({ pdpId: 7, pdpTitle: "Salt", bookType: "book" });
      challenge.setRateStep("rate");
    });
  open();
  call();
  // Nothing was typed, so the call may close the sheet.
  expect(challenge.rateStep).toBeUndefined();
  open();
  fireEvent.changeText(screen.getByLabelText("Text"), "Wet, but in a good way.");
  call();
  // The text survives only if the form stayed mounted through the call.
  expect(screen.getByLabelText("Text").props.value).toBe("Wet, but in a good way.");
});
