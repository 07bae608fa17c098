import AsyncStorage from "@react-native-async-storage/async-storage";
import { keyValueStore } from ".";

test("the sign-in token never reaches the plain store, and reads, lists and goes like any other key", async () => {
  await keyValueStore.setItem("token", "secret");
  await keyValueStore.setItem("accountId", "101");

  expect(await AsyncStorage.getAllKeys()).toEqual(["accountId"]);
  expect(await keyValueStore.getItem("token")).toBe("secret");
  expect(await keyValueStore.getAllKeys()).toEqual(["accountId", "token"]);

  await keyValueStore.removeItem("token");
  expect(await keyValueStore.getItem("token")).toBeNull();
  expect(await keyValueStore.getAllKeys()).toEqual(["accountId"]);
});
