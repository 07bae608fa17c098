import { useState } from "react";
import { latePart } from "@/navigation/latePart";
import { useDebugMenu } from "@/providers/DebugMenuProvider";
import { useAppFeatures } from "@/services/features/useAppFeatures";
import { AudiobookPurchaseCompleteModalExp131 } from "@/ui/components/audio-books/AudiobookPurchaseCompleteModalExp131";
import { FreeAudiobookRedemptionModalExp } from "@/ui/components/audio-books/FreeAudiobookRedemptionModal";
import { RateBookModal } from "@/ui/screens/bookshelf/RateBookModal";
import { RateBookModal2025 } from "@/ui/screens/bookshelf/RateBookModal2025";
import { BirthdayMonthModal } from "@/ui/screens/home/BirthdayMonthModal";
import { HolidayPopupCore } from "@/ui/screens/home/HolidayPopupCore";
import { Unskip } from "@/ui/screens/selections/Unskip";
import { UnskipSuccessModal } from "@/ui/screens/selections/UnskipSuccessModal";

const DebugModal = latePart(async () => (await import("@/ui/screens/debug/DebugModal")).DebugModal);

/** A sheet stays once it has been open, so that it can slide away. */
const useHasOpened = (isOpen: boolean) => {
  const [hasOpened, setHasOpened] = useState(isOpen);
  if (isOpen && !hasOpened) setHasOpened(true);
  return hasOpened;
};

/** The sheets that may open over any screen, one a line. Each decides for itself when; they take turns. */
export const RootSheets = () => {
  const { showFeatureForRegion } = useAppFeatures();
  const hasDebugMenu = useHasOpened(useDebugMenu().showDebugMenu);
  return (
    <>
      {showFeatureForRegion("Reading Challenge 2025") ? <RateBookModal2025 /> : <RateBookModal />}
      <BirthdayMonthModal />
      <HolidayPopupCore />
      <AudiobookPurchaseCompleteModalExp131 />
      <FreeAudiobookRedemptionModalExp />
      <Unskip />
      <UnskipSuccessModal />
      {hasDebugMenu && <DebugModal />}
    </>
  );
};
