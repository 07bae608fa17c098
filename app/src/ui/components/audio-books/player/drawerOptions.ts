/*
 * Builds the rows of the player's drawers for speed, sleep timer and chapters, each with a text to
 * show and a value to hand back.
 */
import { setTimeDisplay } from "@/services/audio/audioFormat";
import type { PlaylistTrack, SleepOption, SpeedOption } from "@/types";

/** A row of a drawer. */
export interface DrawerOption<Value = number | string> {
  option: string;
  value: Value;
  /** Shown in grey at the right. */
  optionDetail?: string;
  /** Undoes the choice. */
  type?: "reset";
  indentLevel?: number;
  disabled?: boolean;
}

/**
 * Text and value come from the same number, so they can't differ: 1.2 gives "1.2x".
 */
export const speedSelectOptions: SpeedOption[] = [0.5, 0.8, 1, 1.2, 1.5, 2].map((value) => ({
  option: `${value}x`,
  value,
}));

/**
 * Values are minutes, so "2 Hours" is 120. The 0 marks the row that cancels.
 */
export const sleepSelectOptions: SleepOption[] = [
  { option: "15 Minutes", value: 15 },
  { option: "30 Minutes", value: 30 },
  { option: "1 Hour", value: 60 },
  { option: "2 Hours", value: 120 },
  { option: "Cancel sleep timer", value: 0, type: "reset" },
];

/**
 * A chapter is identified by its `url`, not by its index.
 */
export const chapterOptions = (tracks: PlaylistTrack[]): DrawerOption<string>[] =>
  tracks.map(({ title, chapterTime, url, indentLevel, isPlayable }) => ({
    option: title,
    optionDetail: chapterTime ? setTimeDisplay(Number(chapterTime), "h:m:s") : undefined,
    value: url,
    indentLevel,
    disabled: !isPlayable,
  }));
