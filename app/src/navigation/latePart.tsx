import { type ComponentType, useEffect, useState } from "react";
import { type LateFile, lateFile } from "@/navigation/lateFile";
import { logger } from "@/services/logger";

const pause = 3000;

type FilePartProps<Props> = { file: LateFile<Props>; props: Props };

/** At the top of the module for the same reason as the one of `ownFile`. */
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
 * Something that stands on or over a page, such as the player, and that the browser fetches when it is first drawn:
 * `latePart(async () => (await import("@/ui/...")).Player)`. The page goes on without it meanwhile, and a file that
 * was lost is asked for again until it comes. `fetch` gets it ahead of time.
 */
export const latePart = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const file = lateFile(load);
  return Object.assign((props: Props) => <FilePart file={file} props={props} />, { fetch: file.fetch });
};
