import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { logger } from "@/services/logger";
import type { CreditCommitHistory } from "@/types";

const unknownHistory: CreditCommitHistory = { wasCreditCommitMember: false };

const CreditCommitContext = createContext({ history: unknownHistory, isRead: false });

/** Whether the member's plan bound them to a number of paid months. Reads it once, when its page mounts. */
export const CreditCommitProvider = ({ children }: { children?: ReactNode }) => {
  const [commitment, setCommitment] = useState({ history: unknownHistory, isRead: false });
  useEffect(() => {
    accountHistoryApi
      .getCreditCommitHistory()
      .catch((error) => logger.error("Failed to fetch cc fail credit commit data:", error))
      .then((answer) => setCommitment({ history: answer || unknownHistory, isRead: true }));
  }, []);
  return <CreditCommitContext.Provider value={commitment}>{children}</CreditCommitContext.Provider>;
};

export const useCreditCommit = () => useContext(CreditCommitContext).history;

/** Whether the request has ended, even with an error. From then on the offered plan doesn't change any more. */
export const useIsCreditCommitRead = () => useContext(CreditCommitContext).isRead;
