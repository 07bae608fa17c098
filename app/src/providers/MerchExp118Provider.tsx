/*
 * Works out which merch the screens show from three sources: the browse filter, the "Audio Books"
 * feature and the variant of experiment 118. The filter stays in SortFilterContext and no copy is
 * kept here, so a change through updateFilteredBy comes back as new flags on the next render.
 * Components read the result from the context, or as props through withMerchExp118.
 */
import { type ComponentType, createContext, type ReactNode, useContext } from "react";
import { useAccount } from "@/providers/AccountProvider";
import { useRegion } from "@/providers/RegionProvider";
import { SortFilterContext } from "@/providers/SortFilterProvider";
import { Variant, VariantLoader } from "@/providers/VariantLoader";
import { findFeature, showAppFeature } from "@/services/features/showAppFeature";
import { useAppSelector } from "@/store";
import { selectAppFeatures } from "@/store/slices/ui";

export type MerchExp118 = {
  showExp118: boolean;
  filteredBy: Set<string>;
  updateFilteredBy: (filteredBy: Set<string>) => void;
  filteredByAudiobooks: boolean;
  merchType?: "audiobooks" | "hardcovers";
  exp118Category?: "all-audiobooks" | "all-hardcovers";
  showAudioMerch: boolean;
  showHardcoverMerch: boolean;
  showAudiobooksOnlyTray: boolean;
  categoryFilter: "audiobooks" | "hardcovers" | null;
};

/**
 * Applies outside the provider: no merch of the experiment, and a null categoryFilter, which the
 * provider itself never gives.
 */
export const MerchExp118Context = createContext<MerchExp118>({
  showExp118: false,
  filteredBy: new Set(),
  updateFilteredBy: () => {},
  filteredByAudiobooks: false,
  showAudioMerch: false,
  showHardcoverMerch: false,
  showAudiobooksOnlyTray: false,
  categoryFilter: null,
});

/** Whether the all-books browse shows audiobooks or hardcovers, for every screen that follows it. */
export const MerchExp118Provider = ({ children }: { children?: ReactNode }) => {
  const account = useAccount()?.account;
  const { countryHeader } = useRegion();
  const appFeatures = useAppSelector(selectAppFeatures);
  const { filteredBy, updateFilteredBy } = useContext(SortFilterContext);

  const feature = findFeature(appFeatures, "Audio Books");
  // An empty country code on the account also falls back to the region's header, because of ||
  // instead of ??.
  const hasAudio = showAppFeature(feature, account?.countryCode || countryHeader);
  // Any set without "Audiobooks" counts as hardcovers, the empty one included.
  const filteredByAudiobooks = Boolean(filteredBy?.has("Audiobooks"));
  const merchType = filteredByAudiobooks ? "audiobooks" : "hardcovers";

  const valueFor = (variant: number): MerchExp118 => {
    // In variant 2 with the audiobooks filter, showAudioMerch and showAudiobooksOnlyTray are both
    // true, and in variant 1 just the former. Without the feature all the show flags are false,
    // while merchType and the categories still follow the filter.
    const showExp118 = hasAudio && (variant === 1 || variant === 2);
    return {
      showExp118,
      filteredBy,
      updateFilteredBy,
      filteredByAudiobooks,
      merchType,
      exp118Category: filteredByAudiobooks ? "all-audiobooks" : "all-hardcovers",
      showAudioMerch: showExp118 && filteredByAudiobooks,
      showHardcoverMerch: showExp118 && !filteredByAudiobooks,
      showAudiobooksOnlyTray: hasAudio && variant === 2 && filteredByAudiobooks,
      categoryFilter: merchType,
    };
  };

  return (
    <VariantLoader experimentId={118}>
      <Variant>
        {({ variant }) => (
          <MerchExp118Context.Provider value={valueFor(variant)}>{children}</MerchExp118Context.Provider>
        )}
      </Variant>
    </VariantLoader>
  );
};

/** Passes the experiment's values as props. The caller's props of the same names win. */
export const withMerchExp118 =
  <P extends object>(Component: ComponentType<P & MerchExp118>) =>
  (props: P & Partial<MerchExp118>) => {
    // A prop that the caller passes as undefined wins too, since the spread copies it over the
    // context's value.
    const merch = useContext(MerchExp118Context);
    return <Component {...merch} {...props} />;
  };
