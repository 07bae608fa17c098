/*
 * Lists the friends who joined through the member's link and counts the book credits among them.
 * `useFriends` takes the list from the account, requests it if need be, and reports whether it is
 * known or lost. Those flags choose between the card, an error block with a retry and a spinner.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAccount } from "@/providers/AccountProvider";
import { useClubRead } from "@/services/useClubRead";
import { settings } from "@/settings";
import type { Referral } from "@/types";
import { Button, ButtonStyle } from "@/ui/elements/form/Button";
import { Card } from "@/ui/elements/shared/Card";
import { ComponentErrorBlock } from "@/ui/elements/shared/ComponentErrorBlock";
import { Spinner } from "@/ui/elements/shared/Spinner";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H2, H5Alt, Label2, P1, P1Alt } from "@/ui/elements/text";
import { ColorPalette } from "@/ui/theme/ColorPalette";

/**
 * Sets the size of the first page and of each further one: 12 friends show as 5, then 10, then 12.
 */
const step = 5;

/**
 * Shortens the last name to its initial, so "Jo" and "Park" give "Jo P.". The check on `lastName`
 * comes first because an empty or missing name has no first letter to take.
 */
const nameOf = ({ firstName = "", lastName }: Referral) =>
  `${firstName} ${lastName ? `${lastName[0]}.` : ""}`;

/** The member's referred friends. They are requested only while the account holds none. */
const useFriends = () => {
  const { account, getReferrals } = useAccount();
  // A missing list and an empty one look alike here, and `isKnown` below tells them apart.
  const friends = account?.referrals ?? [];
  const readFriends = async () => {
    // A falsy answer is thrown as an error, so that it counts as a failed read and not as a member
    // without friends. The answer itself is not kept, as the list is read from the account.
    if (!(await getReferrals(account?.id))) throw new Error("No answer");
  };
  const read = useClubRead("referrals", readFriends, { isWanted: friends.length === 0 });
  // An empty list is believed only after the read has finished.
  const isKnown = friends.length > 0 || read.isHere;
  // Friends already in the account outrank a failed read, so the error block never takes the place
  // of a list.
  return { friends, isKnown, isLost: !isKnown && read.hasFailed, readAgain: read.readAgain };
};

/** The friends who have joined, and what they have earned the member. */
export const Invitees = () => {
  const { friends, isKnown, isLost, readAgain } = useFriends();
  const [shown, setShown] = useState(step);
  // Counts over the whole list and not just the rows shown, so "Show more" doesn't change the
  // total.
  const credits = friends.filter(({ rafOfferType }) => rafOfferType === "bookCredit").length;

  // Rows are keyed by position, which works here because "Show more" adds rows only at the end.
  return (
    <View style={look.section}>
      <H2 center headingLevel={2}>
        Your referred friends.
      </H2>
      <P1 center top={12} bottom={24} left={20} right={20}>
        {friends.length > 0
          ? "Here’s a list of friends who joined with your referral link and the book credits they earned you. Keep sharing the love!"
          : "Share the love! Friends who join with your referral link will appear below, and so will the book credits they earned you."}
      </P1>
      {isLost && <ComponentErrorBlock refresh={readAgain} />}
      {!isKnown && !isLost && <Spinner size="large" />}
      {isKnown && (
        <Card noShadow padding={20} bottom={0}>
          <Label2>{`You earned ${credits} credit${credits === 1 ? "" : "s"} so far`}</Label2>
          {friends.length === 0 ? (
            <Friend isLast name="Your friend!" status="Status: Future RDVN member" />
          ) : (
            friends
              .slice(0, shown)
              .map((friend, index, { length }) => (
                <Friend
                  key={index}
                  isLast={index === length - 1}
                  name={nameOf(friend)}
                  status="Status: Joined"
                  reward={friend.rafOfferType === "freeJanuary" ? "+ 1 free January" : "+ 1 book credit"}
                />
              ))
          )}
          {friends.length > shown ? (
            <Button isFullWidth style={ButtonStyle.Secondary} onPress={() => setShown(shown + step)}>
              Show more
            </Button>
          ) : null}
        </Card>
      )}
    </View>
  );
};

/**
 * The placeholder friend has no `reward`, and its row then leaves that text out.
 */
type FriendProps = { name: string; status: string; reward?: string; isLast: boolean };

/**
 * The last row shown has no rule under it: with 12 friends and five on view, that is the fifth.
 */
const Friend = ({ name, status, reward, isLast }: FriendProps) => (
  <View style={[look.friend, !isLast && look.ruled]}>
    <SVGImage uri={`${settings.staticAssetHost}Readicons/Happy.svg`} width={50} height={50} />
    <View style={look.words}>
      <View style={look.line}>
        <H5Alt custom={look.name}>{name}</H5Alt>
        {reward ? <P1Alt>{reward}</P1Alt> : null}
      </View>
      <P1Alt custom={look.gray}>{status}</P1Alt>
    </View>
  </View>
);

const look = StyleSheet.create({
  section: { paddingVertical: 40, backgroundColor: ColorPalette.gray1 },
  friend: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 16 },
  ruled: { borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  words: { flex: 1 },
  line: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: 12 },
  name: { flexShrink: 1 },
  gray: { color: ColorPalette.gray5 },
});
