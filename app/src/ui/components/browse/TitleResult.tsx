/*
 * Shows one search hit, looked up by its product id: a skeleton while the loader is pending, then
 * a list block, or nothing if the loaded title doesn't suit the view. `showAudioMerch` from the
 * context decides both the skeleton's shape and which edition a title must have.
 */
import { useContext } from "react";
import { View } from "react-native";
import { useThumbnailLoader } from "@/providers/catalogueLoaders";
import { MerchExp118Context } from "@/providers/MerchExp118Provider";
import type { Pdp } from "@/types";
import { ListBlock } from "@/ui/components/product/ListBlock";
import { ListBlockSkeleton } from "@/ui/components/product/ListBlockSkeleton";
import { JacketSizes } from "@/ui/elements/product/jacketSizes";

type TitleResultProps = {
  pdpId: number;
  noAudiobooks: boolean;
  action?: (thumbnail: Pdp) => void;
  closeAction?: () => void;
};

const isListed = ({ audiobook, products }: Pdp, isAudioView: boolean, noAudiobooks: boolean) => {
  // This comes before the view is considered, so a title with an audiobook is dropped even if it
  // also has products.
  if (audiobook && noAudiobooks) return false;
  return isAudioView ? Boolean(audiobook) : Boolean(products?.length);
};

export const TitleResult = ({ pdpId, noAudiobooks, action, closeAction }: TitleResultProps) => {
  const { showAudioMerch } = useContext(MerchExp118Context);
  const { pending, data } = useThumbnailLoader()(pdpId);
  // Past this line `data` is set whenever `pending` is false, which the list block relies on.
  if (!pending && !(data && isListed(data, showAudioMerch, noAudiobooks))) return null;
  return (
    <View style={{ paddingVertical: 10 }}>
      {pending ? (
        <ListBlockSkeleton size={JacketSizes.XSmall} isAudiobook={showAudioMerch} />
      ) : (
        <ListBlock
          thumbnail={data}
          size={JacketSizes.XSmall}
          origin="search"
          showTitle
          showAuthor
          action={action}
          closeAction={closeAction}
        />
      )}
    </View>
  );
};
