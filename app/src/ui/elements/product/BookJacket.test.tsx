/*
 * Checks which cover file the jacket asks for, given the covers, the member's country and the
 * visitor's region, and what is drawn when no cover fits. `draw` renders the jacket inside both
 * contexts and returns the image's path, which the table compares with a file name.
 */
import { render, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { RegionContext } from "@/providers/RegionProvider";
import { settings } from "@/settings";
import { BookJacket } from "./BookJacket";

/**
 * The country in the file name and the one in the attribute are set separately, so they can
 * differ.
 */
const cover = (img: string, country: string, isInStock = true) => ({
  img,
  isInStock,
  attributes: { country: { value: country } },
});
/**
 * The second cover is named for the US but belongs to CA and is out of stock. The rows still
 * expect `Glass_CA_1`, so neither its name nor its stock rules it out.
 */
const both = [cover("Salt_US_1", "US"), cover("Glass_US_1", "CA", false)];

/**
 * Leaving out `accountCountry` renders without an account, as for a visitor.
 */
const draw = (props: ComponentProps<typeof BookJacket>, accountCountry?: string, regionCountry = "US") => {
  const account = accountCountry === undefined ? undefined : { countryCode: accountCountry };
  const region = {
    canadaMode: regionCountry === "CA",
    countryHeader: regionCountry,
    regionCountryCode: regionCountry,
  };
  render(
    <AccountContext.Provider value={{ account } as AccountContextValue}>
      <RegionContext.Provider value={region}>
        <BookJacket {...props} />
      </RegionContext.Provider>
    </AccountContext.Provider>,
  );
  // Takes the first `uri` in the rendered tree. Without an image the empty array leaves `address`
  // undefined, which the row for GB expects.
  const [, address] = /"uri":"([^"]*)"/.exec(JSON.stringify(screen.toJSON())) ?? [];
  return address?.replace(settings.staticAssetHost, "");
};

// After the props come the account's country, the region's country and the expected file.
test.each<[string, ComponentProps<typeof BookJacket>, string | undefined, string, string | undefined]>([
  ["the only candidate wins over `img`", { img: "x", imgs: [both[0]!] }, "CA", "US", "Salt_CA_1.jpg"],
  ["a member's country picks the candidate", { imgs: both }, "CA", "US", "Glass_CA_1.jpg"],
  ["a visitor's device does", { imgs: both }, undefined, "CA", "Glass_CA_1.jpg"],
  ["a member from the US stays with the US cover", { img: "Salt_US_1" }, "US", "CA", "Salt_US_1.jpg"],
  ["without a country the region decides", { img: "Salt_US_1" }, "", "CA", "Salt_CA_1.jpg"],
  ["an upsell", { img: "Salt", isUpsell: true, fileType: "png" }, "US", "US", "Vert_Salt.png"],
  ["no candidate for the country", { imgs: both }, "GB", "US", undefined],
])("the cover of %s", (_case, props, account, region, file) => {
  expect(draw(props, account, region)).toBe(file && `covers/list/${file}`);
});

// Neither cover is for GB, so the jacket stays and carries the flag. With an empty list and no
// `img` there is nothing to flag, and the tree is null.
test("a jacket without a cover for the country is sold out, one without any cover is not drawn", () => {
  draw({ imgs: both, flagOutOfStock: true }, "GB");
  expect(screen.getByText("SOLD OUT")).toBeOnTheScreen();
  draw({ imgs: [] });
  expect(screen.toJSON()).toBeNull();
});
