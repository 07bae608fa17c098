/*
 * Draws the top of the award page in one of two ways. YrvnHeader takes its title and dek from
 * `wordsOf`, by phase and by the right to vote, and leaves out whichever is missing; during the
 * vote it adds a card for those who can't take part. YrvnHeroHeader draws the texts it is handed
 * instead, and nothing at all while `data.img` is empty, since the picture's path is built from
 * it.
 */
import { StyleSheet } from "react-native";
import { settings } from "@/settings";
import type { YrvnCopy } from "@/types";
import { ImageHero } from "@/ui/containers/hero/ImageHero";
import { CachedImage } from "@/ui/elements/shared/CachedImage";
import { PageSection } from "@/ui/elements/shared/PageSection";
import { H1 } from "@/ui/elements/text";
import { PageDek } from "@/ui/elements/text/Headers";
import { Bold } from "./Bold";
import { YrvnRelationshipBlock } from "./YrvnRelationshipBlock";

type YrvnHeaderProps = { yrvnPhase?: string; canUserVote2024?: boolean; isUserAlmostFriend?: boolean };

/**
 * An element and not a string, because one word is bold; `dek` may therefore be either.
 */
const announcement = (
  <>
    Voting has closed. The 2024 winner will be announced in <Bold>February.</Bold>
  </>
);

/** The header's texts in each phase of the award; none in a phase that the app doesn't know. */
const wordsOf = (phase: string | undefined, canVote: boolean) => {
  if (phase === "Inactive") return { title: "And the Plumet goes to…" };
  if (phase === "Active") {
    const dek = canVote
      ? "Which one will go down in history as the absolute best? You decide."
      : "Vote to decide who wins our grandest prize. Voting closes January 10th.";
    return { title: "Yearvane", dek };
  }
  // Phase2 and Phase3 land here too, but Yrvn gives those to YrvnHeroHeader. With neither title
  // nor dek, the trophy stands alone.
  if (phase !== "Phase1") return {};
  return { title: "Yearvane", dek: canVote ? "Back soon. We’re counting ballots." : announcement };
};

/** The page's header while there are no finalists, and after the season. */
export const YrvnHeader = ({
  yrvnPhase,
  canUserVote2024 = false,
  isUserAlmostFriend = false,
}: YrvnHeaderProps) => {
  const { title, dek } = wordsOf(yrvnPhase, canUserVote2024);
  const isOver = yrvnPhase === "Inactive";
  // Only Inactive changes the picture, and it also narrows the title to 70%; a missing or unknown
  // status keeps the 2024 trophy.
  const trophy = isOver ? "yrvn/The_Plumet.png" : "yrvn/the_plumet_2024.png";
  return (
    <PageSection top={32} bottom={32} isCentered custom={look.section}>
      <CachedImage source={{ uri: settings.staticAssetHost + trophy }} style={look.trophy} />
      {title ? (
        <H1 center headingLevel={1} custom={{ width: isOver ? "70%" : "100%" }}>
          {title}
        </H1>
      ) : null}
      {dek ? <PageDek bottom={0}>{dek}</PageDek> : null}
      {yrvnPhase === "Active" && !canUserVote2024 && (
        <YrvnRelationshipBlock isUserAlmostFriend={isUserAlmostFriend} />
      )}
    </PageSection>
  );
};

/** The page's header with the club's own texts over a picture, once they have loaded. */
export const YrvnHeroHeader = ({ data }: { data: YrvnCopy }) =>
  data.img ? (
    <ImageHero hed={data.hed} dek={data.dek} bgImage={`yrvn/${data.img}_mobile.png`} knockOutText />
  ) : null;

const look = StyleSheet.create({ section: { gap: 16 }, trophy: { width: 120, height: 120 } });
