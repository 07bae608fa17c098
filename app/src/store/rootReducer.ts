/*
 * Builds the root state with one key per reducer exported from `./slices`.
 */
import { combineReducers } from "redux";
import * as slices from "./slices";

export const rootReducer = combineReducers(slices);
