/*
 * Draws the fields for giver, receiver, message and, for an e-mailed gift, the delivery date. The
 * object from useGiftDetails supplies the values, the error checks and the save; the components
 * here read it and hand edits back, and keep for themselves only which field has focus and whether
 * the preview is open. The same fields sit either on a page with a Next button or in a modal, and
 * both layouts use the same canSave and save.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useKeyboardHeight } from "@/platform/keyboard";
import { Button } from "@/ui/elements/form/Button";
import { DynamicInput } from "@/ui/elements/form/DynamicInput";
import { DynamicSelect } from "@/ui/elements/form/DynamicSelect";
import { FutureYears, MonthsV3 } from "@/ui/elements/form/optionTables";
import { Link } from "@/ui/elements/navigation/Link";
import { LiveRegion } from "@/ui/elements/shared/LiveRegion";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { P3 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { GiftPreview } from "./GiftPreview";
import { type CalendarDay, type GiftTextField, generateDates } from "./giftDetailsRules";
import { type GiftDetailsProps, LONGEST_MESSAGE, useGiftDetails } from "./useGiftDetails";

/**
 * Only the modal layout uses closeAction; the page has nothing to close.
 */
type GiftDetailsFormProps = GiftDetailsProps & { closeAction?: () => void };

const ignore = () => {};

/** Who gives what to whom, and when: on a page of its own, or in a modal over the order. */
export const GiftDetailsForm = ({ closeAction = ignore, ...given }: GiftDetailsFormProps) => {
  // closeAction has already been taken out, so the hook gets the remaining props, isModal
  // included.
  const form = useGiftDetails(given);
  // A height above 0 counts as an open keyboard. The page then gets 250 instead of 40 of space at
  // the bottom; the modal keeps 24 either way.
  const hasKeyboard = useKeyboardHeight() > 0;
  const fields = <GiftDetailsFields form={form} />;
  if (given.isModal) {
    return (
      <EditModal
        editHeader="Edit details"
        closeAction={closeAction}
        saveAction={form.save}
        formIsValid={form.canSave}
      >
        <PageSection top={24} bottom={24}>
          {fields}
        </PageSection>
      </EditModal>
    );
  }
  return (
    <PageSection top={0} bottom={hasKeyboard ? 250 : 40}>
      {fields}
      <Button isFullWidth top={24} isDisabled={!form.canSave} onPress={form.save}>
        Next
      </Button>
    </PageSection>
  );
};

/**
 * Taken from the hook itself, so a member renamed or removed there shows up as a type error in the
 * components below.
 */
type Form = ReturnType<typeof useGiftDetails>;

/**
 * Examples shown as placeholders while a field has focus. The Record type demands one for each
 * GiftTextField, so a new text field does not compile without its sample.
 */
const samples: Record<GiftTextField, string> = {
  email: "jane@example.com",
  recipientName: "Jane",
  senderName: "Bob",
};

const GiftDetailsFields = ({ form }: { form: Form }) => {
  const { method, texts, message } = form;
  // One state for all the text inputs: giving focus to one takes the mark from the others, and
  // undefined means that none has it.
  const [focus, setFocus] = useState<GiftTextField | "message">();
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  // With the email method the address belongs to the receiver, otherwise to the buyer.
  const emailLabel = method === "email" ? "Recipient email" : "Your email";

  // Ties an input to the shared focus state. onBlur is left to the inputs, because names and email
  // must also report to the hook when left, while the message only clears the focus.
  const focusOn = (field: typeof focus) => ({ isInFocus: focus === field, onFocus: () => setFocus(field) });
  // A function that returns an element, not a component. A component defined here would be a new
  // type at each render, so React would remount the input and the user would lose focus while
  // typing.
  const name = (field: "recipientName" | "senderName", label: string, placeholder: string) => (
    <DynamicInput
      size="half"
      label={label}
      placeholder={focus === field ? samples[field] : placeholder}
      value={texts[field]}
      onChangeText={(text) => form.changeText(field, text)}
      {...focusOn(field)}
      onBlur={() => {
        setFocus(undefined);
        // The hook is told even when nothing was typed; whether an error then shows is decided by
        // hasError.
        form.leaveField(field);
      }}
      error={form.hasError(field) && "Please enter a valid name."}
    />
  );

  // The method decides which fields appear: card shows neither email nor date, email shows both,
  // and any other method shows the email without a date.
  return (
    <View>
      {method !== "card" && (
        <DynamicInput
          label={emailLabel}
          placeholder={focus === "email" ? samples.email : emailLabel}
          accessibilityLabel="Recipient email"
          keyboardType="email-address"
          noSpaces
          value={texts.email}
          onChangeText={(text) => form.changeText("email", text)}
          {...focusOn("email")}
          onBlur={() => {
            setFocus(undefined);
            form.leaveField("email");
          }}
          error={form.hasError("email") && "Please enter a valid email address."}
        />
      )}
      {method === "email" && <DeliveryDate form={form} />}
      <View style={look.row}>
        {name("recipientName", "To", "Their name")}
        {name("senderName", "From", "Your name")}
      </View>
      <DynamicInput
        label="Personal message (Optional)"
        placeholder={focus === "message" ? "Your message" : "Personal message (Optional)"}
        accessibilityLabel="Personal message"
        multiline
        numberOfLines={10}
        inputType="multiLineLarge"
        value={message}
        onChangeText={form.editMessage}
        {...focusOn("message")}
        onBlur={() => setFocus(undefined)}
      />
      <View style={look.underMessage}>
        <P3 custom={look.grey}>{`${LONGEST_MESSAGE - message.length} characters left`}</P3>
        <Link mod="p2" onPress={() => setIsPreviewOpen(true)}>
          {method === "email" ? "See email preview" : "See card preview"}
        </Link>
      </View>
      <GiftPreview
        showModal={isPreviewOpen}
        closeAction={() => setIsPreviewOpen(false)}
        message={message}
        sender={texts.senderName}
      />
    </View>
  );
};

const DeliveryDate = ({ form: { date, hasError, changeDate } }: { form: Form }) => {
  // One verdict for the whole date, so month, day and year are marked together and share one
  // message.
  const error = hasError("deliveryDate");
  // pick("month") makes the handler for one select. A value that arrives as text is converted
  // first, so "7" reaches changeDate as the number 7.
  const pick = (part: keyof CalendarDay) => (value: string | number) => changeDate(part, Number(value));
  // The days on offer are built from the month alone, so choosing another month can change the
  // list beneath a day already picked.
  return (
    <View style={look.date}>
      <DynamicSelect
        label="Delivery month"
        data={MonthsV3}
        selectedValue={date.month}
        error={error}
        handleChangeSelection={pick("month")}
      />
      <View style={look.row}>
        <DynamicSelect
          size="half"
          label="Day"
          data={generateDates(date.month)}
          selectedValue={`${date.day}`}
          error={error}
          handleChangeSelection={pick("day")}
        />
        <DynamicSelect
          size="half"
          label="Year"
          data={FutureYears}
          selectedValue={date.year}
          error={error}
          handleChangeSelection={pick("year")}
        />
      </View>
      <LiveRegion>
        {error && <P3 custom={look.error}>Please select a delivery date of today or in the future.</P3>}
      </LiveRegion>
    </View>
  );
};

/**
 * The error's negative margin takes back 13 of the 24 gap above it, which leaves 11 between the
 * selects and the message.
 */
const look = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  // The `LiveRegion` is there without an error too: its gap separates the date from the next field.
  date: { gap: 24 },
  error: { marginTop: -13, marginBottom: 20, marginLeft: 8, color: ColorPalette.error6 },
  underMessage: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", gap: 12 },
  grey: { color: ColorPalette.gray5 },
});
