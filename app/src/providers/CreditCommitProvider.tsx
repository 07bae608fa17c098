import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { accountHistoryApi } from "@/api/accountHistoryApi";
import { logger } from "@/services/logger";
import type { CreditCommitHistory } from "@/types";

const unknownHistory: CreditCommitHistory = { wasCreditCommitMember: false };

const CreditCommitContext = createContext(unknownHistory);

/** Whether the member's plan bound them to a number of paid months. Read once, for the page around which it stands. */
export const CreditCommitProvider = ({ children }: { children?: ReactNode }) => {
  const [history, setHistory] = useState(unknownHistory);
  useEffect(() => {
    accountHistoryApi
      .getCreditCommitHistory()
      .then((answer) => setHistory(answer ?? unknownHistory))
      .catch((error) => logger.error("Failed to fetch cc fail credit commit data:", error));
  }, []);
  return <CreditCommitContext.Provider value={history}>{children}</CreditCommitContext.Provider>;
};

export const useCreditCommit = () => useContext(CreditCommitContext);
