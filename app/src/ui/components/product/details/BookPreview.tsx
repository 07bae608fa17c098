/*
 * Offers a sample of the book behind a link and opens it in a modal page. One local flag holds
 * whether the page is open: the link sets it and both ways of closing clear it. The modal has a
 * scroll position provider of its own, separate from that of the page below.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ScrollPositionProvider } from "@/providers/ScrollPositionProvider";
import type { Pdp } from "@/types";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { IconLink } from "@/ui/elements/navigation/IconLink";
import { PageModal } from "@/ui/elements/shared/modals/PageModal";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H2, H4, H5, P1 } from "@/ui/elements/text";
import { hasText } from "@/ui/elements/text/hasText";

/** The first pages of the book, on a page of their own. */
export const BookPreview = ({ pdp }: { pdp: Pdp }) => {
  const [isOpen, setIsOpen] = useState(false);
  const { title, preview, previewTeaser, previewHeadline, previewSubhead } = pdp;
  // The sample itself is the condition: a teaser or headline without it shows nothing, not even
  // the section's heading.
  if (!hasText(preview)) return null;
  // Shared by `closeAction` and `onRequestClose`, so whichever the modal calls leaves the flag in
  // the same state and the link can open it again.
  const close = () => setIsOpen(false);
  return (
    <PageSection border="top" top={32} bottom={32}>
      <H4 headingLevel={2} bottom={16}>
        Preview
      </H4>
      {hasText(previewTeaser) && <P1 bottom={16}>{previewTeaser}</P1>}
      <IconLink cta="Read a sample" action={() => setIsOpen(true)} top={0} />
      {/* Without it, scrolling the preview would fade the header of the page below. */}
      <ScrollPositionProvider>
        <PageModal
          visible={isOpen}
          title={title}
          closeAction={close}
          onRequestClose={close}
          left={0}
          right={0}
          bottom={0}
        >
          <ScrollViewWithAnimatedPosition showDividerOnScroll contentContainerStyle={styles.content}>
            {hasText(previewHeadline) && (
              <H2 headingLevel={2} bottom={16}>
                {previewHeadline}
              </H2>
            )}
            {hasText(previewSubhead) && <H5 bottom={16}>{previewSubhead}</H5>}
            <View accessibilityLabel="Preview content">
              <P1 bottom={80}>{preview}</P1>
            </View>
          </ScrollViewWithAnimatedPosition>
        </PageModal>
      </ScrollPositionProvider>
    </PageSection>
  );
};

/**
 * The modal is given no inset at the left, right or bottom, so the side margins come from here.
 * The space at the foot is the 80 below the sample's text.
 */
const styles = StyleSheet.create({ content: { paddingTop: 32, paddingHorizontal: 20 } });
