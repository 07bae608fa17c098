import { createContext, type ReactNode, useContext } from "react";

interface ReadingChallenge2024ContextValue {
  /** Reads the challenge's rewards again. */
  getRCRewards: () => Promise<void>;
}

const ReadingChallenge2024Context = createContext<ReadingChallenge2024ContextValue>({
  getRCRewards: async () => {},
});

export const ReadingChallenge2024Provider = ({ children }: { children?: ReactNode }) => children;

export const useReadingChallenge2024 = () => useContext(ReadingChallenge2024Context);
