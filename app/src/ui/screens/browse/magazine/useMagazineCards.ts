import { litMagApi } from "@/api/litMagApi";
import { useAccount } from "@/providers/AccountProvider";
import { useClubRead } from "@/services/useClubRead";
import { useAppSelector } from "@/store";
import { selectCurrentCycle } from "@/store/slices/store";

export const useMagazineCards = () => {
  const policyId = useAccount()?.account?.litMagPolicy?.id;
  // A new month may bring a new issue.
  const month = useAppSelector(selectCurrentCycle)?.id;
  return useClubRead("magazineCards", litMagApi.getLitMagAllBooksCarousel, {
    asOf: month && `${month} ${policyId}`,
  });
};
