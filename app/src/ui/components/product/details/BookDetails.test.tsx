/*
 * Checks which notices a product shows for each kind of membership, and that the unskip link opens
 * its modal. Each row of the table sets up an account, a product and a faked message endpoint,
 * then lists the texts expected on screen. The component is rendered inside the app's providers,
 * so the real hooks and store selectors decide the outcome.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { UnskipContext } from "@/providers/UnskipProvider";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Pdp } from "@/types";
import { BookDetails } from "./BookDetails";

/**
 * The endpoint answers with a tree of nodes, not a plain string; this one should be read as "Ships
 * later."
 */
const note = [{ nodeType: "ROOT", children: [{ nodeType: "TEXT", text: "Ships later." }] }];
const skipped = { cycleActions: { hasCycleResponse: true, cycleResponseIsSkip: true } };
const joinMessage = "Only subscribers can purchase hardcovers.";
/**
 * "June" comes from the faked cycle and 7.99 from `magazine`, as the default account is in the US.
 */
const couponMessage = "Because you’ve read past issues, add the newest one to your June box for just $7.99.";
/**
 * This notice is drawn in three pieces, with the link's "unskip" in the middle, so it matches only
 * after the pieces are joined.
 */
const skipMessage = "You skipped this month. Add this book to your future box or unskip to ship a box now.";

interface Case {
  policy: Account["policy"];
  account?: Partial<Account>;
  pdp?: Partial<Pdp>;
  isOpen?: boolean;
  hasLitMagCoupon?: boolean;
  hasNote?: boolean;
  /**
   * The complete list in screen order; an empty array means that no notice may appear.
   */
  shown: string[];
}

/**
 * The two prices differ so that picking the wrong country's price would fail the test.
 */
const magazine: Partial<Pdp> = { productType: "litMag", couponPrice: 7.99, cadCouponPrice: 9.99 };

test.each<[string, Case]>([
  ["a member", { policy: { type: "Member" }, shown: ["Limited Edition", "Signed."] }],
  ["a gift member without a card", { policy: { type: "Member", subType: "Gift" }, shown: [] }],
  [
    "a paused member",
    { policy: { type: "Rejoin", subType: "Pause" }, shown: ["Limited Edition", "Signed."] },
  ],
  ["a lapsed member", { policy: { type: "Rejoin", subType: "Rejoin A" }, shown: [] }],
  [
    "somebody who may join",
    { policy: { type: "User" }, hasNote: true, shown: [joinMessage, "Ships later."] },
  ],
  [
    "a member who skipped",
    {
      policy: { type: "Member" },
      account: skipped,
      isOpen: true,
      hasNote: true,
      shown: ["Limited Edition", "Signed.", skipMessage, "Ships later."],
    },
  ],
  ["a month that is over", { policy: { type: "Rejoin" }, account: skipped, shown: [] }],
  ["a coupon", { policy: { type: "Rejoin" }, pdp: magazine, hasLitMagCoupon: true, shown: [couponMessage] }],
  [
    "a coupon, with a note on the issue",
    {
      policy: { type: "Rejoin" },
      pdp: magazine,
      hasLitMagCoupon: true,
      hasNote: true,
      shown: ["Ships later."],
    },
  ],
])(
  "what %s is told",
  async (_, { policy, account, pdp, isOpen = false, hasLitMagCoupon, hasNote, shown }) => {
    // Without a note the message request is refused, so these rows also show that a failed request
    // leaves the other notices in place.
    fakeClub({ "GET productMessage/1": hasNote ? note : new Refusal(500, "Down.") });
    // Each row gets a limited edition that is in stock, so whether its message shows depends on
    // the policy alone.
    const product = { productId: 1, isInStock: true, limitedEditionMessage: "Signed." };
    // One pattern catches all the notices, which lets unexpected ones fail the comparison. It
    // looks for "skipped", which the link's own text "unskip" doesn't contain.
    const messages = [/Limited Edition|Signed|skipped|subscribers|Ships|Because/];
    // The row's `pdp` is spread last, so `magazine` can replace the product type "book".
    const record = { pdpId: 5, title: "Salt", productType: "book", products: [product], ...pdp } as Pdp;
    renderInApp(<BookDetails pdp={record} />, {
      account: { policy, countryCode: "US", ...account },
      operations: { hasLitMagCoupon },
      state: {
        store: { isPickingPeriodOpen: isOpen, currentCycle: { id: 1, label: "June", startDate: "" } },
      },
    });
    // Lets the answer to the message request arrive and render before the texts are read.
    await act(async () => {});
    // Joins the strings of nested elements depth first, so a notice with a link inside reads as
    // one sentence.
    const texts = screen.queryAllByText(messages[0]!).map((element) => {
      const read = (node: unknown): string =>
        typeof node === "string"
          ? node
          : ((node as { children: unknown[] }).children ?? []).map(read).join("");
      return read(element);
    });
    expect(texts).toEqual(shown);
  },
);

// The skip notice needs both the recorded skip and an open picking period, so both are set here.
// An audiobook is used because its wording differs from that of the books in the table.
test("the link that undoes a skip", () => {
  fakeClub({});
  const showUnskipModal = jest.fn();
  renderInApp(
    <UnskipContext value={{ showUnskipModal } as never}>
      <BookDetails pdp={{ pdpId: 5, title: "Salt", productType: "audiobook" }} />
    </UnskipContext>,
    { account: skipped, state: { store: { isPickingPeriodOpen: true } } },
  );
  fireEvent.press(screen.getByLabelText("unskip-link"));
  expect(showUnskipModal).toHaveBeenCalledWith(true);
  // `getByText` throws when nothing matches, so this line is itself a check.
  screen.getByText(/Come back next month for more great reads or/);
});
