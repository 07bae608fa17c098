/*
 * Tests the settings screen inside its real settings provider: the download switches, the
 * feature's limit by country, and what a request for deletion opens for each kind of visitor.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { AppSettingsProvider } from "@/providers/AppSettingsProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { renderInApp } from "@/testing/renderInApp";
import { switchedOn } from "@/testing/switchedOn";
import type { Policy } from "@/types";
import { AppSettings } from "./AppSettings";

/**
 * App state with the audiobook feature switched on for one population.
 */
const audiobooks = (population: string) => ({
  ui: { appFeatures: [switchedOn("Audio Books", { population })] },
});

/**
 * Without a `type` there is no account at all, which makes the visitor signed out. With one, the
 * account is in the US.
 */
const open = (type?: Policy["type"], population = "All") =>
  renderInApp(
    <AppSettingsProvider>
      <AppSettings />
    </AppSettingsProvider>,
    { account: type && { countryCode: "US", policy: { type } }, state: audiobooks(population) },
  );

test("a switch changes its setting, and reports the new state", () => {
  open("Member");
  // The switch starts off, so one change must log "on" after "off" and bring up the caution about
  // lost connections.
  fireEvent(screen.getByLabelText("Download on Wi-Fi only"), "valueChange", true);
  expect(logEvent).toHaveBeenCalledWith("setting_download_on_wifi", {
    currentStatus: "on",
    previousStatus: "off",
  });
  expect(screen.getByText(/^If you lose connection/)).toBeTruthy();
});

test("downloads have no settings where there are no audiobooks", () => {
  // The feature is limited to "CA" while the account is in the US, so the whole section must be
  // missing.
  open("Member", "CA");
  expect(screen.queryByText("Audiobook download")).toBeNull();
});

// One row for each outcome: the cancellation modal, the deletion modal, and the log-in for a
// visitor without an account.
test.each([
  ["Member", "Cancellation required"],
  ["Courtesy", "One last thing..."],
  [undefined, "Hey, you."],
] as const)("whoever is %s and asks for deletion reads %j", (type, text) => {
  open(type);
  fireEvent.press(screen.getByText("Delete my personal information"));
  expect(screen.getByText(text)).toBeTruthy();
});
