/*
 * Lets a member choose among the variants of a product by attribute. AllAttributes shows one
 * button per attribute name and reports a press through onPick; the parent then opens
 * AttributesSelect for that name, and a pressed row hands a whole variant back through
 * setSelectedProduct. The parent holds both the selection and the visibility, so the components
 * here keep no state. The names come from the first variant, which means the variants are expected
 * to share the same attribute keys.
 */
import { Pressable, StyleSheet, TouchableOpacity, View } from "react-native";
import type { SwagVariant } from "@/types";
import { ArrowDropdown } from "@/ui/elements/icons/ArrowDropdown";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { P1, P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/** The names of the attributes to choose, such as "size". None if there is only one variant. */
export const attributeNames = (products: SwagVariant[]) =>
  products.length > 1 ? Object.keys(products[0]?.attributes ?? {}) : [];

/**
 * Gives undefined for a missing variant, attribute or value, so that callers can choose their own
 * fallback: a "Select size" prompt on the button, an empty string in a row.
 */
const attributeValue = (variant: SwagVariant | undefined, name: string) => variant?.attributes?.[name]?.value;

interface AllAttributesProps {
  names: string[];
  /**
   * Undefined until a choice is made; the buttons then show their prompts.
   */
  selected?: SwagVariant;
  onPick: (name: string) => void;
}

export const AllAttributes = ({ names, selected, onPick }: AllAttributesProps) => (
  <View style={styles.buttons}>
    {names.map((name) => (
      <AttributesDropdownButton
        key={name}
        label={attributeValue(selected, name) ?? `Select ${name.toLowerCase()}`}
        onPress={() => onPick(name)}
      />
    ))}
  </View>
);

const AttributesDropdownButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.button}
  >
    <P1 custom={styles.grow}>{label}</P1>
    <ArrowDropdown size={20} />
  </TouchableOpacity>
);

interface AttributesSelectProps {
  visible: boolean;
  /** The attribute that is being chosen. Keeps its value while the sheet slides out. */
  attributeToSelect: string;
  /**
   * All attribute names, including the one being chosen, which is left out again for the secondary
   * text.
   */
  names: string[];
  products: SwagVariant[];
  setSelectedProduct: (variant: SwagVariant) => void;
  closeAction: () => void;
}

/** Lists all variants. A row picks a whole variant, so it names that variant's other attributes too. */
export const AttributesSelect = ({
  visible,
  attributeToSelect,
  names,
  products,
  setSelectedProduct,
  closeAction,
}: AttributesSelectProps) => {
  // With the names size and colour and "size" being chosen, a variant in M and Rust gives
  // ["Rust"], and its row reads "M" followed by "Rust". Two rows may therefore show the same main
  // value and differ only here.
  const others = (variant: SwagVariant) =>
    names.filter((name) => name !== attributeToSelect).map((name) => attributeValue(variant, name));
  return (
    <SlideModal
      visible={visible}
      title={`Pick a ${attributeToSelect.toLowerCase()}`}
      closeAction={closeAction}
      closeByTouchOutside
    >
      <View style={styles.rows}>
        {products.map((variant) => (
          <VariantRow
            key={variant.id}
            value={attributeValue(variant, attributeToSelect) ?? ""}
            others={others(variant).join(", ")}
            isInStock={variant.isInStock}
            onPress={() => {
              // The variant is handed over whole, so picking a size can also change the colour
              // shown on the other button.
              setSelectedProduct(variant);
              closeAction();
            }}
          />
        ))}
      </View>
    </SlideModal>
  );
};

interface VariantRowProps {
  value: string;
  others: string;
  /**
   * Undefined is treated like false: the row is disabled and marked as sold out.
   */
  isInStock?: boolean;
  onPress: () => void;
}

/**
 * The spoken label joins the parts that are not empty, for example "S, Moss, Sold out". A variant
 * with a single attribute has an empty others, and the filter keeps a stray comma out of its
 * label.
 */
const VariantRow = ({ value, others, isInStock, onPress }: VariantRowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={[value, others, !isInStock && "Sold out"].filter(Boolean).join(", ")}
    disabled={!isInStock}
    onPress={onPress}
    style={styles.row}
  >
    <P1 custom={!isInStock && styles.soldOut}>{value}</P1>
    <P3 custom={[styles.grow, styles.others]}>{others}</P3>
    {!isInStock && <P3 custom={styles.soldOut}>Sold out</P3>}
  </Pressable>
);

const styles = StyleSheet.create({
  buttons: { alignSelf: "stretch", gap: 12 },
  button: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: ColorPalette.gray3,
    borderRadius: 4,
  },
  grow: { flex: 1 },
  rows: { width: "100%" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44, paddingVertical: 8 },
  others: { color: ColorPalette.gray5 },
  soldOut: { color: ColorPalette.gray3 },
});
