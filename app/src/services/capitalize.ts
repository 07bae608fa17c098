/** Unlike most functions of this name it leaves the rest of the text as it is. */
export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Begins every word with a capital. */
export const capitalizeAll = (text: string) => text.split(" ").map(capitalize).join(" ");
