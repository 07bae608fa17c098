/*
 * Lists the plan, the tax, the total and the saved card before a member pays. The amounts come in
 * finished as text and are only printed, so the lines agree with what the parent shows. The card
 * comes from the account, and its link opens the billing form within this component.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { savedCard } from "@/services/account/savedCard";
import { CurrentPaymentMethodBlock } from "@/ui/components/billing/CurrentPaymentMethodBlock";
import { EditBilling } from "@/ui/components/billing/EditBilling";
import { LogoStamp } from "@/ui/elements/icons/LogoStamp";
import { Link } from "@/ui/elements/navigation/Link";
import { H5, Label2, P1, P2 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import type { upgradeAmounts } from "./upgradeRules";

/**
 * Taken from the return type of `upgradeAmounts`, so a change there shows up here at compile time.
 * For example, a price of 199.99 and a tax of 16.50 come with a total of 216.49. `saving` is
 * undefined when there is no shorter plan to compare with, and its sentence is then left out.
 */
type UpgradeSummaryProps = Pick<ReturnType<typeof upgradeAmounts>, "price" | "saving" | "tax" | "total">;

/** What is charged today, and to which card. */
export const UpgradeSummary = ({ price, saving, tax, total }: UpgradeSummaryProps) => {
  // Read here and not passed in, so that a card changed in the account appears without help from
  // the parent.
  const { account } = useAccount();
  const [modalType, setModalType] = useState<"editBilling">();
  // Without a card the row still offers the link, which is then the way to add one.
  const card = savedCard(account?.paymentMethod);
  return (
    <View>
      <Label2 headingLevel={2} bottom={12}>
        Order summary
      </Label2>
      <Line>
        <LogoStamp size={80} />
        <View style={look.words}>
          <H5>Yearly plan</H5>
          {saving !== undefined && <P2>{`Save $${saving} compared to the monthly plan.`}</P2>}
        </View>
        <P1>{`$${price}`}</P1>
      </Line>
      <Line>
        <P1>Estimated tax</P1>
        <P1>{`$${tax}`}</P1>
      </Line>
      <Line>
        <H5>Today’s total</H5>
        <H5>{`$${total}`}</H5>
      </Line>
      <Line>
        <P1>Payment method</P1>
        <View style={look.payment}>
          {card && <CurrentPaymentMethodBlock {...card} align="right" />}
          <Link
            mod="p2"
            accessibilityLabel="Change Payment Method"
            onPress={() => setModalType("editBilling")}
          >
            Change
          </Link>
        </View>
      </Line>
      {modalType === "editBilling" && <EditBilling closeAction={() => setModalType(undefined)} />}
    </View>
  );
};

/**
 * Spreads its children over the width of a row; a single rule sits under each.
 */
const Line = ({ children }: { children: ReactNode }) => <View style={look.line}>{children}</View>;

const look = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: ColorPalette.gray2,
  },
  words: { flex: 1, gap: 4 },
  payment: { alignItems: "flex-end", gap: 8 },
});
