export * from "./textComponents";
