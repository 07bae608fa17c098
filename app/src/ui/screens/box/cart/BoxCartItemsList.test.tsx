/*
 * Renders the list for one situation at a time and compares all the text on the screen, in order,
 * with the expected lines. The rows and the fine print are replaced by one short text each, so
 * what is tested is which part a line lands in, the headings and the notices.
 */
import { screen } from "@testing-library/react-native";
import { createElement } from "react";
import { Text } from "react-native";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, BoxItem, BoxRecord } from "@/types";
import { BoxCartItemsList } from "./BoxCartItemsList";

/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outer variables only if
 * their names begin with `mock`.
 */
const mockLine = (text: string) => createElement(Text, null, text);
jest.mock("@/platform/remoteSvg", () => ({ RemoteSvg: () => null }));
jest.mock("./LitMagSubFinePrint", () => ({ LitMagSubFinePrint: () => mockLine("terms") }));
jest.mock("@/ui/components/box/BoxCartItem", () => ({
  BoxCartItem: ({ item }: { item?: BoxItem }) => mockLine(item?.product.title ?? "empty"),
}));

/**
 * The id is the title's length, so titles must differ in length. "tote bag!!" has 10 characters;
 * without the marks it would have 8, like "magazine".
 */
const line = (title: string, kind: Partial<BoxItem>): BoxItem => ({
  product: { id: title.length, title },
  ...kind,
});
/**
 * Deliberately not in display order. The mug is both swag and a reward and is expected under
 * "Prizes" only, so "The Goods" counts 2. One case takes the finalist by its position, so new
 * lines belong after it.
 */
const everything = [
  line("magazine", { isEnrollmentLitMag: true }),
  line("mug", { isSwag: true, rcReward: {} }),
  line("tote bag!!", { isSwag: true }),
  line("bookmark set", { isUpsell: true }),
  line("finalist book", { isFreeYrvn: true }),
  line("pick", { isSelection: true }),
  line("extra", { isAddon: true }),
];

const june = { id: 120, label: "June", startDate: "2025-06-01" };
/**
 * Passed as the next cycle in all cases. A case that also displays it gets the notice about the
 * next box.
 */
const july = { id: 121, label: "July", startDate: "2025-07-01" };

type Situation = {
  account?: Partial<Account>;
  box?: BoxRecord;
  cycle?: typeof june;
  isFutureCart?: boolean;
  params?: Record<string, unknown>;
};

const shown = ({ account, box = {}, cycle = june, isFutureCart = false, params }: Situation) => {
  renderInApp(
    <BoxCartItemsList
      box={box}
      displayedCycle={cycle}
      nextCycle={july}
      isPendingShip={false}
      isPickingPeriodOpen
      isFutureCart={isFutureCart}
      isExp159={false}
    />,
    {
      account,
      params,
      state: {
        ui: {
          appFeatures: [
            { feature: "YRVN 2023", status: "Phase3" },
            { feature: "BFF Ship YRVN", status: "Active" },
          ],
        },
      } as never,
    },
  );
  // A text with inserted values has an array of children, so they are flattened and joined:
  // "Add-ons (", 1, "/", 2, ")" becomes "Add-ons (1/2)".
  return screen.getAllByText(/./).map((text) => [text.props.children].flat(9).join(""));
};

const preorder = { parsedHardcoverPreorderMessage: "Ships in August." };
/**
 * Reaches the list through the route's params and not through a prop.
 */
const refusal = { modalType: "error", modalMessage: "Your box is full." };

test.each<[string, Situation, string[]]>([
  [
    "every kind of line in its own part, each once",
    { box: { items: everything }, account: { loyaltyTier: "New Member" } },
    [
      ...["YOUR RDVN", "pick", "Add-ons (1/2)", "extra"],
      ...["The Goods (2/3)", "bookmark set", "tote bag!!", "Prizes", "mug"],
      ...["QUILLET subscription", "magazine", "terms"],
    ],
  ],
  [
    "the loyal members' free finalist",
    {
      box: { items: everything.slice(4, 5) },
      account: { cycleActions: { bffMemberNoCycleResponse: true } },
    },
    ["YOUR RDVN", "empty", "Free Yrvn", "finalist book"],
  ],
  ["a pre-order's message", { box: preorder }, ["Ships in August.", "YOUR RDVN", "empty"]],
  [
    "no pre-order's message once the month is answered",
    { box: preorder, account: { cycleActions: { hasCycleResponse: true } } },
    ["YOUR RDVN", "empty"],
  ],
  [
    "when the next box can ship",
    { cycle: july },
    [
      "You’ll be able to ship your July box once you’ve picked a RDVN on the first.",
      ...["YOUR RDVN", "empty"],
    ],
  ],
  [
    "the next month's page with a refused add",
    { cycle: july, isFutureCart: true, params: refusal },
    [
      "Stay tuned.",
      "Your July box can ship as soon as you've picked a RDVN on the first.",
      ...["Your box is full.", "YOUR RDVN", "empty"],
    ],
  ],
])("shows %s", (_name, situation, texts) => {
  // Compares the whole array, so an extra, missing or misplaced line fails too.
  expect(shown(situation)).toEqual(texts);
});
