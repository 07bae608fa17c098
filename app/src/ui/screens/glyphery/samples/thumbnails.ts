import type { Pdp } from "@/types";
import { BOOKTAG_DATA } from "./bookTags";

/** A book as lists hold it. */
export const thumbnail: Pdp = {
  abstract:
    "Two rival food trucks, one parking space and a city inspector with a very sweet tooth: enemies to lovers, with extra sauce.",
  audiobook: null,
  authors: ["Josie Calabrese"],
  badges: [BOOKTAG_DATA.debut],
  featuredImg: "",
  mainGenre: "Romance",
  pdpId: 1417,
  productType: "book",
  products: [
    {
      attributes: {},
      hasCaLicense: true,
      img: "DumplingsAtDusk_200x300",
      isInStock: true,
      productId: 1417,
    },
  ],
  title: "Dumplings at Dusk",
  url: "dumplings-at-dusk-1417",
  tessaronSuppress: false,
};

/** The same book with its recording. */
export const audiobookThumbnail = {
  ...thumbnail,
  audiobook: {
    coverImage: "DUMPLINGSATDUSK_AB.png",
    delayedDeliveryMessage: null,
    hasFuturePubDate: false,
  },
  url: "debut-authors/dumplings-at-dusk-1417",
} as Pdp;
