/*
 * Checks the wording and the target of each notice through a table of policies and dates. Patterns
 * cover just the part of the text that varies, such as the date or its absence.
 */
import type { Policy } from "@/types";
import { membershipStatus } from "./membershipStatus";

test.each<[string, Partial<Policy>, string | null, RegExp | undefined, string | undefined]>([
  [
    "a lapsed member",
    { subType: "Rejoin C" },
    "2024-03-05T00:00:00.000Z",
    /canceled on March 05, 2024\. Pick/,
    "rejoin",
  ],
  [
    "a former gift member without a date",
    { type: "Rejoin", subType: "Gift" },
    null,
    /canceled\. Pick/,
    "rejoin",
  ],
  ["a paused member", { subType: "Pause" }, null, /resume on June 01, 2024\.$/, "rejoin"],
  ["a failed card", { subType: "CC Fail" }, null, /update your card/, "ccFailRejoin"],
  // 2024 has a 29th of February.
  [
    "the grace period",
    { subType: "Grace Period" },
    "2024-01-01T00:00:00.000Z",
    /expire on March 01, 2024\./,
    "rejoin",
  ],
  ["a grace period without a date", { subType: "Grace Period" }, null, undefined, undefined],
  ["good standing", { subType: "Credit" }, "2024-01-01T00:00:00.000Z", undefined, undefined],
])("%s", (_, policy, effectiveDate, dek, leadsTo) => {
  // The case's policy is spread over type "Member", so only cases that need another type name it.
  // From January 1 to March 1, 2024 there are 31 + 29 = 60 days.
  const status = membershipStatus({
    id: 1,
    policy: { type: "Member", ...policy },
    effectiveDate,
    renewalDate: "2024-06-01T00:00:00.000Z",
  });
  // Cases without a notice skip the text; the undefined target proves the result.
  if (dek) expect(status?.dek).toMatch(dek);
  expect(status?.leadsTo).toBe(leadsTo);
});
