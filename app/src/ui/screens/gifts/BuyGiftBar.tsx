import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/store";
import { selectGiftPurchase } from "@/store/slices/giftPurchase";
import { FixedWrapper } from "@/ui/containers/banners/FixedWrapper";
import { Button } from "@/ui/elements/form/Button";
import { Checkbox } from "@/ui/elements/form/Checkbox";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";

type BuyGiftBarProps = { submit: () => void; setHeight: (height: number) => void };

/**
 * The button that buys the gift. If the last order got no response, it stays disabled until the buyer has looked for
 * a confirmation in their e-mail: a second press could buy the gift twice.
 */
export const BuyGiftBar = ({ submit, setHeight }: BuyGiftBarProps) => {
  const stage = useAppSelector(selectGiftPurchase).order?.stage;
  const [hasLooked, setHasLooked] = useState(false);
  const isUnanswered = stage === "unanswered";
  const buy = () => {
    setHasLooked(false);
    submit();
  };
  return (
    <FixedWrapper position="bottom" top={16} bottom={24}>
      <View style={look.bar} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {isUnanswered && (
          <Checkbox initialValue={hasLooked} action={setHasLooked}>
            I’ve checked: there is no order in my e-mail.
          </Checkbox>
        )}
        <Button
          isFullWidth
          isLoading={stage !== undefined && !isUnanswered}
          isDisabled={isUnanswered && !hasLooked}
          onPress={buy}
        >
          Buy gift
        </Button>
        {/* The page before has "Next" in this place: a double tap on it would buy the gift. */}
        <DoubleTapShield />
      </View>
    </FixedWrapper>
  );
};

const look = StyleSheet.create({ bar: { flex: 1, gap: 12 } });
