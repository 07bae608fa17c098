import { useEffect, useState } from "react";
import { files } from ".";

/**
 * The URL from which a picture or sound can be loaded. A web URL stays as it is. A file on the device, named by its
 * absolute path, has no URL until it is opened.
 */
export const useFileAddress = (file: string | undefined) => {
  const [opened, setOpened] = useState<{ file: string; address: string }>();
  const isOnDevice = !!file?.startsWith("/");

  useEffect(() => {
    if (!file || !isOnDevice) return;
    let isShown = true;
    let close = () => {};
    const show = async () => {
      const open = await files.open(file);
      if (!isShown) return open.close();
      close = open.close;
      setOpened({ file, address: open.address });
    };
    // Without the file there is no picture.
    show().catch(() => {});
    return () => {
      isShown = false;
      close();
    };
  }, [file, isOnDevice]);

  if (!isOnDevice) return file;
  return opened && opened.file === file ? opened.address : undefined;
};
