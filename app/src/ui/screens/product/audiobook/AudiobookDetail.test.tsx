/*
 * Opens the audiobook's page with a faked record, account and experiment variants, then checks
 * what is on the screen and which marker is in the store. The table in the middle covers how
 * editions, selections, coupons and variants combine; the tests around it cover visitors and pages
 * that can't be read.
 */
import { act, screen } from "@testing-library/react-native";
import { ExperimentsContext } from "@/providers/ExperimentsProvider";
import { RequestQueueProvider } from "@/providers/RequestQueueProvider";
import { fakeClub, Refusal } from "@/testing/fakeClub";
import { renderInApp } from "@/testing/renderInApp";
import type { Account, Pdp } from "@/types";
import { AudiobookDetailExp } from "./AudiobookDetailExp";

/**
 * An ordinary audiobook with a print edition. The two records below replace its `audiobook` part
 * to make it a selection or a free one.
 */
const record = {
  pdpId: 5,
  title: "Salt",
  productType: "audiobook",
  audiobook: { id: 7 },
  description: [{ nodeType: "ROOT", children: [{ nodeType: "TEXT", text: "Read it." }] }],
  bookPdps: [{ pdpId: 4, attributes: { pdpType: "hardcover" } }],
  literaryIndicator: { value: "Plot" },
};
const selection = { ...record, audiobook: { id: 7, isAudioBookSelection: true } };
const free = { ...record, audiobook: { id: 7, isFreeAudiobook: true } };
/**
 * The coupon is already used and still counts, because the page looks at its type and not at its
 * status.
 */
const coupons = [{ type: "Free Audiobook", status: "Used" }] as Account["coupons"];

const open = async (
  answer: unknown,
  {
    account,
    variants = {},
    itemId = "salt-5",
  }: Partial<{ account: Partial<Account>; variants: Record<number, number>; itemId: string }> = {},
) => {
  const club = fakeClub({ "GET pdp/book/5": answer });
  // An experiment that the test doesn't name has variant 0.
  const getExperimentById = (id: number) => ({ variant: variants[id] ?? 0 });
  const app = renderInApp(
    <ExperimentsContext value={{ getExperimentById } as never}>
      <RequestQueueProvider>
        <AudiobookDetailExp />
      </RequestQueueProvider>
    </ExperimentsContext>,
    { account, route: "audioPdp", params: { itemId } },
  );
  await act(async () => {});
  return { ...app, club };
};

test("only a member sees the page", async () => {
  const { club } = await open(record);
  screen.getByText("Log in");
  expect(screen.queryByText("Salt")).toBeNull();
  // The record is asked for even while the login form is shown.
  expect(club.count("GET pdp/book/5")).toBe(1);
});

/**
 * Stands for the description, which needs a print edition and is hidden for a selection under
 * experiment 183. The other text stands for the earnings, which a free audiobook leaves out.
 */
const judge = "Why I love it";
const hearbits = "Hearbits rewards";

// Each row gives a name, the record, the account and variants, the texts expected on the page and
// the marker. `false` means that no marker was set.
test.each<[string, Partial<Pdp>, Parameters<typeof open>[1], string[], number | false]>([
  ["any", record as never, {}, [judge, hearbits], false],
  ["without a print edition", { ...record, bookPdps: [] } as never, {}, [hearbits], false],
  ["the month's", selection as never, {}, [judge, hearbits], 5],
  ["the month's, 183", selection as never, { variants: { 183: 1 } }, [hearbits], 5],
  ["free", free as never, { account: { coupons } }, [judge], 5],
  ["free, 158", free as never, { account: { coupons }, variants: { 158: 1 } }, [judge], false],
])("what the page of %s audiobook holds", async (_, pdp, around, blocks, marker) => {
  const { store } = await open(pdp, { account: {}, ...around });
  // The filter keeps the order of this array, so a row with both texts must list `judge` first.
  const shown = [judge, hearbits].filter((text) => screen.queryByText(text));
  expect(shown).toEqual(blocks);
  expect(store.getState().ui.showMiniTray).toBe(marker);
});

// The first row fails because the club refuses the request. In the second the id itself is turned
// down, so the good record is never asked for.
test.each([
  ["salt-5", new Refusal(500, "Down.")],
  ["../../account", record],
])("%s, which can't be read, shows an error", async (itemId, answer) => {
  const { club } = await open(answer, { account: {}, itemId });
  screen.getByText("ProductDetail Error");
  expect(club.log.filter(({ request }) => request.includes("account"))).toEqual([]);
});
