/*
 * Tells the member that the account is ready, with a picture, a greeting and one button that leads
 * home. The page changes no data: it only reads the account for the name.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Image } from "@/platform/image";
import { useAccount } from "@/providers/AccountProvider";
import { settings } from "@/settings";
import { EntryPage } from "@/ui/components/entry/EntryPage";
import { Button } from "@/ui/elements/form/Button";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";

export const AccountConfirm = () => {
  const { account } = useAccount();
  const { goHome } = useAppNavigation();
  // A missing or empty first name gives the general heading, so the greeting never begins with
  // "undefined" or a bare comma.
  return (
    <EntryPage>
      <View style={styles.page}>
        <Image
          source={{ uri: `${settings.staticAssetHost}gift/Holiday 2020/HowItWorks_3_2200x137.png` }}
          contentFit="contain"
          style={styles.image}
        />
        <HeaderAndSubheader
          hed={
            account?.firstName
              ? `${account.firstName}, your account is all set up!`
              : "Your account is all set up!"
          }
          dek="Welcome to the app for page-turners, heart-stoppers, and up-all-nighters. Your new favorite book could be right here."
        />
        <Button isFullWidth top={24} onPress={goHome}>
          Continue
        </Button>
      </View>
    </EntryPage>
  );
};

/**
 * The picture is 335 wide but no wider than its parent: in a space of 320 it takes 320. With
 * "contain" the whole of it is fitted into that box without cropping.
 */
const styles = StyleSheet.create({
  page: { padding: 20 },
  image: { width: 335, maxWidth: "100%", height: 250, alignSelf: "center" },
});
