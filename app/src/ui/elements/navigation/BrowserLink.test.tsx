/*
 * Presses a rendered link once with a web address and once with an app address, and checks which
 * effects follow and in what order.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import { BrowserLink } from "./BrowserLink";

/**
 * All the mocks write to this one array, so a single assertion covers order as well as content.
 */
const calls: unknown[] = [];
jest.mock("@/services/account/memberWebsite", () => ({
  useBrowserLink: () => (path: string) => calls.push(path),
}));

test.each([
  ["https://www.readvane.example/faq", ["https://www.readvane.example/faq"]],
  ["darire://home", []],
])("a press logs the bare event, then opens %s only if it is a web page", (path, opened) => {
  // Emptied in place, because the mocks keep pushing to this same array.
  calls.length = 0;
  jest.mocked(logEvent).mockImplementation(async (...event) => void calls.push(event));
  render(
    <BrowserLink
      path={path}
      logClickData={{ eventName: "faq", data: { from: "footer" } }}
      beforeNavigation={() => calls.push("before")}
    >
      Questions
    </BrowserLink>,
  );
  fireEvent.press(screen.getByRole("link", { name: "Questions" }));
  expect(calls).toEqual([["faq"], "before", ...opened]);
});
