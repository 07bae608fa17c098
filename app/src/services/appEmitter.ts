import type { PlayerEvent } from "@/types";

type Listener<Payload> = (payload: Payload) => void;

/** The events with a typed payload. Any other event has a plain record. */
interface AppEvents extends PlayerEvent {
  authenticationError: { errorMessage: string };
  /** A screen opens, for example by a link. Open sheets would cover it, so they close. */
  leaveSheets: Record<string, never>;
  /** The account has a notice, such as a cancelled membership, which takes the place of the whole app. */
  accountNotice: Record<string, never>;
}
type PayloadOf<Name extends string> = Name extends keyof AppEvents
  ? AppEvents[Name]
  : Record<string, unknown>;

const listeners = new Map<string, Set<Listener<never>>>();

/** The process-wide event channel. `emit` calls every listener before it returns. */
export const appEmitter = {
  /** Yields the function that removes the listener again. */
  on: <Name extends string>(name: Name, listener: Listener<PayloadOf<Name>>) => {
    const registered = listeners.get(name) ?? new Set();
    listeners.set(name, registered.add(listener));
    return () => appEmitter.off(name, listener);
  },
  off: <Name extends string>(name: Name, listener: Listener<PayloadOf<Name>>) => {
    listeners.get(name)?.delete(listener);
  },
  emit: <Name extends string>(name: Name, payload: PayloadOf<Name>) => {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<PayloadOf<Name>>)(payload);
  },
};
