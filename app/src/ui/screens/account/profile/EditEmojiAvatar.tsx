/*
 * Lets the member pick an avatar and saves it together with the rest of the account. The pick
 * stays in local state until the save, which runs through `run` so that the modal shows it as
 * loading.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useBusy } from "@/services/useBusy";
import { AvatarGrid } from "@/ui/components/shared/AvatarGrid";
import { Error as FormError } from "@/ui/elements/form/Error";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";

export const EditEmojiAvatar = ({ closeAction }: { closeAction: () => void }) => {
  const { account, updateAccount } = useAccount();
  // `||` replaces an empty picture URL as well as a missing one, so the grid starts with "Happy"
  // in both cases.
  const [selected, setSelected] = useState(account?.pictureUrl || "Happy");
  const { isBusy: isSaving, run } = useBusy();
  const [error, setError] = useState("");

  const save = () => {
    setError("");
    // `pictureUrl` comes after the spread, so the pick replaces the old picture.
    return updateAccount({ ...account, pictureUrl: selected }, closeAction, setError);
  };

  return (
    <EditModal
      editHeader="Edit Avatar"
      closeAction={closeAction}
      saveAction={() => run(save)}
      loading={isSaving}
      formIsValid
    >
      {error !== "" && !isSaving && (
        <FormError top={20} bottom={0} left={20} right={20}>
          {error}
        </FormError>
      )}
      <View style={look.grid}>
        <AvatarGrid selected={selected} select={setSelected} size={100} />
      </View>
    </EditModal>
  );
};

const look = StyleSheet.create({ grid: { paddingVertical: 32, paddingHorizontal: 16 } });
