import { useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { useAppDispatch, useAppSelector } from "@/store";
import { setSeenIt } from "@/store/slices/ui";
import type { Account } from "@/types";
import { Button } from "@/ui/elements/form/Button";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H2, P1 } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const SEEN = "bffBdayModal";

/** A gift waits for the member whose birthday is this month, as long as the month's box is open. */
const hasGift = ({ cycleActions, coupons, birthday }: Account) =>
  !cycleActions?.hasCycleResponse &&
  birthday?.month !== null &&
  Boolean(coupons?.some(({ memo, used, isExpired }) => memo === "Birthday Coupon" && !used && !isExpired));

const Notice = ({ account }: { account: Account }) => {
  const { goHome } = useAppNavigation();
  const dispatch = useAppDispatch();
  const month = useAppSelector((state) => state.store?.currentCycle?.label) ?? "";
  const seenIt = useAppSelector((state) => state.ui.seenIt);
  const [isVisible, setIsVisible] = useState(false);
  // A "seen" mark that exists at the sign-in belongs to the previous member, and is ignored.
  const isNewHere = useRef(true);

  // Reads the "seen" marks of this render. The cleanup's mark counts from the next account record on.
  const check = useEffectEvent(() => {
    if (hasGift(account)) setIsVisible(isNewHere.current || !seenIt?.includes(SEEN));
    isNewHere.current = false;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one check for each record of the account
  useEffect(() => {
    check();
    return () => void dispatch(setSeenIt(SEEN));
  }, [account, dispatch]);

  const close = () => {
    setIsVisible(false);
    goHome();
    dispatch(setSeenIt(SEEN));
  };
  return (
    <PageModal
      visible={isVisible}
      closeAction={close}
      onRequestClose={close}
      title="BFF rewards"
      bottom={0}
      left={0}
      right={0}
    >
      <ScrollView>
        <CachedImage
          source={{ uri: `${settings.staticAssetHost}heroes/image_BFFPopUp.jpg` }}
          contentFit="cover"
          style={look.picture}
        />
        <View style={look.words}>
          <H2 center headingLevel={2}>
            Hey BFF — it’s your birthday month!
          </H2>
          <P1 center>
            {`To celebrate, your ${month} add-on is on the house! We put a coupon in your box for this month only. Remember to redeem it!`}
          </P1>
          <Button isFullWidth onPress={close}>
            Choose your RDVN
          </Button>
        </View>
      </ScrollView>
    </PageModal>
  );
};

/** Remounts for another member. Otherwise the former member's "seen" mark would hide the notice from the next one. */
export const BirthdayMonthModal = () => {
  const { account } = useAccount();
  return account?.id ? <Notice key={account.id} account={account} /> : null;
};

const PICTURE = 260;
const WORDS_START = 220;

const look = StyleSheet.create({
  picture: { width: "100%", height: PICTURE },
  words: {
    alignItems: "center",
    gap: 20,
    marginTop: WORDS_START - PICTURE,
    padding: 20,
    paddingBottom: 40,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: ColorPalette.white,
  },
});
