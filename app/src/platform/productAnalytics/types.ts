export type EventProperties = Record<string, unknown>;

export interface ProductAnalytics {
  /** Sends one named event with one flat record of properties. */
  track: (eventName: string, properties: EventProperties) => Promise<void>;
}
