import { settings } from "@/settings";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { InnerPageDek, InnerPageHeader, PageDek, PageHeader } from "@/ui/elements/text/Headers";
import { PostJoinPage } from "./PostJoinPage";
import { MembershipUpgrade } from "./upgrade/MembershipUpgrade";

/** Tells new members that they are in, and offers them the yearly plan. */
export const JoinConfirmation = () => (
  <PostJoinPage step={1}>
    <PageSection isCentered top={20} bottom={0} border="bottom">
      <SVGImage uri={`${settings.staticAssetHost}svgs/book_w_burst_pink.svg`} width="80" height="80" />
      <PageHeader top={12} bottom={8}>
        You’re in!
      </PageHeader>
      <PageDek>Here are the last few questions to get you set up.</PageDek>
    </PageSection>
    <PageSection isCentered top={32} bottom={0}>
      <InnerPageHeader top={0} bottom={8}>
        Want to upgrade and save?
      </InnerPageHeader>
      <InnerPageDek>{"Switch to our yearly plan to pay\nless per book."}</InnerPageDek>
    </PageSection>
    <MembershipUpgrade noHeader forJoin actionText="Upgrade now" />
  </PostJoinPage>
);
