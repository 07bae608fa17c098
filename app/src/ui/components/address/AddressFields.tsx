/*
 * Draws the inputs of a postal address: names unless only the address is wanted, a country where
 * the feature flags allow it, then street, city, region and zip. The values and their errors come
 * from the caller; each edit goes up through `change` and comes back as new `values`. The one
 * state kept here is which text field has the focus, which picks its placeholder.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { DynamicSelect } from "@/ui/elements/form/DynamicSelect";
import type { FieldSize } from "@/ui/elements/form/fieldSize";
import { Countries, Provinces, States } from "@/ui/elements/form/optionTables";
import { type AddressField, type AddressValues, quebecExclusionValidation } from "./addressRules";
import { type TextField, textFields } from "./textFields";

type AddressFieldsProps = {
  values: AddressValues;
  change: (field: AddressField, text: string) => void;
  hasError: (field: AddressField) => boolean;
  clearError: () => void;
  buttonAction: () => void;
  justAddress: boolean;
};

export const AddressFields = ({
  values,
  change,
  hasError,
  clearError,
  buttonAction,
  justAddress,
}: AddressFieldsProps) => {
  const { featuresbyFeatureName } = useAppFeatures();
  const [focus, setFocus] = useState<TextField>();
  // The country list needs "True North" to be active and no entry at all for "True North gifting":
  // an entry hides it whatever its status.
  const showsCountries =
    featuresbyFeatureName["True North"]?.status === "Active" && !featuresbyFeatureName["True North gifting"];
  // Also the key of the select, so a change between US and CA mounts a new select instead of
  // giving provinces to the one that held states.
  const region = values.countryCode === "CA" ? "province" : "state";
  // True for CA with QC alone. The select then gets " " as its error, a truthy blank, in place of
  // "Please select a province."
  const isRefused = !quebecExclusionValidation("state", values.state, values.countryCode);

  // `zip`, the last field, differs from the others: it asks for no spaces, and submitting from its
  // keyboard runs `buttonAction`.
  const input = (field: TextField, size: FieldSize = "full") => {
    const { label, sample, error, accessibilityLabel, contentType } = textFields[field];
    return (
      <DynamicInput
        size={size}
        label={label}
        placeholder={focus === field ? sample : label}
        accessibilityLabel={accessibilityLabel}
        contentType={contentType as "addressCity"}
        noSpaces={field === "zip"}
        value={values[field]}
        onChangeText={(text) => change(field, text)}
        isInFocus={focus === field}
        onFocus={() => {
          setFocus(field);
          clearError();
        }}
        onBlur={() => {
          // Clears the focus only if it is still this field's: when the next field's focus event
          // arrives before this blur, that field keeps it.
          setFocus((current) => (current === field ? undefined : current));
          clearError();
        }}
        onSubmitEditing={field === "zip" ? buttonAction : undefined}
        error={hasError(field) && error}
      />
    );
  };

  return (
    <View>
      {!justAddress && (
        <View style={look.row}>
          {input("firstName", "half")}
          {input("lastName", "half")}
        </View>
      )}
      {showsCountries && (
        <DynamicSelect
          label="Country"
          data={Countries}
          selectedValue={values.countryCode}
          error={hasError("countryCode") && "Please select a country."}
          custom={look.country}
          handleChangeSelection={(value) => change("countryCode", String(value))}
        />
      )}
      {input("street1")}
      <View style={look.row}>
        {input("street2", "half")}
        {input("city", "half")}
      </View>
      <View style={look.row}>
        <DynamicSelect
          key={region}
          size="half"
          label={region === "province" ? "Province" : "State"}
          data={region === "province" ? Provinces : States}
          selectedValue={values.state || null}
          error={hasError("state") && (isRefused ? " " : `Please select a ${region}.`)}
          handleChangeSelection={(value) => change("state", String(value))}
        />
        {input("zip", "half")}
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  country: { marginBottom: 24 },
});
