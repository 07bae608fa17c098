/*
 * Checks when the menu opens and when the stored API host takes effect, with `fetch` replaced by a
 * mock. Each test sets `settings.developmentHostsUrl` before it draws, because the provider reads
 * it when it mounts.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";
import { globalApiHost, setGlobalApiHost } from "@/api/apiHost";
import { DebugMenuProvider, useDebugMenu } from "@/providers/DebugMenuProvider";
import { storage } from "@/services/storage";
import { settings } from "@/settings";

const request = jest.fn();
const hosts = ["http://one.test/"];
const startHost = globalApiHost;

const Menu = () => {
  const { showDebugMenu, runningCores, toggleDebugMenu } = useDebugMenu();
  return <Text onPress={toggleDebugMenu}>{showDebugMenu ? runningCores[0] : "no menu"}</Text>;
};
const draw = () =>
  render(
    <DebugMenuProvider>
      <Menu />
    </DebugMenuProvider>,
  );

beforeEach(async () => {
  // The host is a module variable that the second test changes, so it is put back before each
  // test.
  setGlobalApiHost(startHost);
  await storage.putStorageObj({ key: "apiHost", value: "http://stored.test/" });
  request.mockReset().mockImplementation(async (url: string) => ({
    status: 200,
    // Status 200 with an empty object is enough for the stored host to be accepted.
    json: async () => (url === settings.developmentHostsUrl ? hosts : {}),
  }));
  global.fetch = request;
});

test("a build without a development network neither asks nor applies the stored host", async () => {
  settings.developmentHostsUrl = "";
  draw();
  fireEvent.press(screen.getByText("no menu"));
  // Lets pending promises settle, so that a late request or menu would be noticed.
  await act(async () => {});
  expect(screen.getByText("no menu")).toBeTruthy();
  expect(request).not.toHaveBeenCalled();
  expect(globalApiHost).toBe(startHost);
});

test("the stored host applies once it answers, and the menu opens once the development network has answered", async () => {
  settings.developmentHostsUrl = "http://hosts.test/";
  draw();
  await waitFor(() => expect(globalApiHost).toBe("http://stored.test/"));
  fireEvent.press(screen.getByText("no menu"));
  expect(await screen.findByText("http://one.test/")).toBeTruthy();
  // No request may carry cookies, neither the one for the list nor the one to the host.
  for (const [, init] of request.mock.calls) expect(init).toEqual({ credentials: "omit" });
});
