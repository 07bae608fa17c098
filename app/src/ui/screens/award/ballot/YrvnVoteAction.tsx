import { NavigationContext, useIsFocused } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { useYrvn } from "@/providers/YrvnProvider";
import { logEvent } from "@/services/analytics/analyticsService";
import { hasVoted, picksOf } from "@/services/award/ballot";
import { useUi } from "@/store/useUi";
import type { YrvnMessage } from "@/types";
import { FixedWrapper } from "@/ui/containers/banners/FixedWrapper";
import { MessageBanner } from "@/ui/containers/banners/MessageBanner";
import { Button } from "@/ui/elements/form/Button";
import { DoubleTapShield } from "@/ui/elements/shared/DoubleTapShield";

type YrvnVoteActionProps = {
  /** Places the button in the page, not at the screen's bottom edge. */
  inline?: boolean;
};

/** The warning before a ballot with fewer than three picks is sent. */
const warningFor = (picks: number): YrvnMessage =>
  picks === 0
    ? {
        type: "alert",
        message:
          "You haven’t selected any books. Vote by choosing up to 3 books to rank from the nominees on this page.",
      }
    : {
        type: "warn",
        message: `You’ve only selected ${picks} book${picks > 1 ? "s" : ""} but you can rank up to 3. If you submit your vote now, you won’t be able to add more books later.`,
      };

/** The vote button takes the tab bar's place while the member has yet to vote. */
const useHiddenTabBar = (isHidden: boolean) => {
  const screen = useContext(NavigationContext);
  const { hideNavigationTabBar, setHideNavigationTabBar } = useUi();

  // The navigation root shows the tab bar on every change of screen, also after this effect.
  useEffect(() => {
    if (isHidden && !hideNavigationTabBar) setHideNavigationTabBar(true);
  }, [isHidden, hideNavigationTabBar, setHideNavigationTabBar]);

  useEffect(() => {
    if (!isHidden) return;
    return () => {
      // If another screen is in front, it has already hidden or shown the tab bar for itself.
      if (screen?.isFocused()) setHideNavigationTabBar(false);
    };
  }, [isHidden, screen, setHideNavigationTabBar]);
};

/** Sends the ballot. One that isn't full needs a second press, after a warning. */
export const YrvnVoteAction = ({ inline = false }: YrvnVoteActionProps) => {
  const { yrvnVotes, yrvnBallot, message: shown, setMessage, isPending, castVote } = useYrvn();
  const isDone = hasVoted(yrvnVotes);
  useHiddenTabBar(useIsFocused() && !isDone);
  if (isDone) return null;

  const picks = picksOf(yrvnBallot).length;
  const { type, message } = shown;
  const vote = () => {
    if (picks === 0 || (picks < 3 && !message)) setMessage(warningFor(picks));
    else void castVote();
    void logEvent("click_yrvn_submit_vote");
  };

  const banner = message ? (
    <MessageBanner
      bannerStyle={type}
      bannerText={message}
      autoClose={false}
      closeBannerCB={() => setMessage({ type: "alert", message: "" })}
      forFixedSubmit={!inline}
      isInline={inline}
    />
  ) : null;
  const button = (
    <View style={{ width: "100%" }}>
      <Button isFullWidth isLoading={isPending} onPress={vote} testID="yrvn-vote-button">
        {picks > 0 && message ? "Confirm submission" : "Submit vote"}
      </Button>
      {message ? <DoubleTapShield /> : null}
    </View>
  );
  return inline ? (
    <View style={look.inline}>
      {banner}
      <View style={look.button}>{button}</View>
    </View>
  ) : (
    <>
      {banner}
      <FixedWrapper position="bottom" bottom={40}>
        {button}
      </FixedWrapper>
    </>
  );
};

const look = StyleSheet.create({
  inline: { gap: 12, marginTop: -20, paddingBottom: 32 },
  button: { paddingHorizontal: 20 },
});
