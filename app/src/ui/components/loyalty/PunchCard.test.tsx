/*
 * Checks that the punch card's marks and its status line agree with the member's policy and box
 * count.
 */
import { screen } from "@testing-library/react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { PolicyType } from "@/types";
import { PunchCard } from "./PunchCard";

// Eleven boxes test the singular, fifteen test the cap at 12 marks, and the Rejoin row shows that
// boxes can be marked while the text still ignores them.
test.each<[PolicyType, number | undefined, number, string]>([
  ["Lead", undefined, 12, "SHIP 12 BOXES TO REACH BFF STATUS"],
  ["Member", undefined, 0, "12 BOXES TO GO UNTIL YOU’RE A BFF"],
  ["Member", 10, 10, "2 BOXES TO GO UNTIL YOU’RE A BFF"],
  ["Member", 11, 11, "1 BOX TO GO UNTIL YOU’RE A BFF"],
  ["Member", 12, 12, "YOU’RE AN OFFICIAL BFF!"],
  ["Courtesy", 15, 12, "YOU’RE AN OFFICIAL BFF!"],
  ["Rejoin", 4, 4, "SHIP 12 BOXES TO REACH BFF STATUS"],
])("%s with %s boxes has %i marks and reads %s", (type, boxes, filled, status) => {
  renderInApp(<PunchCard />, { account: { policy: { type }, loyaltyStats: boxes ? { boxes } : undefined } });
  expect(screen.getByLabelText(`${filled} of 12 boxes`)).toBeTruthy();
  expect(screen.getByText(status)).toBeTruthy();
});
