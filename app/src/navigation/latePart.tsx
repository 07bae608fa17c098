import { type ComponentType, useEffect, useState } from "react";
import { type LateFile, lateFile } from "@/navigation/lateFile";
import { logger } from "@/services/logger";

const pause = 3000;

type FilePartProps<Props> = { file: LateFile<Props>; props: Props };

/** At module level for the same reason as `FileScreen` in `ownFile.tsx`. */
const FilePart = <Props extends object>({ file, props }: FilePartProps<Props>) => {
  const [isHere, setIsHere] = useState(Boolean(file.Content));

  useEffect(() => {
    if (isHere) return;
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;
    const ask = async () => {
      try {
        await file.fetch();
        if (isWanted) setIsHere(true);
      } catch (e) {
        logger.warn("A part of the page did not load", e);
        if (isWanted) timer = setTimeout(ask, pause);
      }
    };
    void ask();
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [file, isHere]);

  return isHere && file.Content ? <file.Content {...props} /> : null;
};

/**
 * A part on or over a page, such as the player, whose file the browser fetches when the part is first rendered:
 * `latePart(async () => (await import("@/ui/...")).Player)`. Until the file has loaded the part renders nothing; a
 * failed fetch is retried. `fetch` gets the file ahead of time.
 */
export const latePart = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const file = lateFile(load);
  return Object.assign((props: Props) => <FilePart file={file} props={props} />, { fetch: file.fetch });
};
