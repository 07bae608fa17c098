import { useMemo } from "react";
import { type AppThunk, useAppDispatch } from "@/store";

/** Building an action or an operation and dispatching it, in one call; an operation yields its result. */
export type Bound<Creators> = {
  [Name in keyof Creators]: Creators[Name] extends (...args: infer Args) => infer Result
    ? (...args: Args) => Result extends AppThunk<infer Outcome> ? Outcome : Result
    : never;
};

type CreatorSet = Record<string, (...args: never[]) => unknown>;

/** The creators must be a constant set: the bound functions then stay the same from drawing to drawing. */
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
