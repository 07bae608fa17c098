import { Platform } from "react-native";

/** Whether a book comes as one archive, which has to be unpacked first; else each chapter comes by itself. */
export const hasArchiveDownloads = Platform.OS !== "ios";
