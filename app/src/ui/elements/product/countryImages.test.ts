/*
 * Pins down how covers and products are chosen by country: the renaming of pictures, the exact
 * match of a cover, and the refusal to pick a product when there are several.
 */
import { getCanadianImg, getImageByCountryAttribute, getProductByCountryAttribute } from "./countryImages";

// Only the first "_US_" changes, and it needs both underscores, so "SaltUS" stays as it is.
test.each([
  ["Salt_US_1", true, "Salt_CA_1"],
  ["Salt_US_1_US_2", true, "Salt_CA_1_US_2"],
  ["Salt_US_1", false, "Salt_US_1"],
  ["SaltUS", true, "SaltUS"],
])("the cover %s in Canada mode %s is %s", (img, canadaMode, expected) => {
  expect(getCanadianImg(img, canadaMode)).toBe(expected);
});

test("a cover is chosen by exact country, and one without a country never matches", () => {
  const us = { img: "us", isInStock: true, attributes: { country: { value: "US" } } };
  const none = { img: "none", isInStock: true, attributes: {} };
  expect(getImageByCountryAttribute([none, us], "US")).toBe(us);
  expect(getImageByCountryAttribute([none, us], "CA")).toBeNull();
  // An unknown country must not equal a missing one; a bare comparison of the two values would
  // return `none` here.
  expect(getImageByCountryAttribute([none, us], undefined)).toBeNull();
});

test("a product is picked only when it is alone and may be sold in the country", () => {
  const plain = { hasCaLicense: false };
  const licensed = { hasCaLicense: true };
  expect(getProductByCountryAttribute([plain], "US")).toBe(plain);
  expect(getProductByCountryAttribute([plain], "CA")).toBeNull();
  expect(getProductByCountryAttribute([licensed], "CA")).toBe(licensed);
  // Either product could be sold in the US alone, so the null comes from their number.
  expect(getProductByCountryAttribute([licensed, plain], "US")).toBeNull();
  expect(getProductByCountryAttribute(undefined, "US")).toBeNull();
});
