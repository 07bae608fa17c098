import { useMemo } from "react";
import { type AppThunk, useAppDispatch } from "@/store";

/** The creators as functions that also dispatch what they create. That of an operation yields its result. */
export type Bound<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Result extends AppThunk<infer Outcome> ? Outcome : Result
    : never;
};

type CreatorSet = Record<string, (...args: never[]) => unknown>;

/** Define `creators` outside the component. Otherwise every render makes new functions, and effects run again. */
export const useBound = <Creators extends CreatorSet>(creators: Creators) => {
  const dispatch = useAppDispatch();
  return useMemo(
    () =>
      Object.fromEntries(
        Object.entries(creators).map(([name, create]) => [
          name,
          (...args: never[]) => dispatch(create(...args) as AppThunk<unknown>),
        ]),
      ) as Bound<Creators>,
    [creators, dispatch],
  );
};
