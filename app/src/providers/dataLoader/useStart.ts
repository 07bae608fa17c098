import { useContext, useEffect, useRef, useState } from "react";
import { apiClient } from "@/api/apiClient";
import { storeSettingsApi } from "@/api/storeSettingsApi";
import { AppStatusContext } from "@/providers/AppStatusProvider";
import { readStartAhead } from "@/providers/dataLoader/readStartAhead";
import { retryWhile } from "@/providers/dataLoader/retryWhile";
import type { useClubLoad } from "@/providers/dataLoader/useClubLoad";
import { logger } from "@/services/logger";

/** "offline": the app was opened without a connection, and the member isn't signed in yet. */
type Stage = "loading" | "offline" | "open";

/** After this time without a response a start shows "Try again". */
const PATIENCE_MS = 20_000;

/** Signs in and loads the club when the app starts, and each time that the connection changes, until it succeeds. */
export const useStart = (
  { loadAll, signIn, loadFor, forgetPendingLoad }: ReturnType<typeof useClubLoad>,
  catchUp: () => Promise<unknown>,
) => {
  const { connectionStatus, checkConnection } = useContext(AppStatusContext);
  const { isConnected } = connectionStatus;
  const [stage, setStage] = useState<Stage>("loading");
  const [hasFailed, setHasFailed] = useState(false);
  /** `opened` is the connection for which the start has succeeded. */
  const connects = useRef({ runs: 0, connection: 0, opened: 0 });

  const connectOnce = async (connection: number) => {
    await checkConnection();
    if (isConnected) {
      const isEmergency = await storeSettingsApi.isInEmergencyMode();
      // Another run has opened the app already. A second sign-in would load everything again while the member uses
      // the app.
      if (connects.current.opened === connection) return;
      if (isEmergency) await loadAll();
      else if (stage === "open") await catchUp();
      else await loadFor((await signIn()).isSignedIn);
    }
    if (isConnected && connection === connects.current.connection) {
      connects.current.opened = connection;
      setStage("open");
    } else if (isConnected !== undefined) setStage((held) => (held === "loading" ? "offline" : held));
  };

  const connect = async () => {
    const run = ++connects.current.runs;
    const { connection } = connects.current;
    const isWanted = () => run === connects.current.runs && connects.current.opened !== connection;
    setHasFailed(false);
    const patience = setTimeout(() => isWanted() && setHasFailed(true), PATIENCE_MS);
    try {
      await retryWhile(() => connectOnce(connection), isWanted);
    } catch (e) {
      logger.warn("TCL: DataLoader -> connect -> e", e);
      if (!isWanted()) return;
      setHasFailed(true);
      // An app that was opened offline treats the member as a visitor until a sign-in succeeds.
      if (isConnected) setStage((held) => (held === "offline" ? "open" : held));
    } finally {
      clearTimeout(patience);
    }
  };

  /** Starts again without the pending responses, which may be lost. The earlier run may still open the app first. */
  const connectAnew = () => {
    apiClient.forgetAhead();
    forgetPendingLoad();
    // Without a connection the new run would wait for these requests until they fail.
    if (isConnected) readStartAhead().catch(() => {});
    return connect();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the connection starts a run
  useEffect(() => {
    connects.current.connection += 1;
    // `Initialize` has already sent the requests of a start that was connected from the beginning.
    void (isConnected === false || stage === "offline" ? connectAnew() : connect());
  }, [isConnected]);

  return { stage, hasFailed, connectAnew };
};
