/*
 * Sets the avatar choice into the shared page frame, as the step that completes the progress.
 */
import { PageSection } from "@/ui/elements/shared/PageSection";
import { PostJoinPage } from "./PostJoinPage";
import { ReadiconSelect } from "./ReadiconSelect";

export const ChooseAvatar = () => (
  <PostJoinPage step="last">
    <PageSection top={20}>
      <ReadiconSelect />
    </PageSection>
  </PostJoinPage>
);
