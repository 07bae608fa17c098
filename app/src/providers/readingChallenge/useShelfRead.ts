import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useClubRead } from "@/services/useClubRead";

/** Brings the member's shelf up to date for a page that tells their own books from the others, and reads on from there. */
export const useShelfRead = (page: string, isWanted: boolean, readOn?: () => Promise<void>) => {
  const { getReadingChallenge } = useReadingChallenge2024();
  const readShelf = async () => {
    const isLost = (await getReadingChallenge()) === false;
    await readOn?.();
    if (isLost) throw new Error("The club has not answered");
  };
  useClubRead(["shelf", page], readShelf, { isWanted });
};
