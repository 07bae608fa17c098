import "react-native-gesture-handler";
import { registerRootComponent } from "expo";
import { WrappedApp } from "@/WrappedApp";

registerRootComponent(WrappedApp);
