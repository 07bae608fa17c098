/*
 * Holds the state of the debug menu and the API host it shows. On mount, two independent requests
 * start: one fetches the hosts to offer, the other checks the host stored earlier and applies it
 * if it answers. The host lives in a module variable that requests use and again in state, because
 * a changed variable doesn't render anything; both must be set together.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from "react";
import { apiHost as builtInApiHost, globalApiHost, setGlobalApiHost } from "@/api/apiHost";
import { developmentApi } from "@/api/developmentApi";
import { logger } from "@/services/logger";
import { stored } from "@/services/storedValues";
import { settings } from "@/settings";

type DebugMenu = {
  toggleDebugMenu: () => void;
  showDebugMenu: boolean;
  apiHost: string;
  setApiHost: (host: string) => void;
  resetApihost: () => void;
  /** The API hosts offered for picking. */
  runningCores: string[];
};

const DebugMenuContext = createContext<DebugMenu | null>(null);

/**
 * The testers' menu. It exists only in builds that name a development network, and there only while that
 * network answers: whoever chooses the host receives the member's token with every request.
 */
export const DebugMenuProvider = ({ children }: { children?: ReactNode }) => {
  const [isOpen, setIsOpen] = useState(false);
  // Undefined until the network has answered, which keeps the menu hidden even if it was toggled.
  // An empty list counts as an answer.
  const [runningCores, setRunningCores] = useState<string[]>();
  const [apiHost, showApiHost] = useState(globalApiHost);

  // Takes effect at once. The write only serves later starts, so its failure is logged and the
  // host stays chosen.
  const setApiHost = (host: string) => {
    setGlobalApiHost(host);
    showApiHost(host);
    stored.apiHost.write(host).catch((e) => logger.warn("TCL: setApiHost -> e", e));
  };

  useEffect(() => {
    if (!settings.developmentHostsUrl) return;
    developmentApi.getRunningHosts().then(
      (hosts) => setRunningCores([...hosts, ...settings.localDevelopmentHosts]),
      () => {},
    );
    const applyStoredHost = async () => {
      // Remembered before the two waits below, to notice a choice made during them.
      const hostAtStart = globalApiHost;
      const host = await stored.apiHost.read();
      if (!host || !(await developmentApi.isApiHost(host))) return;
      // A tester may have chosen another one meanwhile.
      if (globalApiHost !== hostAtStart) return;
      // Doesn't go through `setApiHost`, which would write back the value just read.
      setGlobalApiHost(host);
      showApiHost(host);
    };
    applyStoredHost().catch(() => {});
  }, []);

  return (
    <DebugMenuContext.Provider
      value={{
        toggleDebugMenu: () => setIsOpen((open) => !open),
        showDebugMenu: isOpen && runningCores !== undefined,
        apiHost,
        setApiHost,
        resetApihost: () => setApiHost(builtInApiHost),
        runningCores: runningCores ?? [],
      }}
    >
      {children}
    </DebugMenuContext.Provider>
  );
};

export const useDebugMenu = () => {
  const value = useContext(DebugMenuContext);
  if (!value) throw new Error("useDebugMenu must be used within a DebugMenuProvider");
  return value;
};
