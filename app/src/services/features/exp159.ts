/** The other variants of experiment 159 change nothing. */
export const isExp159On = (exp159: number) => exp159 === 1 || exp159 === 2;
