import { combineReducers } from "@reduxjs/toolkit";
import * as slices from "./slices";

export const rootReducer = combineReducers(slices);
