/*
 * Gathers the demos of the home page's cards into one section. Control values and `fixed` values
 * reach a demo's `Live` component together, as props. Before the section is exported, every demo,
 * including those from the sibling module, goes through `onHomePage`, which moves its `Live` into
 * `fixed.Card` and puts `ReactiveCard` in its place. What gets drawn is therefore the provider of
 * reactions with the original card inside it.
 */
import { View } from "react-native";
import { showAlert } from "@/platform/alert";
import { DHCardReactionsProvider } from "@/providers/DHCardReactionsProvider";
import { settings } from "@/settings";
import type { AllReactions } from "@/types";
import { CardReactions } from "@/ui/components/dynamicHome/CardReactions";
import { Counter } from "@/ui/components/dynamicHome/Counter";
import { OpenTextResponse } from "@/ui/components/dynamicHome/OpenTextResponse";
import { PromoCard } from "@/ui/components/dynamicHome/PromoCard";
import { ReactionItemWithCount } from "@/ui/components/dynamicHome/ReactionItemWithCount";
import { CardLink } from "@/ui/containers/dynamicHome/CardLink";
import { CarouselBlocksWrapper } from "@/ui/containers/dynamicHome/CarouselBlocksWrapper";
import { PillBlock } from "@/ui/containers/dynamicHome/PillBlock";
import { RateIconLove } from "@/ui/elements/icons/RateIconLove";
import { choice, type Demo, demo, flag, type Section, text } from "../demo";
import { _BOX_STATUS_PILL_DATA, _CARD_LINK_DATA, BoxStatusTypes, REACTIONS_DATA } from "../samples/homeFeed";
import { _CAROUSEL_CARD_DATA, _CAROUSEL_CARD_DATA_WITH_LINK } from "../samples/mediaCards";
import {
  cardCopy,
  ImageTextCards,
  OpenTextPrompts,
  PollCards,
  SpotlightCards,
  VideoTextCards,
} from "./dynamicHomeCards";

const components = "components/dynamicHome";
const containers = "containers/dynamicHome";

const TextIconCard = demo({
  value: "textIconCard",
  label: "Text icon card",
  name: "PillBlock",
  path: containers,
  about: "A text beside an icon. The home page tells with it how the member’s box stands.",
  rows: [{ status: choice("Box Status", BoxStatusTypes, "delayedDelivery") }],
  // The chosen status is the key into the sample data, so each entry of `BoxStatusTypes` needs a
  // pill there. `goTo` does nothing, so the card can't lead out of the catalogue through it.
  Live: ({ status }) => (
    <PillBlock data={_BOX_STATUS_PILL_DATA[status]} homePageId={1} goTo={() => {}} showMultipleCTAs={false} />
  ),
});

const DHCardLink = demo({
  value: "DHCardLink",
  label: "Card link",
  name: "CardLink",
  path: containers,
  about: "The link on cards with a picture, several pictures or a video.",
  fixed: _CARD_LINK_DATA,
  Live: CardLink,
});

const CarouselCards = demo({
  value: "carouselCard",
  label: "Carousel card",
  name: "CarouselBlocksWrapper",
  path: containers,
  about: "A card with several pictures to swipe through.",
  rows: [{ hasLinks: flag("With image link") }],
  Live: ({ hasLinks }) => {
    // The two samples need different ids: with equal ones the `key` below would not change, and
    // the card would go on showing its earlier pages.
    const data = hasLinks ? _CAROUSEL_CARD_DATA_WITH_LINK : _CAROUSEL_CARD_DATA;
    // The component reads its pages only when it mounts, so that other data needs another `key`.
    return <CarouselBlocksWrapper key={data.id} data={data} homePageId={12_234} />;
  },
});

/**
 * Maps each reaction's name, the label in the control, to its Android picture, the value the demo
 * receives. A name that occurred twice would keep only its last picture.
 */
const stillReactions: Record<string, string> = Object.fromEntries(
  REACTIONS_DATA.map(({ reactionName, androidImg }) => [reactionName, androidImg]),
);

const ReactionSelectorPills = demo({
  value: "reactionSelectorPill",
  label: "Reaction selector pill",
  name: "ReactionItemWithCount",
  path: components,
  about: "With these members react to a card of the home page.",
  rows: [
    { isSelected: flag("Is selected") },
    {
      count: text("Count", "1", {
        floats: true,
        keepsLabel: true,
        keys: "numeric",
        placeholder: "Enter  count",
      }),
      picture: choice("Reaction types", stillReactions, "Heart.svg"),
    },
  ],
  // One picture fills both `iOSImg` and `androidImg`, so the choice shows on either platform. The
  // wrapping view aligns the pill to the start, since a column would otherwise stretch it to the
  // full width.
  Live: ({ picture, count, isSelected }) => (
    <View style={{ alignItems: "flex-start" }}>
      <ReactionItemWithCount
        cardId={1}
        reactionItem={{
          reactionId: 1,
          reactionName: "heart",
          sortOrder: 1,
          iOSImg: picture,
          androidImg: picture,
          count,
          isSelected,
        }}
      />
    </View>
  ),
});

const ReactionSelectorMenus = demo({
  value: "reactionSelectorMenu",
  label: "Reaction selector menu",
  name: "CardReactions",
  path: components,
  about: "The first pill opens the menu of all reactions to choose from.",
  fixed: { cardId: 1233 },
  Live: CardReactions,
});

const OpenTextResponses = demo({
  value: "openTextResponse",
  label: "Open Text Response",
  name: "OpenTextResponse",
  path: components,
  about: "What a member has answered, once it is sent.",
  rows: [
    {
      answer: text(
        "Answer",
        "A longer answer that takes up more than 2 lines will go here with a link to be able to see more. When you expand the link you can see the rest of the answer. Clicking the show less link will take you back to the previous collapsed view.",
        { lines: true },
      ),
    },
    { shortAnswer: text("Short answer", "Loved") },
    { hasIcon: flag("Show Icon", true), isShort: flag("Show short answer") },
  ],
  // `isShort` leaves out only the long answer; the short one is passed in both cases. With the
  // icon switched off, `icon` is `false`, which React draws as nothing.
  Live: ({ answer, shortAnswer, hasIcon, isShort }) => (
    <OpenTextResponse
      text={shortAnswer}
      responseText={isShort ? undefined : answer}
      icon={hasIcon && <RateIconLove size={24} isActive />}
    />
  ),
});

const Counters = demo({
  value: "counters",
  label: "Counters",
  name: "Counter",
  path: components,
  about: "How many of how many.",
  rows: [
    { count: text("Count", "1"), total: text("Total", "10") },
    {
      style: choice(
        "Style",
        { "Open Response": "open-response", Earnings: "hearbits", "Reading Challenge": "reading-challenge" },
        "open-response",
      ),
    },
  ],
  // Text controls yield strings, so both are converted: "1" and "10" become 1 and 10, and an
  // emptied field becomes 0.
  Live: ({ count, total, style }) => (
    <Counter count={Number(count)} total={Number(total)} style={style} custom={{ alignSelf: "flex-start" }} />
  ),
});

/**
 * Takes its control rows from `cardCopy`, shared with the image text card, so a control renamed
 * there changes the props that both cards receive.
 */
const PromoCards = demo({
  value: "promoCards",
  label: "Promo Cards",
  name: "PromoCard",
  path: components,
  about: "Urges the member to do something, as a rule while there is still time.",
  rows: cardCopy,
  fixed: {
    imageUri: `${settings.placeholderImageHost}600/800`,
    onAction: () => showAlert("Action taken!"),
  },
  Live: PromoCard,
});

/**
 * Kept outside the component so that the provider gets the same object at every render; a literal
 * written inline would be a new one each time.
 */
const noReactions: AllReactions = {};

/**
 * Takes `Card` out of the props and hands the others on to it. `Card` is rendered as an element
 * and not called, because a `Live` may use hooks, as that of the text prompt does.
 */
const ReactiveCard = ({ Card, ...values }: { Card: Demo["Live"] }) => (
  <DHCardReactionsProvider reactionTemplates={REACTIONS_DATA} allReactions={noReactions}>
    <Card {...values} />
  </DHCardReactionsProvider>
);

/** Shows a card as wide as on the home page. Reactions to it are kept while its demo is shown. */
const onHomePage = ({ Live, fixed, ...entry }: Demo): Demo => ({
  ...entry,
  inset: 16,
  fixed: { ...fixed, Card: Live },
  Live: ReactiveCard as Demo["Live"],
});

export const dynamicHome: Section = {
  title: "Dynamic Home",
  demos: [
    TextIconCard,
    DHCardLink,
    CarouselCards,
    VideoTextCards,
    SpotlightCards,
    ReactionSelectorPills,
    ReactionSelectorMenus,
    OpenTextPrompts,
    OpenTextResponses,
    Counters,
    PromoCards,
    ImageTextCards,
    PollCards,
  ].map(onHomePage),
};
