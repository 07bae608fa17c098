/*
 * Turns the decision about a product into buttons and carries out their presses. The outer
 * component gathers account, region, box, picking period and experiment variants, and hands them
 * to the inner one, which adds the route and asks decideProductAction what to show. Each button
 * names its press, and a table maps that name to a request or a navigation. Requests take a
 * success callback, which logs the event before moving on, and a refusal callback, which leaves
 * the event out.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useWayBack } from "@/navigation/useWayBack";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { Variants } from "@/providers/VariantLoader";
import { logEvent } from "@/services/analytics/analyticsService";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch, useAppSelector } from "@/store";
import { addToBox, makeSelection } from "@/store/operations/box";
import { selectBox } from "@/store/slices/box";
import type { Account, BoxRecord, Pdp } from "@/types";
import { isSecondTap } from "@/ui/components/box/isSecondTap";
import { useShowBox } from "@/ui/components/box/useShowBox";
import { Button, type ButtonSize, type ButtonStyle } from "@/ui/elements/form/Button";
import { ActionWrapper } from "@/ui/elements/shared/ActionWrapper";
import { useScreenStyles } from "@/ui/useScreenStyles";
import { CaRestrictedAction } from "./CaRestrictedAction";
import { type ActionPress, decideProductAction, isMagazineInBox, regionProduct } from "./productAction";

type PdActionsProps = {
  pdp?: Pdp | null;
  /** Where the view was opened from; the route's own origin wins. */
  origin?: string;
  /** On a card of the month's selections. */
  forDaRire?: boolean;
  /** The view has the product as its main subject. */
  isPdp?: boolean;
  accessibilityLabel?: string;
  top?: number;
  custom?: StyleProp<ViewStyle>;
  /** Each of these four, if given, overrides the look of every button. */
  style?: (typeof ButtonStyle)[keyof typeof ButtonStyle];
  size?: (typeof ButtonSize)[keyof typeof ButtonSize];
  type?: "default" | "destructive" | "knockout" | "transparent";
  isFullWidth?: boolean;
};

/**
 * The facts that PdActions collects on top of its own props; they are passed on to the decision
 * unchanged.
 */
type DecidedProps = PdActionsProps & {
  account?: Account;
  box: BoxRecord | null;
  isPickingPeriodOpen: boolean;
  countryHeader: string;
  exp138: number;
  exp159: number;
};

export const PdActionsRFC = (props: DecidedProps) => {
  const { pdp, account, top = 0, custom, style, size, type, isFullWidth } = props;
  const { navigate, setParams } = useAppNavigation();
  const { rejoin, updateCard } = useWayBack();
  const { showBox, showRefusal } = useShowBox();
  const dispatch = useAppDispatch();
  const { routeName, routeParams } = useScreenStyles();
  // Two busy states, so that in a pair of buttons the spinner shows on the one that was pressed.
  const main = useBusy();
  const second = useBusy();

  // An empty origin in the route falls through to the prop as well, because of the || operator.
  const origin = (routeParams.origin as string | undefined) || props.origin;
  const facts = { ...props, origin, routeName, isModalShown: Boolean(routeParams.isModal) };
  const { action, buttons } = decideProductAction(facts);
  // Both early returns stand below all the hooks of this component, which must run on every
  // render.
  if (!pdp || action === "Nothing") return null;
  if (action === "CanadaRestricted") return <CaRestrictedAction pdp={pdp} account={account} top={top} />;

  // The 0 is a filler for a product that could not be found. Such a book ends as sold out or
  // blocked, with a button that has no press, so 0 is not sent in a request.
  const productId = regionProduct(facts)?.productId ?? 0;
  const about = { productId, pdpTitle: pdp.title };

  // A "User" goes to the join screen after a successful request; everybody else, signed out or
  // not, is shown the box.
  const goOn = () => {
    if (account?.policy?.type === "User") navigate("JoinStack", { screen: "join" });
    else showBox();
  };

  // Logging and moving on sit in the success callback, so a refused pick neither counts as a click
  // event nor opens the join screen.
  const makeVnq = () =>
    dispatch(
      makeSelection(
        productId,
        () => {
          logEvent("clicked_make_rdvn", about);
          goOn();
        },
        showRefusal,
      ),
    );

  const afterAdd = () => {
    // This offer is pressed on the box screen itself, so there is no page to go on to and the
    // function ends early.
    if (isMagazineInBox(facts)) {
      logEvent("add_to_box_lit_mag", { path: "boxPreview", ...about, litMagSubIntro: true });
      // Removes the message of an earlier refusal.
      setParams({ modalType: "", modalMessage: "" });
      return;
    }
    // The magazine's own page is tested before the origin: an add from "litMagPdp" with the origin
    // "wishlist" is logged as "add_to_box_lit_mag", not as a wishlist add.
    if (routeName === "litMagPdp") logEvent("add_to_box_lit_mag", { path: "litMagPdp", ...about });
    else logEvent(addEvents[origin ?? ""] ?? "clicked_add_to_cart", about);
    goOn();
  };
  const addBookToBox = () => dispatch(addToBox(productId, afterAdd, showRefusal));

  const change = (button: typeof main, command: () => Promise<void>) => {
    // In the box, adding a book can move the next one's button under the finger. Elsewhere two quick presses on
    // different books are both meant.
    const press = routeName === "boxPreview" ? `add ${productId}` : "add";
    if (!isSecondTap(press)) void button.run(command);
  };
  // Typed as a full record, so a new ActionPress without an entry here fails to compile.
  // "addBookToBox" and "addBesidePick" send the same request and differ in the busy state they
  // use.
  const presses: Record<ActionPress, () => void> = {
    makeVnq: () => change(main, makeVnq),
    addBookToBox: () => change(main, addBookToBox),
    addBesidePick: () => change(second, addBookToBox),
    resume: () => navigate("RejoinStack", { screen: "rejoin" }),
    updateCard,
    rejoin,
    seeDetails: () => navigate("pdp", { itemId: pdp.pdpId, isSelection: true, pageTitle: pdp.title }),
  };

  // The action can also come with a single button, as on the home route; the layout follows the
  // action and not the number of buttons.
  const isPair = action === "MakeSelectionAndAdd";
  // Mini buttons fit side by side and wrap if they must; the larger ones go below each other. Both
  // buttons of a pair share one size, so the first one is enough to tell.
  const isStacked = isPair && buttons[0]?.size !== "mini";
  return (
    <ActionWrapper
      top={top}
      custom={[
        isPair && look.pair,
        isStacked && look.stacked,
        (isFullWidth ?? buttons[0]?.isFullWidth) && look.wide,
        custom,
      ]}
    >
      {buttons.map(({ text, press, takesCustom, ...button }) => (
        <Button
          key={text}
          style={style ?? button.style}
          size={size ?? button.size}
          type={type}
          isFullWidth={isFullWidth ?? button.isFullWidth}
          isDisabled={!press}
          isLoading={(press === "addBesidePick" ? second : main).isBusy}
          accessibilityLabel={button.accessibilityLabel}
          custom={takesCustom && custom}
          onPress={press && presses[press]}
        >
          {text}
        </Button>
      ))}
    </ActionWrapper>
  );
};

/**
 * Origins with an event of their own. Any other origin, or none, is logged as
 * "clicked_add_to_cart".
 */
const addEvents: Record<string, string> = {
  wishlistUpsell: "added_to_box_from_wishlist_upsell",
  wishlist: "added_to_box_from_wishlist",
};

/** The buttons for what this member can do with a product now. */
export const PdActions = (props: PdActionsProps) => {
  const account = useAccount()?.account;
  const { countryHeader } = useRegion();
  const box = useAppSelector(selectBox);
  // A store slice that is not there yet reads as a closed picking period.
  const isPickingPeriodOpen = useAppSelector((state) => Boolean(state.store?.isPickingPeriodOpen));
  const facts = { account, countryHeader, box, isPickingPeriodOpen };
  return (
    <Variants of={{ exp138: 138, exp159: 159 }}>
      {(variants) => <PdActionsRFC {...props} {...facts} {...variants} />}
    </Variants>
  );
};

const look = StyleSheet.create({
  pair: { flexWrap: "wrap", gap: 8, justifyContent: "flex-start" },
  stacked: { flexDirection: "column", alignItems: "center" },
  wide: { width: "100%" },
});
