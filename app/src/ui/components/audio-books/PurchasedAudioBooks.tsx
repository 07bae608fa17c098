/** Stand-in: the member's audiobooks with their downloads. */

type PurchasedAudioBooksProps = {
  isOnline: boolean;
  setShowOffLineToast: (isShown: boolean) => void;
  limit?: number;
};

export const PurchasedAudioBooks = (_props: PurchasedAudioBooksProps) => null;
