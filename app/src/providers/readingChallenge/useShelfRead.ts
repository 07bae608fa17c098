import { useReadingChallenge2024 } from "@/providers/ReadingChallenge2024Provider";
import { useClubRead } from "@/services/useClubRead";

/**
 * Reads the member's shelf for a page that treats their own books differently, then calls `readOn` for the page's
 * other data.
 */
export const useShelfRead = (page: string, isWanted: boolean, readOn?: () => Promise<void>) => {
  const { getReadingChallenge } = useReadingChallenge2024();
  const readShelf = async () => {
    const isLost = (await getReadingChallenge()) === false;
    await readOn?.();
    if (isLost) throw new Error("The club has not answered");
  };
  useClubRead(["shelf", page], readShelf, { isWanted });
};
