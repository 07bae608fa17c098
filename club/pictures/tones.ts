/**
 * Keeps named palettes of six colours in one record and reads the list of their names from it, so
 * a new palette needs only an entry there.
 */
export interface Tone {
  ground: string;
  deep: string;
  mid: string;
  light: string;
  accent: string;
  text: string;
}

/**
 * The six colours go by position and are all strings, so two in the wrong order still compile.
 */
const tone = (
  ground: string,
  deep: string,
  mid: string,
  light: string,
  accent: string,
  text: string,
): Tone => ({
  ground,
  deep,
  mid,
  light,
  accent,
  text,
});

export const tones: Record<string, Tone> = {
  dusk: tone("#33345F", "#1B1C38", "#8A5378", "#F0A58F", "#F6D6A8", "#FFF1DF"),
  lagoon: tone("#D7ECE6", "#0E4A52", "#2B8C8C", "#93CDBF", "#F28C5A", "#0B3A41"),
  ember: tone("#4A1520", "#2A0A12", "#A5322D", "#E8743B", "#F7C873", "#FFF1DC"),
  frost: tone("#E6EEF4", "#20405E", "#5F8FB4", "#B4D0E2", "#E4572E", "#17324A"),
  moss: tone("#233B2E", "#14241B", "#4F7F4E", "#A9C27E", "#EFE0A4", "#F7F3DC"),
  apricot: tone("#FBE0C6", "#7A3B2E", "#E9825A", "#F5B088", "#2F6F73", "#552720"),
  ochre: tone("#EDBB55", "#3B2A1A", "#B5651D", "#F7DC9B", "#1F4E5F", "#2E2013"),
  orchard: tone("#F3EEDB", "#2F4A2B", "#7FA14B", "#C5D389", "#C8372D", "#243A20"),
  midnight: tone("#131D3D", "#090E22", "#34529A", "#7C99DD", "#F4D35E", "#F0F3FF"),
  rouge: tone("#F7D4CF", "#6B1229", "#C22F4A", "#EE8A8A", "#1D2D50", "#5A0F22"),
  citrus: tone("#FFD34A", "#20323D", "#F26B38", "#FFEFB0", "#0E8C7F", "#1C2C36"),
  plum: tone("#42204F", "#29112F", "#86479A", "#CB98D4", "#F5B841", "#FCF0FF"),
};

/**
 * The names come in the order in which the record lists them, so moving an entry moves its index
 * here.
 */
export const toneNames = Object.keys(tones);
