/*
 * Lets a new member pick an avatar, saves it to the account and ends the flow. The choice stays in
 * local state, where the large preview and the grid share it, until the button sends it. Success
 * stores a note on how the joining ended and goes home; failure puts a message above the grid and
 * leaves the choice as it was.
 */
import { useState } from "react";
import { useWindowDimensions, View } from "react-native";
import { leaveHistory } from "@/navigation/leaveHistory";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { useAccount } from "@/providers/AccountProvider";
import { useBusy } from "@/services/useBusy";
import { useAppDispatch } from "@/store";
import { setTempData } from "@/store/actions";
import { AvatarGrid } from "@/ui/components/shared/AvatarGrid";
import { Button } from "@/ui/elements/form/Button";
import { Error as FormError } from "@/ui/elements/form/Error";
import { EmojiAvatar } from "@/ui/elements/shared/EmojiAvatar";
import { InnerPageDek, InnerPageHeader } from "@/ui/elements/text/Headers";

/** The choice of an avatar, the last step of the flow after joining. */
export const ReadiconSelect = () => {
  const { account, updateAccount } = useAccount();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isBusy, run } = useBusy();
  // An empty `pictureUrl` also falls back to "Happy". The account is read only for the first
  // render, so a later change to it does not move the selection.
  const [selected, setSelected] = useState(account?.pictureUrl || "Happy");
  const [error, setError] = useState("");
  const isSmall = useWindowDimensions().height <= 700;
  const pictureSize = isSmall ? "100" : "140";
  const gap = isSmall ? 12 : 20;

  const save = () =>
    run(async () => {
      setError("");
      // Worked out from the account as it was when the button was pressed, before the update can
      // change it.
      const postEnroll = account?.cycleActions?.cycleResponseIsShipment ? "completedWithBox" : "completed";
      // Runs only as the success callback of `updateAccount`. The note goes into the store before
      // the navigation, so that it is there when the home screen opens.
      const finish = () => {
        dispatch(setTempData({ postEnroll }));
        navigate("DaRireStack", { screen: "darire" });
        leaveHistory("PostJoinStack");
      };
      // Sends the account as a whole, with just the picture replaced.
      await updateAccount({ ...account, pictureUrl: selected }, finish, setError);
    });

  return (
    <View>
      <InnerPageHeader top={0} bottom={8}>
        Choose your readicon!
      </InnerPageHeader>
      <InnerPageDek bottom={gap}>
        It'll represent you on your account, so go with your gut. You can always change it later.
      </InnerPageDek>
      <EmojiAvatar
        avatarImage={selected}
        top={0}
        width={pictureSize}
        height={pictureSize}
        custom={{ marginBottom: gap }}
      />
      {error && !isBusy ? <FormError top={0}>{error}</FormError> : null}
      <AvatarGrid selected={selected} select={setSelected} size={80} gap={4} />
      <Button isFullWidth top={gap} isLoading={isBusy} onPress={save}>
        Save and finish
      </Button>
    </View>
  );
};
