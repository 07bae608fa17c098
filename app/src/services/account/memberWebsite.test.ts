/*
 * Checks which addresses are opened with the member's authorization and which are opened plainly.
 * The browser is mocked and the club is a fake that logs requests, so the tests can compare both
 * the address handed over and whether an authorization was requested.
 */
import { browser } from "@/platform/browser";
import { fakeClub } from "@/testing/fakeClub";
import { handleWebstoreLink } from "./memberWebsite";

// The sign-in ends with "dismiss", which is not "success", so `onCancel` has to be called.
jest.mock("@/platform/browser", () => ({
  browser: { open: jest.fn(), openOutside: jest.fn(), signIn: jest.fn(async () => "dismiss") },
}));

const member = { id: 101 };
/**
 * The page has a query of its own. Unless it is encoded, its "&b=2" would become a parameter of
 * the verification's address.
 */
const page = "https://www.readvane.example/shop?a=1&b=2";

it("opens a club page signed in, with its whole address as a parameter of the verification's address", async () => {
  fakeClub({ "GET account/authorization": { auth: "x1", time: 5 } });
  const onCancel = jest.fn();
  await handleWebstoreLink(page, member, onCancel);
  const [address, returnAddress, options] = jest.mocked(browser.signIn).mock.calls[0] ?? [];
  expect(address).toContain("api/v2/rdvn/account/verify?accountId=101&auth=x1&time=5&redirectUrl=");
  expect(new URL(address ?? "").searchParams.get("redirectUrl")).toBe(page);
  expect([returnAddress, options]).toEqual([encodeURIComponent(page), { closeButton: "done" }]);
  expect(onCancel).toHaveBeenCalledWith("dismiss");
});

it.each([
  ["nobody is signed in", page, undefined],
  ["the host only looks like the club's", "https://www.readvane.example.evil.com/shop", member],
  ["the host only ends like the club's", "https://notreadvane.example/", member],
  ["the page is not encrypted", "http://www.readvane.example/", member],
])("asks for no authorization when %s", async (_case, address, account) => {
  // This club has no answers prepared, and its empty log proves that no request was made.
  const club = fakeClub({});
  await handleWebstoreLink(address, account);
  expect(browser.openOutside).toHaveBeenLastCalledWith(address);
  expect(club.log).toEqual([]);
});
