/*
 * Builds the "Navigation" section: round buttons, links, tabs and the app's header. Simple demos
 * hand their values straight to the component, while others hold state in `Live`, because the
 * component shown reports a press and leaves the new value to its parent. The header gets a sample
 * account and navigation functions of the demo's own, so that trying it out doesn't move the app
 * to another screen.
 */
import { useState } from "react";
import { View } from "react-native";
import { showAlert } from "@/platform/alert";
import { AccountContext, type AccountContextValue } from "@/providers/AccountProvider";
import { RatingFAB } from "@/ui/components/product/actions/RatingFAB";
import { TBRButton } from "@/ui/components/product/actions/TBRButton";
import { RatingNotSelected } from "@/ui/components/rating/RatingNotSelected";
import { Button, ButtonSize, ButtonType } from "@/ui/elements/form/Button";
import { Checkbox } from "@/ui/elements/form/Checkbox";
import { Input } from "@/ui/elements/form/Input";
import { CloseX } from "@/ui/elements/icons/CloseX";
import { RateIconDidntRead } from "@/ui/elements/icons/RateIconDidntRead";
import { RateIconDislike } from "@/ui/elements/icons/RateIconDislike";
import { RateIconLike } from "@/ui/elements/icons/RateIconLike";
import { RateIconLove } from "@/ui/elements/icons/RateIconLove";
import { ShareIcon } from "@/ui/elements/icons/ShareIcon";
import { AppHeaderNavigation } from "@/ui/elements/navigation/AppHeaderNavigation";
import { CollapsibleLink } from "@/ui/elements/navigation/CollapsibleLink";
import { IconLink, TextSizes } from "@/ui/elements/navigation/IconLink";
import { NavigationalButton } from "@/ui/elements/navigation/NavigationalButton";
import { Tabs } from "@/ui/elements/navigation/Tabs";
import { choice, demo, flag, type Section, text } from "../demo";
import { SelectsWrapper } from "../frames";
import { mockPdp } from "../samples/products";

const aboutRoundButtons = "A round button with an icon in it, for navigation and other actions.";

/**
 * Icon sizes by the button's size: a "small" button gets an icon of 24. The keys have to cover the
 * sizes that the button's control offers.
 */
const iconSizes = { mini: 12, small: 24, large: 32 };
/**
 * Kept apart from `plainIcons` because only these icons are given `isActive`.
 */
const ratingIcons = { loved: RateIconLove, liked: RateIconLike, didntLike: RateIconDislike };
const plainIcons = { notRead: RateIconDidntRead, notSelected: RatingNotSelected, share: ShareIcon };

type NavigationIconProps = {
  icon: keyof typeof ratingIcons | keyof typeof plainIcons;
  size: number;
  isActive: boolean;
};

/**
 * Chooses the icon's component by name. For example, "liked" draws a `RateIconLike` and passes
 * `isActive` on, whereas "share" draws a `ShareIcon` and drops the flag.
 */
const NavigationIcon = ({ icon, size, isActive }: NavigationIconProps) => {
  // `in` doesn't narrow the type of `icon`, so both lookups need a cast. They still find a
  // component, for a name that isn't in `ratingIcons` must, by its type, be in `plainIcons`.
  if (icon in ratingIcons) {
    const Icon = ratingIcons[icon as keyof typeof ratingIcons];
    return <Icon size={size} isActive={isActive} />;
  }
  const Icon = plainIcons[icon as keyof typeof plainIcons];
  return <Icon size={size} />;
};

const NavigationalButtons = demo({
  value: "navButton",
  label: "Navigation Button",
  name: "NavigationalButton",
  path: "elements/product",
  about: aboutRoundButtons,
  inset: 20,
  rows: [
    {
      size: choice("Size", ["mini", "small", "large"], "mini"),
      icon: choice("Icon", ["loved", "liked", "didntLike", "notRead", "notSelected", "share"], "loved"),
    },
    { isActive: flag("Is Active") },
  ],
  // The chosen size is used twice: as a name for the button and, through `iconSizes`, as a number
  // for the icon.
  Live: ({ size, ...icon }) => (
    <NavigationalButton size={size} action={() => {}}>
      <NavigationIcon {...icon} size={iconSizes[size]} />
    </NavigationalButton>
  ),
});

const RatingFABGlyphery = demo({
  value: "ratingFAB",
  label: "Rating FAB",
  name: "RatingFAB",
  path: "elements/product",
  about: "The button on a book’s page that opens the rating sheet.",
  inset: 20,
  fixed: { thumbnail: mockPdp, openRateModal: () => {} },
  Live: RatingFAB,
});

/**
 * `as const` keeps the literal types for the `width` of both links; a plain array would widen to
 * `string[]`.
 */
const linkWidth = ["full", "default"] as const;

const CollapsibleLinks = demo({
  value: "collapsibleLink",
  label: "Collapsible Link",
  name: "CollapsibleLink",
  path: "elements/navigation",
  about: "Opens a text that is cut short, and closes it again.",
  inset: 20,
  rows: [{ size: choice("Size", ["p1", "p2", "p3", "p4"], "p1"), width: choice("Width", linkWidth, "full") }],
  Live: (link) => {
    // `expanded` and the label both follow this one state, so they can't disagree; each press
    // flips it.
    const [isExpanded, setIsExpanded] = useState(false);
    return (
      <CollapsibleLink {...link} top={0} expanded={isExpanded} action={() => setIsExpanded(!isExpanded)}>
        {isExpanded ? "Read less" : "Read more"}
      </CollapsibleLink>
    );
  },
});

const IconLinks = demo({
  value: "iconLink",
  label: "Icon Link",
  name: "IconLink",
  path: "elements/navigation",
  about: "A link that leads to an action. An icon before it gives it more weight.",
  inset: 20,
  rows: [
    {
      cta: text("CTA", "Link CTA", { floats: true, placeholder: "Link CTA" }),
      size: choice("Size", TextSizes, "p1"),
      width: choice("Width", linkWidth, "default"),
    },
    { arrowSize: choice("Arrow size", [0, 12, 16, 24], 16), hasLeftIcon: flag("Show left icon") },
  ],
  // `LeftIcon` takes a component, not an element, so `RateIconLove` is passed unrendered, and
  // `undefined` leaves the icon out.
  Live: ({ hasLeftIcon, ...link }) => (
    <IconLink {...link} top={0} LeftIcon={hasLeftIcon ? RateIconLove : undefined} action={() => {}} />
  ),
});

const TabViews = demo({
  value: "tabViews",
  label: "TabView",
  name: "TabView",
  path: "elements/navigation",
  about:
    "Moves between contents of one page. The tabs share a subject, and group what belongs together or comes in turn.",
  // `Tabs` is driven by this state: the titles, the place of the open tab counted from 0, and
  // whether the row scrolls. The title being typed is held separately until it is added.
  Live: () => {
    const [titles, setTitles] = useState(["Hardcovers", "Audiobooks"]);
    const [activeTab, setActiveTab] = useState(0);
    const [isScrollable, setIsScrollable] = useState(false);
    const [title, setTitle] = useState("");
    // Adds the typed title at the end, then empties the field. It builds a new array, since React
    // would not redraw for the same array changed in place. With "Podcasts" typed, the titles
    // become Hardcovers, Audiobooks, Podcasts, and the open tab stays as it was.
    const add = () => {
      // An empty field adds no tab.
      if (!title) return;
      setTitles([...titles, title]);
      setTitle("");
    };
    return (
      <View style={{ gap: 20 }}>
        <Tabs
          tabs={titles.map((tab) => ({ title: tab }))}
          activeTab={activeTab}
          action={setActiveTab}
          isScrollable={isScrollable}
        />
        <View style={{ marginHorizontal: 20 }}>
          <Checkbox initialValue={isScrollable} action={setIsScrollable}>
            Is scrollable
          </Checkbox>
        </View>
        <SelectsWrapper custom={{ alignItems: "center" }}>
          <View style={{ flex: 1 }}>
            <Input label="Add new tab" placeholder="Label" value={title} onChangeText={setTitle} />
          </View>
          <Button onPress={add}>Add</Button>
        </SelectsWrapper>
        <SelectsWrapper custom={{ flexDirection: "column", alignItems: "flex-start" }}>
          {titles.map((tab, place) => (
            <Button
              key={place}
              type={ButtonType.Knockout}
              size={ButtonSize.Mini}
              Icon={CloseX}
              onPress={() => setTitles(titles.filter((other) => other !== tab))}
            >
              {`Remove ${tab}`}
            </Button>
          ))}
        </SelectsWrapper>
      </View>
    );
  },
});

const TBRGlyphery = demo({
  value: "tbrFabComponent",
  label: "TBR FAB Component",
  name: "NavigationalButton",
  path: "elements/product",
  about: aboutRoundButtons,
  inset: 20,
  rows: [
    { size: choice("Size", ["miniTBR", "small", "largeTBR"], "small") },
    { isOnList: flag("Is Active") },
  ],
  fixed: { pdpId: 2124 },
  Live: TBRButton,
});

const AppHeaderNavigations = demo({
  value: "appHeaderNavigation",
  label: "App Header Navigation",
  name: "AppHeaderNavigation",
  path: "elements/navigation",
  about: "The bar at the top of every screen.",
  rows: [
    { title: text("Title", "Page title") },
    { showLogo: flag("Show Logo"), darkMode: flag("Dark Mode", true) },
    { showMenu: flag("Show Menu", true), canGoBack: flag("Can Go Back", true) },
    { isMember: flag("Is Member", true) },
  ],
  // The cast lets the demo supply just `canJoin`, the reverse of `isMember`, and an empty account.
  // The remaining flags reach the header as route params. `showTitle` comes after them and stays
  // `true`, so the typed title has a place to appear.
  Live: ({ title, canGoBack, isMember, ...params }) => (
    <AccountContext.Provider value={{ canJoin: !isMember, account: {} } as AccountContextValue}>
      <AppHeaderNavigation
        options={{ title }}
        route={{ params: { ...params, showTitle: true } }}
        navigation={{
          // This and `goBack` take the place of the app's navigation, so using them shows an alert
          // and the catalogue stays open.
          dispatch: () => showAlert("Drawer Opened"),
          goBack: () => showAlert("Go Back"),
          // A function and not a flag, as in React Navigation; it answers with the value of the
          // switch.
          canGoBack: () => canGoBack,
        }}
      />
    </AccountContext.Provider>
  ),
});

export const navigation: Section = {
  title: "Navigation",
  demos: [
    NavigationalButtons,
    RatingFABGlyphery,
    CollapsibleLinks,
    IconLinks,
    TabViews,
    TBRGlyphery,
    AppHeaderNavigations,
  ],
};
