/** Stand-in: the birthday's entry without the notice of a BFF's birthday month and the looks for other hosts. */

import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { Button } from "@/ui/elements/form/Button";
import { DynamicSelect } from "@/ui/elements/form/DynamicSelect";
import { Error as ErrorBanner } from "@/ui/elements/form/Error";
import { Months, Years } from "@/ui/elements/form/optionTables";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";

type BirthdayBlockProps = { nextAction: () => void; withContentPadding?: boolean };

const bff = {
  image: "surveyImages/BFF_birthday.png",
  hed: "Ain’t no birthday like a BFF birthday.",
  dek: "Tell us your birthday and we’ll gift you a free add-on during your birthday month.",
};
const others = {
  image: "surveyImages/Member_birthday.png",
  hed: "We’re big on birthdays here.",
  dek: "Share your birthday and we’ll send you a special gift once you become a BFF.",
};

// Without their blank entries the fields say what they ask for.
const months = Months.filter(({ value }) => value);
const years = Years.filter(({ value }) => value);

export const BirthdayBlock = ({ nextAction, withContentPadding = false }: BirthdayBlockProps) => {
  const { account, updateAccount } = useAccount();
  const stored = account?.birthday;
  const [month, setMonth] = useState(typeof stored?.month === "number" ? stored.month + 1 : 0);
  const [year, setYear] = useState(Number(stored?.year ?? 0));
  const [isAsked, setIsAsked] = useState(false);
  const [error, setError] = useState("");
  const latest = new Date().getFullYear() - 13;
  const { image, hed, dek } = account?.loyaltyStats?.loyaltyTier === "BFF" ? bff : others;
  const isComplete = Boolean(month && year);

  const submit = () => {
    setIsAsked(true);
    setError("");
    if (!account || !isComplete) return;
    nextAction();
    void updateAccount({ ...account, birthday: { month: month - 1, year } }, nextAction, setError);
  };
  return (
    <View style={look.block}>
      {error ? <ErrorBanner>{error}</ErrorBanner> : null}
      <CachedImage
        source={{ uri: settings.staticAssetHost + image }}
        contentFit="cover"
        style={look.picture}
      />
      <View style={withContentPadding && look.padded}>
        <HeaderAndSubheader size="h2" hed={hed} dek={dek} bottom={24} />
        <View style={look.fields}>
          <DynamicSelect
            size="half"
            label="Month"
            data={months}
            selectedValue={month || undefined}
            error={isAsked && !month && "Please enter month."}
            handleChangeSelection={(value) => setMonth(Number(value))}
          />
          <DynamicSelect
            size="half"
            label="Year"
            data={years.filter(({ value }) => Number(value) < latest)}
            selectedValue={year || undefined}
            error={isAsked && !year && "Please enter a valid year."}
            handleChangeSelection={(value) => setYear(Number(value))}
          />
        </View>
        <Button isFullWidth top={24} custom={!isComplete && look.incomplete} onPress={submit}>
          Submit
        </Button>
      </View>
    </View>
  );
};

const look = StyleSheet.create({
  block: { width: "100%" },
  picture: { width: "100%", height: 250, marginBottom: 24 },
  padded: { paddingHorizontal: 20 },
  fields: { flexDirection: "row", gap: 8 },
  incomplete: { backgroundColor: ColorPalette.gray3, borderColor: ColorPalette.gray3 },
});
