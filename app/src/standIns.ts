/**
 * Modules that lie in their final place but do only what their callers need today. Whoever builds the real one
 * takes its line out; the list ends empty.
 */
export const standIns: { module: string; standsFor: string }[] = [
  { module: "@/providers/AppSettingsProvider", standsFor: "the audio settings of the device" },
  { module: "@/providers/PlayerContextProvider", standsFor: "the audio player's state" },
  { module: "@/providers/AudiobooksProvider", standsFor: "the library of purchased audiobooks" },
  { module: "@/providers/PodcastProvider", standsFor: "the podcast episodes and what was played" },
  { module: "@/providers/PodcastsLibraryProvider", standsFor: "the stored podcast episodes" },
  {
    module: "@/providers/NotificationsProvider",
    standsFor: "the notices of finished downloads and purchases",
  },
  { module: "@/providers/YrvnProvider", standsFor: "the annual award: finalists, ballot and votes" },
  {
    module: "@/ui/components/audio-books/AudioPlayer",
    standsFor: "the mini player and the full-screen player",
  },
  { module: "@/services/audio/PlaybackService", standsFor: "the remote controls of the audio player" },
  {
    module: "@/ui/components/loyalty/LoyaltyTierConfModal",
    standsFor: "the walk through the benefits of a new tier",
  },
  {
    module: "@/ui/containers/dynamicHome/CardWrapper",
    standsFor: "rich text and reactions in the cards of the home feed",
  },
  { module: "@/ui/components/audio-books/AudioBookCTABlock", standsFor: "buying and playing an audiobook" },
  {
    module: "@/ui/components/audio-books/HardcoverLinkedAudiobookBlock",
    standsFor: "the way from a hardcover to its audiobook",
  },
  { module: "@/ui/screens/loyalty/YrvnHeaderCallout", standsFor: "the way into the annual award" },
  { module: "@/ui/screens/home/DynamicHomeExp", standsFor: "the home feed" },
  { module: "@/ui/screens/home/PostCycleSurveyTriggerExp125", standsFor: "the way into the month's survey" },
  { module: "@/ui/screens/home/BookshelfHighlightModal", standsFor: "the introduction of the bookshelf" },
  { module: "@/ui/screens/home/BirthdayMonthModal", standsFor: "the question for the birthday" },
  { module: "@/ui/screens/home/HolidayPopupCore", standsFor: "the holiday offer" },
  { module: "@/ui/screens/loyalty/FreeYrvnModal", standsFor: "the offer of a free award finalist" },
  { module: "@/ui/screens/bookshelf/RateBookModal", standsFor: "rating a book, 2024 form" },
  { module: "@/ui/screens/bookshelf/RateBookModal2025", standsFor: "rating a book, 2025 form" },
  { module: "@/ui/screens/listen/AudioBooks", standsFor: "the plain Listen page" },
  {
    module: "@/ui/screens/listen/AudiobookPurchaseCompleteModalExp131",
    standsFor: "the thanks for an audiobook",
  },
  {
    module: "@/ui/elements/shared/OutsidePressRoot",
    standsFor: "closing the reaction menu on a press beside it",
  },
  { module: "@/ui/components/billing/BillingFieldset", standsFor: "the card's fields in the payment window" },
  { module: "@/ui/components/billing/EditShipping", standsFor: "the address form in its window" },
  {
    module: "@/ui/components/billing/useAutoRenewFinePrint",
    standsFor: "the renewal terms under a purchase",
  },
];
