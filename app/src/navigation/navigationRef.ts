import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** The app's one navigation container, for code that runs outside its screens. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
