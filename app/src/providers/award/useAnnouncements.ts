/*
 * Holds the award's finalists, perk texts and pictures, which start as placeholders until a getter
 * is called. Each getter sets its state only after the request has succeeded, so a failure reaches
 * the caller and changes nothing.
 */
import { useState } from "react";
import { yrvnApi } from "@/api/yrvnApi";
import type { YrvnFinalist } from "@/types";
import { filledIn } from "./filledIn";
import { noFinalists, noPerkCopy } from "./yrvnContext";

export const AWARD_YEAR = 2024;

/** The URL of the perk's pictures until they are read. */
export const NOT_LOADED = "not_empty";

/**
 * Sorts a copy, as `sort` works in place. Books that aren't winners keep their order.
 */
const sortForWinners = (books: YrvnFinalist[]) =>
  [...books].sort((a, b) => Number(b.isWinner === true) - Number(a.isWinner === true));

/** The award's finalists and texts, the same for everybody. */
export const useAnnouncements = () => {
  const [yrvnFinalists, setFinalists] = useState(noFinalists);
  const [bffShipsFreeYrvnData, setPerkCopy] = useState(noPerkCopy);
  const [bffShipsFreeYrvnImages, setPerkImages] = useState({ ios: NOT_LOADED, android: NOT_LOADED });
  return {
    yrvnFinalists,
    winnerSortedFinalists: yrvnFinalists.books,
    bffShipsFreeYrvnData,
    bffShipsFreeYrvnImages,
    getYrvnFinalists: async (year: number) => {
      // Starts from the empty record, not the held one, so no field of another year is left over.
      const record = filledIn(noFinalists, await yrvnApi.getFinalists(year));
      setFinalists({ ...record, books: sortForWinners(record.books ?? []) });
    },
    getBffShipsFreeYrvnImages: async () => {
      const images = await yrvnApi.getBffShipsFreeYrvnImages(AWARD_YEAR);
      // Fields that the response lacks keep their held values.
      setPerkImages((held) => filledIn(held, images));
    },
    getBffShipsFreeYrvnData: async () => {
      const copy = await yrvnApi.getBffShipsFreeYrvnData(AWARD_YEAR);
      setPerkCopy((held) => filledIn(held, copy));
    },
  };
};
