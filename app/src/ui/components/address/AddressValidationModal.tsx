/*
 * Shows the entered address along with the suggested ones as radio cards and passes the chosen one
 * to `cb` when Continue is pressed. Suggestions are first converted to the shape of the form's
 * address, and the first of them is selected at the start, or the entered address if there are
 * none. A tap on a card only changes the local selection. Edit hands control back to the form, and
 * the parent decides through `showModal` when the dialog opens and closes.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import type { AddressSuggestion } from "@/api/addressApi";
import { logger } from "@/services/logger";
import type { Address } from "@/types";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H3, Label2, P1, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { type AddressValues, suggestionToAddress } from "./addressRules";

type AddressValidationModalProps = {
  showModal: boolean;
  closeAction: () => void;
  recommendedAddresses: AddressSuggestion[];
  /** As the member has entered it. */
  address: AddressValues;
  /** Returns to the form, where the member corrects the address. It isn't checked again then. */
  skipValidation: () => void;
  /**
   * Gets the parts of a `Place` only, without country or names, so the receiver has to supply
   * those itself.
   */
  cb: (chosen: Address) => void | Promise<void>;
};

type Place = Pick<Address, "street1" | "street2" | "city" | "state" | "zip">;
const compared = ["street1", "city", "state", "zip"] as const;

/**
 * Compares by content, since the suggestions and the entered address are rebuilt at each render
 * and an object selected in an earlier render would not be identical to them. `street2` has no
 * part in it.
 */
const isActive = (place: Place, selected: Place) => compared.every((part) => place[part] === selected[part]);

const plain = (text: string | null | undefined) => (text ?? "").trim().toLowerCase();
/**
 * Case and outer blanks don't count: "TROY" against "Troy " stays light, against "Albany" it is
 * bold.
 */
const shouldBold = (suggested: string | undefined, entered: string | undefined) =>
  plain(suggested) !== plain(entered);

/** Lets the member choose between the address as entered and the post office's suggestions. */
export const AddressValidationModal = ({
  showModal,
  closeAction,
  recommendedAddresses,
  address,
  skipValidation,
  cb,
}: AddressValidationModalProps) => {
  const suggestions = recommendedAddresses.map(suggestionToAddress);
  const { street1, street2, city, state, zip } = address;
  const entered: Place = { street1, street2, city, state, zip };
  const [selected, setSelected] = useState<Place>(suggestions[0] ?? entered);
  const [lastRecommended, setLastRecommended] = useState(recommendedAddresses);
  const [isSaving, setIsSaving] = useState(false);
  // A new array means new suggestions, so the choice starts over. Setting state during render
  // makes React render again before anything is painted, so no stale choice shows. The arrays are
  // compared by identity: a parent that built a new one at each render would keep undoing the
  // member's choice.
  if (recommendedAddresses !== lastRecommended) {
    setLastRecommended(recommendedAddresses);
    setSelected(suggestions[0] ?? entered);
  }

  const choose = async () => {
    setIsSaving(true);
    try {
      await cb(selected);
    } catch (error) {
      // The failure ends here, so `isSaving` is reset in either case and the member can press
      // Continue again while the dialog is open.
      logger.warn("TCL:: AddressValidationModal -> e", error);
    }
    setIsSaving(false);
  };

  const card = (place: Place, heading: string) => (
    <AddressCard
      key={`${heading} ${Object.values(place).join(" ")}`}
      heading={heading}
      place={place}
      entered={entered}
      isChosen={isActive(place, selected)}
      choose={() => setSelected(place)}
    />
  );

  return (
    <PageModal
      visible={showModal}
      closeAction={closeAction}
      onRequestClose={closeAction}
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={look.page}>
        <H3 center headingLevel={1} top={40} bottom={12}>
          Hm, is this right?
        </H3>
        <P1 center bottom={12}>
          Your address doesn't match up with USPS, so we recommended one that does.
        </P1>
        <View accessibilityRole="radiogroup" style={look.cards}>
          {suggestions.map((place) => card(place, "Recommended"))}
          <View>
            {card(entered, "You entered")}
            <Link size={16} custom={look.edit} onPress={skipValidation}>
              Edit
            </Link>
          </View>
        </View>
        <Button isFullWidth isLoading={isSaving} onPress={choose}>
          Continue
        </Button>
      </ScrollViewWithAnimatedPosition>
    </PageModal>
  );
};

type AddressCardProps = {
  heading: string;
  place: Place;
  entered: Place;
  isChosen: boolean;
  choose: () => void;
};

const AddressCard = ({ heading, place, entered, isChosen, choose }: AddressCardProps) => {
  // Each part is a text run of its own, so with "Albany" entered and "TROY" suggested only the
  // town turns bold. On the entered card each part is compared with itself and none is bold.
  const part = (name: "street1" | "city" | "state" | "zip") => (
    <P1Alt bold={shouldBold(place[name], entered[name])}>{place[name]}</P1Alt>
  );
  return (
    <Pressable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={choose}
      style={[look.card, isChosen && look.chosenCard]}
    >
      <Label2 bottom={8} custom={[look.heading, isChosen && look.chosenHeading]}>
        {heading}
      </Label2>
      <P1Alt>
        {part("street1")}
        {place.street2 ? ` ${place.street2}` : ""}
      </P1Alt>
      <P1Alt>
        {part("city")}, {part("state")} {part("zip")}
      </P1Alt>
    </Pressable>
  );
};

const look = StyleSheet.create({
  page: { gap: 8, paddingHorizontal: 20, paddingBottom: 40 },
  cards: { gap: 16, marginBottom: 16 },
  card: { padding: 16, borderWidth: 1, borderRadius: 8, borderColor: ColorPalette.gray2 },
  chosenCard: { borderColor: ColorPalette.primary5 },
  heading: { textTransform: "uppercase", color: ColorPalette.black },
  chosenHeading: { color: ColorPalette.primary5 },
  edit: { position: "absolute", top: 0, right: 0, padding: 16 },
});
