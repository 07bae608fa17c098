import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { Error as FormError } from "@/ui/elements/form/Error";
import { pressOnSpace } from "@/ui/elements/form/pressOnSpace";
import { EditModal } from "@/ui/elements/shared/modals/EditModal";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { ColorPalette } from "@/ui/theme/ColorPalette";

const avatars = [
  "Teen",
  "Family_Drama",
  "Slow_Build",
  "Police",
  "Snarky",
  "Unlikeable_Narrator",
  "Supernatural",
  "Happy",
  "Buzzy",
  "Rural",
  "Scary",
  "Murder",
];

/** Each avatar is the drawing of a Readicon. */
export const EditEmojiAvatar = ({ closeAction }: { closeAction: () => void }) => {
  const { account, updateAccount } = useAccount();
  const [selected, setSelected] = useState(account?.pictureUrl || "Happy");
  const [isSaving, setIsSaving] = useState(false);
  const [error, setError] = useState("");

  const save = async () => {
    setError("");
    setIsSaving(true);
    await updateAccount({ ...account, pictureUrl: selected }, closeAction, setError);
    setIsSaving(false);
  };

  return (
    <EditModal
      editHeader="Edit Avatar"
      closeAction={closeAction}
      saveAction={save}
      loading={isSaving}
      formIsValid
    >
      {error !== "" && !isSaving && (
        <FormError top={20} bottom={0} left={20} right={20}>
          {error}
        </FormError>
      )}
      <View accessibilityRole="radiogroup" accessibilityLabel="Avatar" style={look.grid}>
        {avatars.map((name) => (
          <Avatar key={name} name={name} isSelected={name === selected} select={() => setSelected(name)} />
        ))}
      </View>
    </EditModal>
  );
};

type AvatarProps = { name: string; isSelected: boolean; select: () => void };

const Avatar = ({ name, isSelected, select }: AvatarProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={name.replace("_", " ")}
    aria-checked={isSelected}
    onPress={select}
    {...pressOnSpace(select)}
    style={[look.tile, isSelected && look.selected]}
  >
    <SVGImage uri={`${settings.staticAssetHost}Readicons/${name}.svg`} width={80} height={80} />
  </Pressable>
);

const look = StyleSheet.create({
  grid: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: 12,
    paddingVertical: 32,
    paddingHorizontal: 16,
  },
  tile: {
    width: 100,
    height: 100,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 8,
    borderColor: ColorPalette.white,
  },
  selected: { borderColor: ColorPalette.primary5 },
});
