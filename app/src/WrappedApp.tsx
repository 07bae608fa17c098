import { Text, View } from "react-native";

export const WrappedApp = () => (
  <View style={{ flex: 1, alignItems: "center", justifyContent: "center" }}>
    <Text>Readvane</Text>
  </View>
);
