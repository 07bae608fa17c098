import { configureStore, type ThunkAction } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { rootReducer } from "./rootReducer";

export type RootState = ReturnType<typeof rootReducer>;
export type AppAction = Parameters<typeof rootReducer>[1];

export const createAppStore = (preloadedState?: Partial<RootState>) =>
  configureStore({
    reducer: rootReducer,
    // A slice that is left out starts with its own first value.
    preloadedState: preloadedState as never,
    devTools: __DEV__,
    // Hand-over records carry callbacks and dates.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });

export type AppStore = ReturnType<typeof createAppStore>;
export type AppDispatch = AppStore["dispatch"];
/** An asynchronous store operation; dispatching it yields its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, AppAction>;

export const store = createAppStore();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
