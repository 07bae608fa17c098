/*
 * Shows the rules for a book review in a sliding panel. It keeps no state of its own: the parent
 * decides through a prop whether the panel is visible, and the same callback serves the button,
 * the panel's close action and a touch outside.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "@/ui/elements/form/Button";
import { BulletList } from "@/ui/elements/listItems/BulletList";
import { SlideModal } from "@/ui/elements/shared/modals/SlideModal";
import { H3, P2Alt } from "@/ui/elements/text";

type Props = {
  /**
   * Stays true until the parent changes it, so the callback has to update this value for the panel
   * to close.
   */
  showGuidelines: boolean;
  /** Called by every way of closing. */
  toggleShowGuidelines: () => void;
};

/**
 * Each entry completes the sentence "Make sure your review:", so it begins with a verb.
 */
const rules = [
  "Does not include personal information, such as addresses and phone numbers",
  "Is free of hate speech, profanity, and spam",
  "Is related to the book you’re reviewing",
];

export const ReviewGuidelinesModal = ({ showGuidelines, toggleShowGuidelines }: Props) => (
  <SlideModal visible={showGuidelines} closeAction={toggleShowGuidelines} closeByTouchOutside noHeader>
    <View style={styles.content}>
      <H3 headingLevel={2} bottom={12}>
        Review Guidelines
      </H3>
      <P2Alt bottom={12}>Make sure your review:</P2Alt>
      <BulletList fontSize={14}>{rules}</BulletList>
      <P2Alt top={20}>
        Any reviews that do not meet these guidelines may not be publicly posted. Otherwise, expect to see
        your review soon. Now hit us with your honest opinion!
      </P2Alt>
      <Button isFullWidth top={30} onPress={toggleShowGuidelines}>
        Got it
      </Button>
    </View>
  </SlideModal>
);

const styles = StyleSheet.create({ content: { width: "100%" } });
