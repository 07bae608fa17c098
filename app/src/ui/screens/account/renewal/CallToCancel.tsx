/*
 * Shows a fixed page that asks the member to phone, with a link to member services and a way back
 * to the account. It holds no state and changes nothing about the membership; the only action in
 * its own code is the navigation.
 */
import { StyleSheet, View } from "react-native";
import { useAppNavigation } from "@/navigation/useAppNavigation";
import { settings } from "@/settings";
import { DynamicSubHeaderScrollView } from "@/ui/containers/frames/DynamicSubHeaderScrollView";
import { Link } from "@/ui/elements/navigation/Link";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H3, P1 } from "@/ui/elements/text";
import { MemberServicesLink } from "../MemberServicesLink";

/** For members who can't cancel on the website. */
export const CallToCancel = () => {
  const { navigate } = useAppNavigation();
  // The heading is drawn as an H3 but given level 1, since its look and its rank are set
  // separately.
  return (
    <DynamicSubHeaderScrollView pageTitle="Cancel membership">
      <View style={look.column}>
        <SVGImage
          uri={`${settings.staticAssetHost}svgs/Icon_Emotional.svg`}
          width={56}
          height={56}
          withView={false}
        />
        <H3 center headingLevel={1} top={20} bottom={6}>
          Please call us to cancel.
        </H3>
        <P1 center bottom={20}>
          You can reach us at at <MemberServicesLink type="inline" size={14} />.
        </P1>
        <Link type="inline" size={16} onPress={() => navigate("accountDetails")}>
          Back to my account
        </Link>
      </View>
    </DynamicSubHeaderScrollView>
  );
};

const look = StyleSheet.create({ column: { alignItems: "center", paddingTop: 40, paddingHorizontal: 20 } });
