/*
 * Shows the member's own details in blocks and opens one edit window at a time over the page. The
 * state `open` names the window, `windows` maps that name to its component, and each window gets
 * nothing but `close`. Blocks that depend on the membership come from `MembershipBlocks`, which
 * shares the same `edit` for the shipping address.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { showEntryStart } from "@/navigation/showEntryStart";
import { useAccount } from "@/providers/AccountProvider";
import { formatDate } from "@/services/formatDate";
import type { Account } from "@/types";
import { EditShipping } from "@/ui/components/billing/EditShipping";
import { forMember } from "@/ui/components/entry/forMember";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { Button, ButtonStyle } from "@/ui/elements/form/Button";
import { EmojiAvatar } from "@/ui/elements/shared/EmojiAvatar";
import { Label2, P1Alt } from "@/ui/elements/text";
import { AccountDetailBlock } from "./AccountDetailBlock";
import { accountFacts } from "./accountFacts";
import { EditEmail } from "./EditEmail";
import { EditEmojiAvatar } from "./EditEmojiAvatar";
import { EditName } from "./EditName";
import { EditPassword } from "./EditPassword";
import { MembershipBlocks } from "./MembershipBlocks";

/**
 * The keys are the only names that `edit` accepts, so a new window is added here first.
 */
const windows = {
  editEmojiAvatar: EditEmojiAvatar,
  editName: EditName,
  editEmail: EditEmail,
  editPassword: EditPassword,
  editShipping: EditShipping,
};

const Details = ({ account }: { account: Account }) => {
  const { setLogout } = useAccount();
  const { showsMemberSince } = accountFacts(account);
  // An object rather than the bare name: each opening makes a new one, and `close` compares by
  // identity. Even the same window, closed and opened again, isn't shut by the save of its earlier
  // opening.
  const [open, setOpen] = useState<{ name: keyof typeof windows }>();
  // Returns a handler, so `edit("editName")` in the markup opens nothing until it is pressed.
  const edit = (name: keyof typeof windows) => () => setOpen({ name });
  // The capital letter matters: JSX would take a lowercase name for a built-in element.
  const Window = open && windows[open.name];
  // A save that ends late closes its own modal only, not the one opened since.
  const close = () => setOpen((current) => (current === open ? undefined : current));

  // The entry pages are requested before the logout starts, and `void` lets the press end without
  // waiting for it.
  const logOut = () => {
    showEntryStart();
    void setLogout(true);
  };

  // The dots for the password are fixed text and tell nothing of its length. The banner and the
  // window stand outside the scroll view, so they don't move with the page.
  return (
    <View style={look.screen}>
      <ScrollViewWithAnimatedPosition contentContainerStyle={look.page}>
        {showsMemberSince && (
          <Label2 center top={24}>
            {`MEMBER SINCE ${formatDate(account.enrollCycle?.startDate, "UTC:mmmm yyyy")}`}
          </Label2>
        )}
        <EmojiAvatar avatarImage={account.pictureUrl} editAction={edit("editEmojiAvatar")} />
        <AccountDetailBlock
          hed="Name"
          editCta="Edit"
          editAction={edit("editName")}
          content={<P1Alt>{`${account.firstName ?? ""} ${account.lastName ?? ""}`}</P1Alt>}
        />
        <AccountDetailBlock
          hed="Email"
          editCta="Edit"
          editAction={edit("editEmail")}
          content={<P1Alt>{account.email}</P1Alt>}
        />
        <AccountDetailBlock
          hed="Password"
          editCta="Edit"
          editAction={edit("editPassword")}
          content={<P1Alt>•••••••••</P1Alt>}
        />
        <MembershipBlocks account={account} editShipping={edit("editShipping")} />
        <Button
          isFullWidth
          top={12}
          style={ButtonStyle.Secondary}
          accessibilityLabel="Log out"
          onPress={logOut}
        >
          Log out
        </Button>
      </ScrollViewWithAnimatedPosition>
      <PromoBanner />
      {Window && <Window closeAction={close} />}
    </View>
  );
};

/** "My account". */
export const AccountDetails = forMember(Details);

/**
 * `flex: 1` makes the screen fill its parent, which gives the scroll view a bounded height.
 */
const look = StyleSheet.create({
  screen: { flex: 1 },
  // The last control stays clear of the banner.
  page: { paddingHorizontal: 20, paddingBottom: 140 },
});
