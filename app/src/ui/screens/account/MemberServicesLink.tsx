import { Platform } from "react-native";
import { openOutside } from "@/services/openOutside";
import { settings } from "@/settings";
import { Link, type LinkType } from "@/ui/elements/navigation/Link";

const { memberServicesPhone: number } = settings;

/** With `telprompt:`, iOS returns to the app after the call. */
const address = () => `${Platform.OS === "ios" ? "telprompt" : "tel"}:${number}`;

/** The telephone number of member services. A press dials it. */
export const MemberServicesLink = ({ type, size }: { type: LinkType; size: number }) => (
  <Link type={type} size={size} onPress={() => openOutside(address())}>
    {number}
  </Link>
);
