import type { ComponentType } from "react";
import { fetchSharedFile } from "@/platform/lateFiles";

/** What the browser fetches when it is first shown. */
export interface LateFile<Props> {
  /** The component, once its file is here. */
  Content?: ComponentType<Props>;
  /** Gets the file; after a failure the next call asks again. */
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
