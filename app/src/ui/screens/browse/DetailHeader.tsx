/*
 * Stacks the page title, the copy, the section headers and the not-found message. The title takes
 * the first form that applies: the free audiobook prompt, then the Readicon's name with its
 * picture, then the plain `title`, and otherwise nothing. The parts below it are decided one by
 * one, so a missing Readicon can still show copy and headers.
 */
import { useContext } from "react";
import { View } from "react-native";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import type { Readicon } from "@/types";
import { readiconAddress } from "@/ui/components/browse/readiconAddress";
import { CategorySectionHeader } from "@/ui/components/product/CategorySectionHeader";
import { SVGImage } from "@/ui/elements/shared/SVGImage";
import { InnerPageHeader, PageDek, PageHeader, PageHeaderWithImg } from "@/ui/elements/text/Headers";
import { ListSort } from "./ListSort";
import { NothingFound } from "./NothingFound";

type DetailHeaderProps = {
  title?: string;
  copy?: string;
  readicon?: Readicon;
  /** No Readicon has the name that was asked for. */
  isMissing: boolean;
  /**
   * Wins over `readicon` and `title`, and adds the "New member reward" header.
   */
  isFreeAudiobookCategory: boolean;
  /** Shows the sort control here, as `SortFilterPill` is missing without audiobooks. */
  hasSort: boolean;
};

/** What stands above the books of a category. */
export const DetailHeader = ({
  title,
  copy,
  readicon,
  isMissing,
  isFreeAudiobookCategory,
  hasSort,
}: DetailHeaderProps) => {
  // When this is set, the whole "Books to browse" header goes and takes the sort control with it,
  // whatever `hasSort` says.
  const { showExp118 } = useContext(MerchExp118Context);
  return (
    <View style={{ paddingTop: 20 }}>
      {isFreeAudiobookCategory ? (
        <InnerPageHeader>Select your free audiobook.</InnerPageHeader>
      ) : readicon ? (
        <PageHeaderWithImg
          text={readicon.name}
          image={<SVGImage uri={readiconAddress(readicon.img)} width="50px" height="50px" />}
          custom={{ justifyContent: "center" }}
        />
      ) : title ? (
        <PageHeader>{title}</PageHeader>
      ) : null}
      {copy ? <PageDek>{copy}</PageDek> : null}
      {isFreeAudiobookCategory && <CategorySectionHeader header="New member reward" />}
      {!showExp118 && (
        <CategorySectionHeader header="Books to browse" sort={hasSort ? <ListSort /> : undefined} />
      )}
      {isMissing && <NothingFound />}
    </View>
  );
};
