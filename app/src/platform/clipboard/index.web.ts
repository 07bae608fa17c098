/** Copies by selecting a text on the page: browsers offer `navigator.clipboard` on HTTPS pages only. */
const copySelected = (text: string) => {
  const focused = document.activeElement as HTMLElement | null;
  const field = document.createElement("textarea");
  field.value = text;
  document.body.append(field);
  field.select();
  const isCopied = document.execCommand("copy");
  field.remove();
  focused?.focus();
  if (!isCopied) throw new Error("The browser refused to copy");
};

export const clipboard = {
  copy: async (text: string): Promise<void> =>
    navigator.clipboard ? navigator.clipboard.writeText(text) : copySelected(text),
};
