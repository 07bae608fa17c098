import { type ComponentType, useEffect, useEffectEvent, useState } from "react";
import { type LateFile, lateFile } from "@/navigation/lateFile";
import { reloadPage } from "@/platform/restart";
import { logger } from "@/services/logger";
import { LoadingContent } from "@/ui/components/shared/LoadingContent";

/** Most files load faster than this, and a spinner would only flash. */
const quietTime = 300;

type FileScreenProps<Props> = { file: LateFile<Props>; props: Props };

/**
 * At module level, not inside `ownFile`: the React Compiler would move the closures of a component in there out of the
 * function, where `file` doesn't exist.
 */
const FileScreen = <Props extends object>({ file, props }: FileScreenProps<Props>) => {
  const [stage, setStage] = useState<"quiet" | "slow" | "failed" | "here">(file.Content ? "here" : "quiet");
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
      // After a release the old file may be gone. Loading the page anew gets the new version.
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
    if (!file.Content) void openFirst();
  }, [file]);

  if (stage === "here" && file.Content) return <file.Content {...props} />;
  if (stage === "quiet") return null;
  return <LoadingContent hasFailed={stage === "failed"} onRetry={retry} />;
};

/**
 * A screen that the browser fetches when it is first opened, in one file with the others of its area: `ownFile(async ()
 * => (await import("@/ui/screens/box/area")).Box)`. The bundler needs the path as a literal. `fetch` gets the file
 * ahead of time.
 */
export const ownFile = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const file = lateFile(load);
  return Object.assign((props: Props) => <FileScreen file={file} props={props} />, { fetch: file.fetch });
};
