/*
 * Runs the wishlist thunks against a real store, with only the API mocked, and checks what each
 * outcome leaves in the `wishlist` slice. The cases are an accepted change, a refused one, and an
 * answer that comes after the signed-in member has changed. Fake timers stand in for the wait
 * until a notice is cleared.
 */
import { wishlistApi } from "@/api/wishlistApi";
import { signedInMember } from "@/services/account/signedInMember";
import { createAppStore } from "@/store";
import { selectWishlist } from "@/store/slices/wishlist";
import { addToWishlist, getWishlist, removeFromWishlist } from "./wishlist";

// Jest lifts this call above the imports, so the thunks get the mocked functions too.
jest.mock("@/api/wishlistApi", () => ({
  wishlistApi: { getWishlist: jest.fn(), addWishlistItem: jest.fn(), deleteWishlistItem: jest.fn() },
}));
const api = jest.mocked(wishlistApi);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a change stores the server's list and shows a notice for three seconds", async () => {
  const { dispatch, getState } = createAppStore();
  const update = () => selectWishlist(getState()).wishlistUpdateSuccess;
  api.addWishlistItem.mockResolvedValue([1, 7]);
  api.deleteWishlistItem.mockResolvedValue([]);

  await dispatch(addToWishlist(7));
  expect(selectWishlist(getState()).wishlistItems).toEqual([1, 7]);
  expect(update()).toEqual({ type: "add", id: 7 });
  jest.advanceTimersByTime(3000);
  expect(update()).toBeNull();

  await dispatch(removeFromWishlist(7));
  expect(selectWishlist(getState()).wishlistItems).toEqual([]);
  expect(update()).toEqual({ type: "delete", id: 7 });
  jest.advanceTimersByTime(3000);
  await dispatch(removeFromWishlist(7, "tbr"));
  // Three times the usual wait: a removal from "tbr" starts no timer, so its notice must still be
  // there.
  jest.advanceTimersByTime(9000);
  expect(update()).toEqual({ type: "ratedDelete", id: 7 });
});

test("a failed change leaves the list", async () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { dispatch, getState } = createAppStore();
  api.addWishlistItem.mockRejectedValue(new Error("Down."));
  await dispatch(addToWishlist(7));
  expect(selectWishlist(getState())).toMatchObject({
    wishlistItems: [],
    wishlistUpdateSuccess: null,
    wishlistUpdateError: { type: "add", id: 7 },
  });
});

test.each([
  ["list", () => getWishlist(), api.getWishlist],
  ["addition", () => addToWishlist(7), api.addWishlistItem],
  ["removal", () => removeFromWishlist(7), api.deleteWishlistItem],
])("a %s that is answered after another member signed in changes nothing", async (_what, ask, endpoint) => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  const { dispatch, getState } = createAppStore();
  const before = selectWishlist(getState());
  // The first pass of the loop gets a list and the second an error, so both branches of the thunk
  // are tried.
  endpoint.mockResolvedValueOnce([1, 7]).mockRejectedValueOnce(new Error("Down."));
  for (const _answer of ["accepted", "refused"]) {
    signedInMember.change(1);
    const asked = dispatch(ask());
    // The thunk has run up to its first `await`, so its mark belongs to member 1 when member 2
    // signs in.
    signedInMember.change(2);
    await asked;
  }
  // `toBe` compares identity: even an equal copy of the slice would mean that something was
  // stored.
  expect(selectWishlist(getState())).toBe(before);
});
