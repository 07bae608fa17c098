/*
 * Holds the pages of the tutorial as plain data and exports the list that fits the platform: four
 * pages on iOS, three elsewhere. The choice is made once, when the module loads.
 */
import { Platform } from "react-native";

export type TutorialPage = {
  /**
   * The first page has a headline and no image, the others an image and no headline, so whoever
   * draws a page must cope without either.
   */
  image?: string;
  headline?: string;
  dek: string;
  /** In place of `dek` for members who see the loyalty tiers. */
  loyaltyDek?: string;
  actionCopy: string;
  /**
   * The filter below drops a page by this flag and not by its position, so the pages can be
   * reordered freely.
   */
  asksForNotifications?: boolean;
};

const pages: TutorialPage[] = [
  {
    headline: "Hey there!",
    dek: "Welcome to the app for page-turners, heart-stoppers, and up-all-nighters. Your new favorite book could be right here.",
    actionCopy: "Let’s do this",
  },
  {
    image: "icons/notification.svg",
    dek: "Before you start, make sure to enable push notifications so you’ll know about our monthly picks as soon as possible.",
    actionCopy: "Got it",
    asksForNotifications: true,
  },
  {
    image: "gift/G2M/g2mbook_sparkle.svg",
    dek: "Pick your book and add-ons starting on the first of the month. And yes, you can skip directly from the app. We got you.",
    actionCopy: "Sounds great",
  },
  {
    image: "icons/tealcrate.svg",
    dek: "When you’ve chosen your books, you can ship your box and track BFF progress with just one tap. Ready to get started?",
    loyaltyDek:
      "When you’ve chosen your books, you can ship your box and track your Relationship Status with just one tap. Ready to get started?",
    actionCopy: "So pumped",
  },
];

/** Only iOS has a permission to ask for. */
export const tutorialPages =
  Platform.OS === "ios" ? pages : pages.filter((page) => !page.asksForNotifications);
