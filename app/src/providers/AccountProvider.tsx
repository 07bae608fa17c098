export { useAccount, withAccount } from "@/providers/account/accountAccessors";
export {
  AccountContext,
  type AccountContextValue,
  type AccountEdit,
  type LitMagRenewal,
} from "@/providers/account/accountContext";
