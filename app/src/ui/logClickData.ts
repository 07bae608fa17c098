/** What a pressable control reports when it is pressed. */
export type LogClickData = { eventName: string; data?: Record<string, string> };
