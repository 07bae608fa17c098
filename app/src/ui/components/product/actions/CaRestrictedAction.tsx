/*
 * Tells the reader that a title is unavailable in Canada, with a disabled button and a link for
 * requesting it. The link logs the click and opens `CaRestrictedRequestModal`, which sends the
 * request itself.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { logEvent } from "@/services/analytics/analyticsService";
import type { Account, Pdp } from "@/types";
import { StatusMessage } from "@/ui/containers/banners/StatusMessage";
import { Button } from "@/ui/elements/form/Button";
import { Link } from "@/ui/elements/navigation/Link";
import { CaRestrictedRequestModal } from "./CaRestrictedRequestModal";

type CaRestrictedActionProps = { pdp: Pdp; account?: Account | null; top?: number };

/** Takes the place of the buttons of a title that may not be sold in Canada. */
export const CaRestrictedAction = ({ pdp, top = 0 }: CaRestrictedActionProps) => {
  // Controls only whether the modal is visible. The modal stays mounted while closed, so it
  // remembers a request that was sent; mounting it on demand would offer the same title again
  // after each opening.
  const [isRequesting, setIsRequesting] = useState(false);
  return (
    <View style={[styles.block, { marginTop: top }]}>
      <StatusMessage>
        {"This title is unavailable in Canada. \n"}
        <Link
          size={14}
          type="standalone"
          left={8}
          onPress={() => {
            // Logs the wish to request, not a request that was sent: that needs a second press,
            // inside the modal.
            logEvent("request_ca_restricted_title", { pdpTitle: pdp.title, pdpId: pdp.pdpId });
            setIsRequesting(true);
          }}
        >
          Request this title.
        </Link>
      </StatusMessage>
      <Button isDisabled isFullWidth top={20}>
        Unavailable
      </Button>
      <CaRestrictedRequestModal
        visible={isRequesting}
        pdpId={pdp.pdpId}
        closeAction={() => setIsRequesting(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({ block: { width: "100%" } });
