/*
 * Draws the page that presents the membership as one scrolling column: reasons, the freedom to
 * skip, the monthly steps, and questions with their answers. The words come from howItWorksCopy
 * and the prices from useMembershipPrices, and both are joined here while rendering. PromoBanner
 * stands outside the scroll view, so it does not move with the column. Picture and Answer are
 * local pieces that share the styles in look.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useRegion } from "@/providers/RegionProvider";
import { settings } from "@/settings";
import { PromoBanner } from "@/ui/components/promo/PromoBanner";
import { ScrollViewWithAnimatedPosition } from "@/ui/containers/frames/ScrollViewWithAnimatedPosition";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { H4, H5, Label1, P1 } from "@/ui/elements/text";
import { InnerPageHeader, PageHeader } from "@/ui/elements/text/Headers";
import { ColorPalette } from "@/ui/theme/ColorPalette";
import { questions, reasons, steps } from "./howItWorksCopy";
import { useMembershipPrices } from "./membershipPrices";

/** Explains the membership to those who have none. */
export const HowItWorks = () => {
  // Changes only the book count in the first step: "a few" when it is on, "5-7" otherwise. The
  // prices read the region for themselves.
  const { canadaMode } = useRegion();
  const { firstMonth, monthly } = useMembershipPrices();
  // Stays empty until the monthly price is known, so the sentence about the first month can stand
  // alone. With 9.99 and 16.99 the two join as "Your first month’s book is just $9.99. After that,
  // it’s $16.99/month."; the leading space keeps the sentences apart.
  const laterPrice = monthly ? ` After that, it’s $${monthly}/month.` : "";
  return (
    <View style={look.page}>
      <ScrollViewWithAnimatedPosition contentContainerStyle={look.content}>
        <PageSection bottom={20}>
          <PageHeader bottom={0}>Treat your shelf to a book subscription.</PageHeader>
        </PageSection>
        <PageSection top={20} custom={look.reasons}>
          {reasons(`Your first month’s book is just $${firstMonth}.${laterPrice}`).map(
            ({ image, hed, dek }) => (
              <View key={image} style={look.reason}>
                <Picture name={image} />
                <H4 center headingLevel={2}>
                  {hed}
                </H4>
                <P1 center>{dek}</P1>
              </View>
            ),
          )}
        </PageSection>
        <PageSection border="top">
          <InnerPageHeader top={0} bottom={12}>
            Not a fast reader? Skip whenever.
          </InnerPageHeader>
          <P1 center bottom={20}>
            Choose a book or choose to skip, each and every month. And if you do skip, you won't be charged.
          </P1>
          <Picture name="skipping.jpg" />
        </PageSection>
        <PageSection isCentered border="top">
          <InnerPageHeader top={0} bottom={20}>
            Here’s your monthly breakdown.
          </InnerPageHeader>
          <View style={look.steps}>
            {steps(canadaMode ? "a few" : "5-7").map(({ image, text }, index) => (
              <View key={image} style={look.step}>
                <SVGImage uri={`${settings.staticAssetHost}landing/exp24/${image}`} width={70} height={70} />
                <Label1>{`STEP ${index + 1}`}</Label1>
                <H5 center>{text}</H5>
              </View>
            ))}
          </View>
        </PageSection>
        <PageSection isCentered border="top">
          <InnerPageHeader top={0} bottom={12}>
            Still have questions? We’re glad you asked.
          </InnerPageHeader>
          <P1 center bottom={8}>
            Read on.
          </P1>
          {questions.map(({ question, answer }, index) => (
            <Answer key={question} question={question} isLast={index === questions.length - 1}>
              {answer}
            </Answer>
          ))}
        </PageSection>
      </ScrollViewWithAnimatedPosition>
      <PromoBanner />
    </View>
  );
};

/**
 * Spans its parent's width at a fixed height of 210, so cover crops whatever does not fit that
 * shape. The name is a file in the host's landing/membership/ folder and needs its extension, as
 * in "skipping.jpg".
 */
const Picture = ({ name }: { name: string }) => (
  <CachedImage
    source={{ uri: `${settings.staticAssetHost}landing/membership/${name}` }}
    contentFit="cover"
    style={look.picture}
  />
);

/**
 * An answer cannot see its own place in the list, so the page works out isLast from the index and
 * hands it in.
 */
type AnswerProps = { question: string; isLast: boolean; children: ReactNode };

/**
 * Draws a line under the answer unless it is the last. In that case the style array holds false,
 * which React Native skips, and the list ends without a line.
 */
const Answer = ({ question, isLast, children }: AnswerProps) => (
  <View style={[look.answer, !isLast && look.ruled]}>
    <P1 center headingLevel={3} custom={look.question}>
      {question}
    </P1>
    <P1 center>{children}</P1>
  </View>
);

/**
 * Declared below the components that use it, which works because they read it when they render,
 * after the module has loaded. In answer, alignSelf stretches the block, and with it the line
 * underneath, across the section however that section aligns its children.
 */
const look = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
  content: { paddingBottom: 80 },
  reasons: { gap: 40 },
  reason: { gap: 12 },
  picture: { width: "100%", height: 210, borderRadius: 4 },
  steps: { gap: 32 },
  step: { alignItems: "center", gap: 8 },
  answer: { alignSelf: "stretch", gap: 8, paddingVertical: 24 },
  ruled: { borderBottomWidth: 1, borderBottomColor: ColorPalette.gray2 },
  question: { fontFamily: "LardentPro-SlabMedium" },
});
