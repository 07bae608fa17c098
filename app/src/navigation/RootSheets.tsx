/*
 * Mounts the modals that belong to no single screen, side by side in one fragment. Five are
 * mounted from the start, with a regional feature switch choosing between the two rating modals.
 * The other three go through `latePart` with a dynamic import, and mount only after their flag in
 * the store or the debug menu has first been true.
 */
import { useState } from "react";
import { latePart } from "@/navigation/latePart";
import { useDebugMenu } from "@/providers/DebugMenuProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { useAppSelector } from "@/store";
import { selectTempData } from "@/store/slices/tempData";
import { RateBookModal } from "@/ui/screens/bookshelf/RateBookModal";
import { RateBookModal2025 } from "@/ui/screens/bookshelf/RateBookModal2025";
import { BirthdayMonthModal } from "@/ui/screens/home/BirthdayMonthModal";
import { HolidayPopupCore } from "@/ui/screens/home/HolidayPopupCore";
import { Unskip } from "@/ui/screens/selections/Unskip";
import { UnskipSuccessModal } from "@/ui/screens/selections/UnskipSuccessModal";

const AudiobookPurchaseCompleteModalExp131 = latePart(
  async () =>
    (await import("@/ui/components/audio-books/AudiobookPurchaseCompleteModalExp131"))
      .AudiobookPurchaseCompleteModalExp131,
);
const FreeAudiobookRedemptionModalExp = latePart(
  async () =>
    (await import("@/ui/components/audio-books/FreeAudiobookRedemptionModal"))
      .FreeAudiobookRedemptionModalExp,
);
const DebugModal = latePart(async () => (await import("@/ui/screens/debug/DebugModal")).DebugModal);

/** Keeps a sheet mounted once it has been open. Otherwise it would vanish instead of sliding away. */
const useHasOpened = (isOpen: boolean) => {
  const [hasOpened, setHasOpened] = useState(isOpen);
  // Setting state while rendering makes React render the component again at once, before its
  // children. The check on `hasOpened` ends that after one repeat; without it the loop would not
  // stop. Nothing sets the state back, so `isOpen` going false, true, false gives false, true,
  // true.
  if (isOpen && !hasOpened) setHasOpened(true);
  return hasOpened;
};

/** The sheets that may open over any screen, one a line. Each decides for itself when; they take turns. */
export const RootSheets = () => {
  const { showFeatureForRegion } = useAppFeatures();
  const word = useAppSelector(selectTempData);
  // Missing temporary data or a missing `pdp` counts as closed. Once seen, the flag outlives the
  // data, so clearing the store does not unmount the modal.
  const hasOrdered = useHasOpened(Boolean(word?.pdp));
  const hasRedeemed = useHasOpened(Boolean(word?.freeAudiobook));
  const hasDebugMenu = useHasOpened(useDebugMenu().showDebugMenu);
  return (
    <>
      {showFeatureForRegion("Reading Challenge 2025") ? <RateBookModal2025 /> : <RateBookModal />}
      <BirthdayMonthModal />
      <HolidayPopupCore />
      {hasOrdered && <AudiobookPurchaseCompleteModalExp131 />}
      {hasRedeemed && <FreeAudiobookRedemptionModalExp />}
      <Unskip />
      <UnskipSuccessModal />
      {hasDebugMenu && <DebugModal />}
    </>
  );
};
