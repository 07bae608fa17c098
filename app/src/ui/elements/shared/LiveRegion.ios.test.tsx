/*
 * Checks on iOS that a live region passes its words to VoiceOver through announcements, which are
 * replaced by a recording stub.
 */
import { render } from "@testing-library/react-native";
import { AccessibilityInfo, Text } from "react-native";
import { Error as FormError } from "@/ui/elements/form/Error";
import { LiveRegion } from "./LiveRegion";

const said = jest.spyOn(AccessibilityInfo, "announceForAccessibilityWithOptions").mockReturnValue(undefined);
const words = () => said.mock.calls.map(([text]) => text);

test("VoiceOver hears each new text of a region once", () => {
  const region = (count: number) => (
    <LiveRegion>
      {count > 0 && (
        <Text>
          {count} votes, <Text>yours too</Text>
        </Text>
      )}
    </LiveRegion>
  );
  const { rerender } = render(region(0));
  // The second 1 leaves the words unchanged, so the effect doesn't run again. The first render,
  // with a count of 0, had no words to announce.
  for (const count of [1, 1, 2]) rerender(region(count));
  expect(words()).toEqual(["1 votes, yours too", "2 votes, yours too"]);
});

test("VoiceOver hears why a form was refused", () => {
  render(<FormError>The card was declined.</FormError>);
  expect(words()).toEqual(["The card was declined."]);
});
