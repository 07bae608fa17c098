import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { reloadPage } from "@/platform/restart";
import { logger } from "@/services/logger";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";

interface ScreenFile {
  /** The screen, once its file is here. */
  Screen?: ComponentType;
  fetch: () => Promise<void>;
}

/** Most files are here sooner; a spinner would only flash. */
const quietTime = 300;

/**
 * Stands at the top of the module, as the React Compiler moves closures out of components that are made inside
 * functions.
 */
const FileScreen = ({ file }: { file: ScreenFile }) => {
  const [stage, setStage] = useState<"quiet" | "slow" | "failed" | "here">(file.Screen ? "here" : "quiet");
  const [failures, setFailures] = useState(0);

  const open = async () => {
    const timer = setTimeout(() => setStage("slow"), quietTime);
    try {
      await file.fetch();
      setStage("here");
    } catch (e) {
      logger.warn("A part of the app did not load", e);
      setStage("failed");
      setFailures(failures + 1);
      // A newer version may have taken the file's place.
      if (failures > 0) void reloadPage();
    }
    clearTimeout(timer);
  };
  const retry = () => {
    setStage("quiet");
    void open();
  };

  const openFirst = useEffectEvent(open);
  useEffect(() => {
    if (!file.Screen) void openFirst();
  }, [file]);

  if (stage === "here" && file.Screen) return <file.Screen />;
  if (stage === "quiet") return null;
  return <LoadingContent hasFailed={stage === "failed"} onRetry={retry} />;
};

/**
 * A screen that the browser fetches when it is first opened, in one file with the others of its area:
 * `ownFile(async () => (await import("@/ui/screens/box/area")).Box)`. The path stands there in full, for the
 * bundler to see. `fetch` gets the file ahead of time.
 */
export const ownFile = (load: () => Promise<ComponentType>) => {
  const file: ScreenFile = {
    fetch: async () => {
      file.Screen ??= await load();
    },
  };
  return Object.assign(() => <FileScreen file={file} />, { fetch: file.fetch });
};
