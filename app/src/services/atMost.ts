/** Waits for a task, but no longer than this. The task itself goes on. */
export const atMost = async (seconds: number, task: Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, seconds * 1000);
  });
  try {
    await Promise.race([task, patience]);
  } finally {
    clearTimeout(timer);
  }
};
