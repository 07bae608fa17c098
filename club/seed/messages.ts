import type { AccountMessage } from "@/types";

/** The ids by which the app marks these messages seen. */
const FIXED: Record<number, string> = {
  20: "Bookshelf Highlight",
  24: "Wishlist highlight",
  25: "Wishlist button highlight",
  26: "Core Holiday popup",
  42: "Post Cycle Survey",
  44: "Birthday Modal",
  49: "Free Audiobook",
  50: "Opt In Lit Mag Sample",
};

/** This message is active while the tier's prize can be claimed. */
export const claimMessage = (year: number, tier: number) => `Reading Challenge ${year} Tier ${tier}`;
/** This message is active until the member has been congratulated on the tier. */
export const congratulation = (year: number, tier: number) => `${claimMessage(year, tier)} Popup`;

const challenge = [2024, 2025].flatMap((year) =>
  [1, 2].flatMap((tier) => [claimMessage(year, tier), congratulation(year, tier)]),
);

const names: Record<number, string> = {
  ...FIXED,
  ...Object.fromEntries(challenge.map((message, index) => [7141 + index, message])),
};

export const messageNamed = (id: number): string | undefined => names[id];

/** Every message goes out with its id: without one the app could never mark it seen. */
export const withId = (message: AccountMessage): AccountMessage => ({
  id: Number(Object.entries(names).find(([, name]) => name === message.message)?.[0]) || undefined,
  ...message,
});

export const isActive = (messages: AccountMessage[], name: string) =>
  messages.some(({ message, messageList }) => message === name && Boolean(messageList?.[0]?.active));

/** The list with this message in the given state, which keeps its id. */
export const withMessage = (
  messages: AccountMessage[],
  message: string,
  active: boolean,
): AccountMessage[] => {
  const held = messages.find((entry) => entry.message === message);
  const changed = withId({ ...held, message, messageList: [{ active }] });
  return [...messages.filter((entry) => entry !== held), changed];
};
