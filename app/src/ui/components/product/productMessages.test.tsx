/*
 * Checks that a product's message is never shown for another product, whatever the order in which
 * the requests end. The test holds the promises open and settles them by hand.
 */
import { act, renderHook } from "@testing-library/react-native";
import { productApi } from "@/api/productApi";
import { useProductMessage } from "./productMessages";

jest.mock("@/api/productApi");
const getProductMessage = jest.mocked(productApi.getProductMessage);

test("a message disappears with its product, also if the request for the next one fails or an older one ends late", async () => {
  // One entry per request in the order of the calls, so `reads[3]` belongs to product 4.
  const reads: { resolve: (message: string) => void; reject: () => void }[] = [];
  getProductMessage.mockImplementation(
    () => new Promise((resolve, reject) => reads.push({ resolve, reject: () => reject(new Error("500")) })),
  );
  const { result, rerender } = renderHook(({ id }: { id?: number }) => useProductMessage(id, true), {
    initialProps: { id: 1 } as { id?: number },
  });
  await act(async () => reads[0]?.resolve("Ships in June"));
  expect(result.current).toBe("Ships in June");

  rerender({ id: 2 });
  expect(result.current).toBeUndefined();
  await act(async () => reads[1]?.reject());
  expect(result.current).toBeUndefined();

  rerender({ id: 3 });
  rerender({ id: 4 });
  // The newer request ends first; the late answer for product 3 must not replace "Fourth".
  await act(async () => reads[3]?.resolve("Fourth"));
  await act(async () => reads[2]?.resolve("Third"));
  expect(result.current).toBe("Fourth");

  rerender({ id: undefined });
  expect(result.current).toBeUndefined();
  // Four calls for five renders with different ids: without an id nothing is requested.
  expect(getProductMessage.mock.calls).toEqual([1, 2, 3, 4].map((id) => [id, true]));
});
