/*
 * Checks with a failing and then a working request that `useArtwork` loads a family once for all
 * its badges.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useArtwork } from "./useArtwork";

jest.unmock("./useArtwork");
jest.mock("@/services/logger", () => ({ logger: { warn: jest.fn() } }));

const mockLoad = jest.fn();
// Jest lifts this call above the constant, so the arrow function reads `mockLoad` only when the
// artwork is requested.
jest.mock("./artworkFiles", () => ({ artworkFiles: { rc2025: () => mockLoad() } }));

const Badge = () => <Text>{useArtwork("rc2025") ? "drawn" : "empty"}</Text>;
const badges = (count: number) => (
  <>
    {Array.from({ length: count }, (_, place) => (
      <Badge key={place} />
    ))}
  </>
);
/**
 * Lets pending promises and the renders they cause finish.
 */
const settle = () => act(async () => {});

test("all badges of a family share one request, and after a failure the next badge retries", async () => {
  mockLoad.mockRejectedValueOnce(new Error("offline"));
  const { rerender } = render(badges(2));
  await settle();
  expect(screen.getAllByText("empty")).toHaveLength(2);
  expect(mockLoad).toHaveBeenCalledTimes(1);

  mockLoad.mockResolvedValueOnce(new Map());
  // Only the third badge is newly mounted, so its effect alone makes the second request. The
  // result reaches all three through the shared store.
  rerender(badges(3));
  await settle();
  expect(screen.getAllByText("drawn")).toHaveLength(3);
  expect(mockLoad).toHaveBeenCalledTimes(2);
});
