/*
 * Exercises the wrapper around a late-loaded screen on a faked clock: blank at first, then a
 * spinner, then the screen, with a retry after a failed load and a page reload after a second one.
 * Each `wait` moves the clock by hand and lets pending promises settle. The last test renders
 * nothing; it reads the source tree to keep static imports away from the areas.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { Text } from "react-native";
import { ownFile } from "@/navigation/ownFile";
import { reloadPage } from "@/platform/restart";

jest.mock("@/platform/restart", () => ({ reloadPage: jest.fn() }));
jest.mock("@/services/logger", () => ({ logger: { warn: jest.fn() } }));

const Page = () => <Text>the page</Text>;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test("a screen whose file has loaded is shown at once, a slow one has a spinner", async () => {
  // The load takes 500 ms against a quiet time of 300: at 290 nothing shows, at 310 the spinner,
  // at 510 the page.
  const Own = ownFile(() => new Promise<ComponentType>((resolve) => setTimeout(() => resolve(Page), 500)));
  const { unmount } = render(<Own />);
  await wait(290);
  expect(screen.toJSON()).toBeNull();
  await wait(20);
  screen.getByLabelText("Loading");
  await wait(200);
  screen.getByText("the page");
  unmount();
  // The second mount finds the content already kept in the file, so it starts as "here" and needs
  // no wait.
  render(<Own />);
  screen.getByText("the page");
});

test("a failed fetch of a screen's file can be retried; after the second failure the page reloads", async () => {
  let failures = 1;
  const Own = ownFile(async () => {
    // The first call sees 1 and throws, the second sees 0 and yields the page.
    if (failures-- > 0) throw new Error("gone");
    return Page;
  });
  const { unmount } = render(<Own />);
  await wait(0);
  fireEvent.press(screen.getByText("Try again"));
  await wait(0);
  screen.getByText("the page");
  expect(reloadPage).not.toHaveBeenCalled();
  unmount();

  const Gone = ownFile(() => Promise.reject(new Error("gone")));
  render(<Gone />);
  await wait(0);
  fireEvent.press(screen.getByText("Try again"));
  await wait(0);
  expect(reloadPage).toHaveBeenCalledTimes(1);
  // `reloadPage` is a mock, so the component lives on after the second failure and must still
  // offer the retry.
  screen.getByText("Try again");
});

test("nothing outside an area imports its folder, which would put the area into the first bundle", () => {
  const root = join(__dirname, "..");
  const files = readdirSync(root, { recursive: true, encoding: "utf8" }).filter((file) =>
    /\.tsx?$/.test(file),
  );
  const areas = files
    .filter((file) => file.endsWith("/area.ts"))
    .map((file) => file.slice(0, -"area.ts".length));
  // With an empty list of areas the check below would pass without testing anything.
  expect(areas).toContain("ui/screens/box/");
  const offenders = files.flatMap((file) => {
    // `[^;]*?` also spans imports over several lines. A dynamic `import(` has no space after the
    // word and so doesn't match, nor does `import type`.
    const imports =
      readFileSync(join(root, file), "utf8").match(/^(import|export) (?!type\b)[^;]*? from "[^"]+"/gm) ?? [];
    return areas
      .filter((area) => !file.startsWith(area) && !file.includes(".test."))
      .filter((area) => imports.some((line) => line.includes(`"@/${area}`)))
      .map((area) => `${file} imports from ${area}`);
  });
  expect(offenders).toEqual([]);
});
