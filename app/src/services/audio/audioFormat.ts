const twoDigits = (number: number) => String(number).padStart(2, "0");

type TimeFormat = "hms" | "h:m:s" | "hm" | "hrmim";

/** A length of time; what is left of a second is dropped. "hms" gives "01h 02m 05s". */
export const setTimeDisplay = (seconds: number, format: TimeFormat = "hms") => {
  const whole = Math.max(0, Math.floor(seconds));
  const hours = Math.floor(whole / 3600);
  const h = twoDigits(hours);
  const m = twoDigits(Math.floor((whole % 3600) / 60));
  const s = twoDigits(whole % 60);
  switch (format) {
    case "hms":
      return `${hours ? `${h}h ` : ""}${m}m ${s}s`;
    case "h:m:s":
      return `${hours ? `${h}:` : ""}${m}:${s}`;
    case "hm":
      return `${h}h ${m}m`;
    case "hrmim":
      return `${hours ? `${hours}  hr, ` : ""}${m} min`;
    default:
      return `${m}m ${s}`;
  }
};

/** "1.2GB" or "987MB", cut and not rounded. */
export const formatFileSize = (bytes?: number | string | null) => {
  const digits = String(bytes ?? "");
  if (!digits) return "";
  if (digits.length > 9) return `${digits.slice(0, -9)}.${digits.at(-9)}GB`;
  return `${digits.slice(0, -6) || "0"}MB`;
};

/** "1h 2m". More than half a minute is rounded up, but never carried over into the hours: 3599 s are "60m". */
export const setRunTime = (seconds: number) => {
  const hours = Math.floor(seconds / 3600);
  const rest = Math.floor(seconds % 60);
  const minutes = Math.floor((seconds % 3600) / 60) + (rest > 30 ? 1 : 0);
  return [hours > 0 && `${hours}h`, minutes > 0 && `${minutes}m`].filter(Boolean).join(" ");
};

/** The slug of an audiobook's page on the club's website, as events report it. */
export const getAudiobookURL = (title: string, id: number | string) => {
  const words = title
    .toLowerCase()
    .replace(/<\/?[^>]+(>|$)/g, "")
    .replace(/&.*?;/g, "")
    .replace(/['’&.]/g, "")
    .split(/[^a-z0-9]+/)
    .filter(Boolean);
  return `${words.join("-").slice(0, 80)}-${id}`;
};

const SHOWN_AUTHORS = 3;

/** "Ann", "Ann and Bo", "Ann, Bo, Cy & more". */
export const formatAuthors = (names: string[] = []) =>
  names.length > 2 ? `${names.slice(0, SHOWN_AUTHORS).join(", ")} & more` : names.join(" and ");
