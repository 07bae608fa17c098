/** Whether animations of opacity and position can run beside the JavaScript thread. */
export const nativeDriver = true;
