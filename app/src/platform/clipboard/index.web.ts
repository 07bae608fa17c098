export const clipboard = {
  copy: async (text: string): Promise<void> => navigator.clipboard.writeText(text),
};
