import "react-native-gesture-handler";
import { registerRoot } from "@/platform/root";
import { WrappedApp } from "@/WrappedApp";

registerRoot("readvane", WrappedApp);
