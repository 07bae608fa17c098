import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import type { Account, Plan } from "@/types";
import { Error as FormError } from "@/ui/elements/form/Error";
import { Selector } from "@/ui/elements/form/Selector";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { DisclosureTermsAgreementBlock } from "./DisclosureTermsAgreementBlock";

type PurchaseConsentBlockProps = {
  top?: number;
  bottom?: number;
  left?: number;
  right?: number;
  /** What is being bought. */
  customPlan?: Partial<Plan>;
  primaryCTA?: ReactNode;
  secondaryCTA?: ReactNode;
  /** Shown instead to members outside the United States, who needn't consent. */
  children?: ReactNode;
  purchaseConsentCB?: (isChecked: boolean, formIsValid: boolean) => void;
  /** Whether the card's fields are complete. Passed on to `purchaseConsentCB`. */
  formIsValid?: boolean;
  isForLitMagTos?: boolean;
};

/** Whether the member has to agree before they pay: it is the law in the United States. */
export const mustConsent = (account: Account | undefined) => (account?.countryCode || "US") === "US";

/** The consent that members in the United States give before they pay. */
export const PurchaseConsentBlock = ({ children, ...props }: PurchaseConsentBlockProps) => {
  const { account } = useAccount();
  return mustConsent(account) ? <ConsentForm {...props} /> : children;
};

const ConsentForm = ({
  top = 0,
  bottom = 0,
  left = 0,
  right = 0,
  customPlan,
  primaryCTA,
  secondaryCTA,
  purchaseConsentCB,
  formIsValid = true,
  isForLitMagTos = false,
}: Omit<PurchaseConsentBlockProps, "children">) => {
  const [isChecked, setIsChecked] = useState(false);
  const [message, setMessage] = useState("");
  const report = useEffectEvent(() => purchaseConsentCB?.(isChecked, formIsValid));
  // biome-ignore lint/correctness/useExhaustiveDependencies: reported whenever one of the two changes
  useEffect(() => report(), [isChecked, formIsValid]);

  return (
    <PageSection top={top} bottom={bottom} left={left} right={right}>
      {message ? <FormError top={0}>{message}</FormError> : null}
      <Selector
        text="I agree to the terms listed below"
        state={message ? "error" : "default"}
        selected={isChecked}
        action={(isSelected) => {
          setMessage("");
          setIsChecked(isSelected);
        }}
      />
      <DisclosureTermsAgreementBlock
        top={10}
        bottom={0}
        paddingHorizontal={0}
        customPlan={customPlan}
        isForLitMagTos={isForLitMagTos}
      />
      <View style={look.actions}>
        <View>
          {primaryCTA}
          {/* Covers the disabled button: a press on it asks for the consent. */}
          {!isChecked && (
            <Pressable
              accessible={false}
              tabIndex={-1}
              style={StyleSheet.absoluteFill}
              onPress={() => setMessage("Please agree to the terms below to confirm your purchase.")}
            />
          )}
        </View>
        {secondaryCTA}
      </View>
    </PageSection>
  );
};

const look = StyleSheet.create({ actions: { marginTop: 20 } });
