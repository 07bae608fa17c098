import type { ComponentType } from "react";
import { fetchSharedFile } from "@/platform/lateFiles";

/** A component whose file the browser fetches when it is first shown. */
export interface LateFile<Props> {
  /** The component, once its file is here. */
  Content?: ComponentType<Props>;
  /** Fetches the file. After a failure the next call tries again. */
  fetch: () => Promise<void>;
}

export const lateFile = <Props>(load: () => Promise<ComponentType<Props>>) => {
  const file: LateFile<Props> = {
    fetch: async () => {
      if (file.Content) return;
      await fetchSharedFile();
      file.Content = await load();
    },
  };
  return file;
};
