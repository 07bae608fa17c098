import { files } from "@/platform/files";
import type { DownloadStatus } from "@/types";

/** The reasons for a failed download, as the `message` of its status. */
export const DownloadErrors = {
  NOT_ENOUGH_SPACE: "Not enough space",
  CORRUPT_FILES: "Local files are corrupted",
  QUEUE_FAILED: "Failed to queue download",
} as const;

export const ONE_GB_IN_BYTES = 1_000_000_000;

export const hasGbAvailable = async () => (await files.df()) > ONE_GB_IN_BYTES;

export const failedDownload = (message: string): DownloadStatus => ({
  status: "failed",
  progress: 0,
  bytesReceived: 0,
  totalBytes: 0,
  message,
});
