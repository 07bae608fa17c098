import { cardButtons } from "./cardButtons";

const standing = (name: string, isIntroOfferQualified: boolean) => ({
  isLitMagCCFail: name === "CC Fail",
  isLitMagMember: name === "Member",
  isLitMagNonMember: name === "NonMember",
  isIntroOfferQualified,
});

test.each([
  ["CC Fail", false, true, "renew", "page"],
  ["CC Fail", true, false, "renew", "page"],
  ["Member", true, false, "off", "add"],
  ["Member", false, false, "off", "page"],
  ["NonMember", true, false, "page", "add"],
  ["NonMember", true, true, "off", "off"],
  ["NonMember", false, false, "add", "page"],
  ["NonMember", false, true, "off", "page"],
  ["none", true, true, "off", "add"],
  ["none", false, false, "add", "page"],
])("%s, qualified %p, in the box %p: %s and %s", (name, isQualified, isInBox, first, second) => {
  const { primary, secondary } = cardButtons(standing(name, isQualified), isInBox);
  const shown = ({ press, isDisabled }: typeof primary) => (isDisabled ? "off" : press);
  expect([shown(primary), shown(secondary)]).toEqual([first, second]);
});
