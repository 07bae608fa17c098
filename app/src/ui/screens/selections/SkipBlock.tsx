/*
 * Offers to skip the month: a section with a button, and a sheet that asks for confirmation.
 * `useSkipMonth` carries out the skip and supplies what `SkipConfirm` shows. The only state held
 * here is `isAsking`, which opens the sheet and also keeps the whole block mounted until the sheet
 * is done.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/elements/form/Button";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { HeaderAndSubheader } from "@/ui/elements/text/Headers";
import { FavesBlock } from "./FavesBlock";
import { SkipConfirm } from "./SkipConfirm";
import { useSkipMonth } from "./useSkipMonth";

type SkipBlockProps = {
  hasCycleResponse: boolean;
  /** Experiment 181's texts. */
  seesUpdatedSkipBlock: boolean;
  showFavesBlock: boolean;
  showSkipSurveyModal?: () => void;
};

export const SkipBlock = ({
  hasCycleResponse,
  seesUpdatedSkipBlock,
  showFavesBlock,
  showSkipSurveyModal,
}: SkipBlockProps) => {
  const [isAsking, setIsAsking] = useState(false);
  // `forgetError` is taken out because the rest is spread onto `SkipConfirm` as its props.
  const { forgetError, ...skipping } = useSkipMonth({
    showSkipSurveyModal,
    // Lets the hook close the sheet by itself. Unlike `close` below, this leaves the error alone.
    closeAction: () => setIsAsking(false),
  });
  // For a member who backs out, by the sheet itself or by its link. Forgetting the error keeps an
  // old failure from greeting them when they open the sheet again.
  const close = () => {
    setIsAsking(false);
    forgetError();
  };
  // A skip sets `hasCycleResponse` before its sheet is done: without this check the sheet would vanish.
  if (hasCycleResponse && !isAsking) return null;

  // The sheet is a child of the section, so it lives only as long as the block is drawn. Between
  // the heading and the button there is either the faves tray or a plain gap of 20.
  return (
    <PageSection>
      {seesUpdatedSkipBlock ? (
        <HeaderAndSubheader
          size="h3"
          hed="Take a break anytime."
          dek="Just skip and save the credit for next month."
        />
      ) : (
        <HeaderAndSubheader size="h3" hed="Not into this month's books?" />
      )}
      {showFavesBlock ? <FavesBlock customStyle={look.faves} /> : <View style={look.space} />}
      <Button
        style="secondary"
        isFullWidth
        onPress={() => setIsAsking(true)}
        logClickData={{ eventName: "clicked_skip_this_month" }}
      >
        Skip this month
      </Button>
      <SlideModal visible={isAsking} closeAction={close} noHeader>
        <SkipConfirm {...skipping} closeAction={close} />
      </SlideModal>
    </PageSection>
  );
};

const look = StyleSheet.create({
  // The tray runs from edge to edge, over the section's padding.
  faves: { marginVertical: 16, marginHorizontal: -20 },
  space: { height: 20 },
});
