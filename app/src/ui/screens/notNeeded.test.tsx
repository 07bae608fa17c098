/*
 * Renders three pages as if each were opened directly, once with an account that the page is meant
 * for and once with a running membership. The first must stay where it is; the second must be sent
 * home, which shows in the navigation calls that `went` returns.
 */
import { act } from "@testing-library/react-native";
import { fakeClub } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account } from "@/types";
import { GiftConvert } from "@/ui/screens/account/gift/GiftConvert";
import { CCFailLitMagRenewal } from "@/ui/screens/rejoin/CCFailLitMagRenewal";
import { BFFRejoinShipping } from "@/ui/screens/tierRejoin/BFFRejoinShipping";

jest.mock("@/services/logger");

const pages = { BFFRejoinShipping, CCFailLitMagRenewal, GiftConvert };
/**
 * Also the base of the lit mag row, so that there only the lit mag policy has failed.
 */
const running: Partial<Account> = { policy: { type: "Member", subType: "Credit" } };

const operations = { refetchBox: async () => {}, getPaymentMethod: async () => {} } as never;

test.each<[keyof typeof pages, Partial<Account>]>([
  ["BFFRejoinShipping", { policy: { type: "Rejoin", subType: "Rejoin C" } }],
  ["CCFailLitMagRenewal", { ...running, litMagPolicy: { type: "CC Fail" } }],
  ["GiftConvert", { policy: { type: "Member", subType: "Gift" } }],
])("an old link to %s leads members home who don't need that page", async (name, needing) => {
  fakeClub({});
  const Page = pages[name];
  for (const [account, way] of [
    [needing, []],
    [running, [["darire"]]],
  ] as const) {
    const { went, unmount } = renderInApp(<Page />, { account, operations });
    // Lets effects and settled promises run first; a redirect made in an effect would otherwise be
    // missed.
    await act(async () => {});
    expect(went()).toEqual(way);
    unmount();
  }
});
