/*
 * Explains to a member why the deletion can't go ahead yet and offers the link to cancel. It sends
 * no request and keeps no state: the parent decides when it shows, and closing it merely calls
 * back.
 */
import { StyleSheet, View } from "react-native";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { H3, P1 } from "@/ui/elements/text";
import { CancelLink } from "../CancelLink";

/**
 * Shared with `DeleteAccountModal`, so that the settings screen can drive both in the same way.
 */
export type DeletionModalProps = { isVisible: boolean; closeAction: () => void };

/** Tells active members to cancel their membership before they have their data deleted. */
export const CancellationRequiredModal = ({ isVisible, closeAction }: DeletionModalProps) => (
  <PageModal
    visible={isVisible}
    title="Delete personal information"
    closeAction={closeAction}
    onRequestClose={closeAction}
    top={32}
  >
    <H3 center headingLevel={2} bottom={12}>
      Cancellation required
    </H3>
    <P1 center bottom={24}>
      It looks like you still have an active account. In order to delete your personal information, you must
      cancel your membership first.
    </P1>
    <View style={look.centred}>
      <CancelLink>Cancel my membership</CancelLink>
    </View>
  </PageModal>
);

const look = StyleSheet.create({ centred: { alignItems: "center" } });
