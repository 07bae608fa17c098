/*
 * Collects a member's birth month and year and saves them on the account. The fields start from
 * the stored birthday and live in local state, where 0 stands for a missing choice. On submit the
 * block checks both fields, lets the parent move on at once and then hands the save to
 * updateAccount, whose failure message comes back into this block. The store supplies the current
 * and next cycle, which decide whether and how a BFF is congratulated. Without a current cycle
 * nothing is drawn.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { MonthString } from "@/services/monthNames";
import { settings } from "@/settings";
import { useAppSelector } from "@/store";
import type { Account, Cycle } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Button } from "@/ui/elements/form/Button";
import { DynamicSelect, type SelectEntry } from "@/ui/elements/form/DynamicSelect";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Months, Years } from "@/ui/elements/form/optionTables";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

/**
 * The parent owns the flow around this block, so the block reports progress only through
 * nextAction and keeps the entered values to itself.
 */
type BirthdayBlockProps = {
  /** Called as soon as the birthday is sent, and once more when it has been saved. */
  nextAction: () => void;
  /**
   * Leaves out both the picture and the headline, for places that already introduce the form.
   */
  noHeader?: boolean;
  bottomPadding?: number;
  /**
   * Indents the error and the form by 20 on each side. The picture is outside the indented views
   * and keeps the full width.
   */
  withContentPadding?: boolean;
};

/**
 * Image paths here are relative, because settings.staticAssetHost is put in front of them when the
 * picture is drawn.
 */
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

/** Once something is chosen, a blank row clears it again. Until then the field shows its label. */
const choices = (rows: SelectEntry[], chosen: number) => [
  ...(chosen ? [{ label: "", value: "" }] : []),
  ...rows.filter(({ value }) => value),
];

/**
 * The part of the store state that the gift text depends on. Both fields may be missing, so
 * giftMonth has to cope without them.
 */
interface ClubFacts {
  isPickingPeriodOpen?: boolean;
  nextCycle?: Cycle | null;
}

/**
 * Words the promise of the add-on for the birthday notice. This month's box is named only while
 * picking is open and the box is neither shipped nor skipped.
 */
const giftMonth = ({ cycleActions }: Account, { isPickingPeriodOpen, nextCycle }: ClubFacts) => {
  const { cycleResponseIsShipment: hasShipped, cycleResponseIsSkip: hasSkipped } = cycleActions ?? {};
  if (!hasShipped && !hasSkipped && isPickingPeriodOpen) {
    return "You’ll get a free add-on in this month’s box.";
  }
  // Shipping is tested first, so it wins if both flags are set. A next cycle without a label is
  // called "next month".
  return (
    `Since you’ve already ${hasShipped ? "shipped" : "skipped"} this month’s box, ` +
    `your free add-on will apply to ${nextCycle?.label || "next month"}.`
  );
};

/** Asks for the month and year of the member's birth. */
export const BirthdayBlock = ({
  nextAction,
  noHeader = false,
  bottomPadding = 0,
  withContentPadding = false,
}: BirthdayBlockProps) => {
  // All hooks have to stay above the early return for a missing cycle, since React needs them in
  // the same order on every render.
  const { account, updateAccount } = useAccount();
  const { isPickingPeriodOpen, currentCycle, nextCycle } = useAppSelector((state) => state.store) ?? {};
  // Used only as the starting value of the two fields. A later change of the account doesn't
  // overwrite what the member has picked.
  const stored = account?.birthday;
  // The fields count January as 1, since 0 means that none is chosen. The account counts it as 0.
  const [month, setMonth] = useState(typeof stored?.month === "number" ? stored.month + 1 : 0);
  // Number() keeps the state numeric even if the year is held as text, so it can be compared with
  // latestYear.
  const [year, setYear] = useState(Number(stored?.year ?? 0));
  const [missing, setMissing] = useState({ month: false, year: false });
  const [error, setError] = useState("");
  if (!currentCycle) return null;

  // Follows the device's clock: in 2025 this is 2012, and the Year field then offers 2011 and
  // earlier.
  const latestYear = new Date().getFullYear() - 13;
  const isBff = account?.loyaltyStats?.loyaltyTier === "BFF";
  const { image, hed, dek } = isBff ? bff : others;

  const submit = () => {
    // Both flags are set in one go, so a member who left both fields open sees both messages after
    // a single press.
    setMissing({ month: !month, year: !year });
    if (!account || !month || !year) return;
    setError("");
    nextAction();
    // The field doesn't offer years this recent. This one was stored elsewhere and isn't saved again.
    if (year > latestYear) return;
    // The whole account is passed on with only the birthday replaced, and the month goes back to
    // counting from 0: March is 3 in the field and 2 in the account. The call isn't awaited; its
    // outcome arrives through the two callbacks.
    void updateAccount({ ...account, birthday: { month: month - 1, year } }, nextAction, setError);
  };
  return (
    <View style={[look.block, { paddingBottom: bottomPadding }]}>
      {error ? (
        <View style={withContentPadding && look.padded}>
          <FormError>{error}</FormError>
        </View>
      ) : null}
      {!noHeader && (
        <CachedImage
          source={{ uri: settings.staticAssetHost + image }}
          contentFit="cover"
          style={look.picture}
        />
      )}
      <View style={withContentPadding && look.padded}>
        {!noHeader && <HeaderAndSubheader size="h2" hed={hed} dek={dek} bottom={24} />}
        {account && isBff && MonthString[month - 1] === currentCycle.label && (
          <StatusMessage custom={look.notice}>
            {`Happy birthday! ${giftMonth(account, { isPickingPeriodOpen, nextCycle })}`}
          </StatusMessage>
        )}
        <View style={look.fields}>
          <DynamicSelect
            size="half"
            label="Month"
            data={choices(Months, month)}
            selectedValue={month || undefined}
            error={missing.month && "Please enter month."}
            handleChangeSelection={(value) => {
              setMonth(Number(value));
              // Only this field's flag is cleared, so a message at the year stays until the year
              // is chosen too.
              setMissing({ ...missing, month: false });
              setError("");
            }}
          />
          <DynamicSelect
            size="half"
            label="Year"
            data={choices(Years, year).filter(({ value }) => Number(value) < latestYear)}
            selectedValue={year || undefined}
            error={missing.year && "Please enter a valid year."}
            handleChangeSelection={(value) => {
              setYear(Number(value));
              setMissing({ ...missing, year: false });
              // An error from an earlier save no longer fits the changed values, so it goes away
              // with the next pick in either field.
              setError("");
            }}
          />
        </View>
        <Button isFullWidth top={24} type={month && year ? "default" : "disabled"} onPress={submit}>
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
  notice: { marginBottom: 24 },
  fields: { flexDirection: "row", gap: 8 },
});
