import { useDispatch, useSelector } from "react-redux";
import { applyMiddleware, legacy_createStore } from "redux";
import { type ThunkAction, type ThunkDispatch, thunk } from "redux-thunk";
import { rootReducer } from "./rootReducer";

export type RootState = ReturnType<typeof rootReducer>;
export type AppAction = Parameters<typeof rootReducer>[1];

const middleware = applyMiddleware<ThunkDispatch<RootState, undefined, AppAction>>(thunk);

type Inspector = {
  __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: (enhancer: typeof middleware) => typeof middleware;
};

/** Development builds connect the store to Redux DevTools, if the browser has them. */
const showToInspector = __DEV__ ? (globalThis as Inspector).__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ : undefined;

/** Slices that `firstState` leaves out start with their own initial state. */
export const createAppStore = (firstState?: Partial<RootState>) =>
  legacy_createStore(rootReducer, firstState as never, showToInspector?.(middleware) ?? middleware);

export type AppStore = ReturnType<typeof createAppStore>;
export type AppDispatch = AppStore["dispatch"];
/** An asynchronous store operation; dispatching it yields its result. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, unknown, AppAction>;

export const store = createAppStore();

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
