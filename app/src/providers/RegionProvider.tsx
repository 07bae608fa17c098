import { type ComponentType, createContext, type ReactNode, useContext } from "react";
import { device } from "@/platform/device";
import { useAccount } from "@/providers/AccountProvider";

export type Region = {
  canadaMode: boolean;
  /** The device's own country. */
  countryHeader: string;
  /** The country that prices and licensing follow. */
  regionCountryCode: string;
};

export const RegionContext = createContext<Region>({
  canadaMode: false,
  countryHeader: "US",
  regionCountryCode: "US",
});

export const RegionProvider = ({ children }: { children?: ReactNode }) => {
  const account = useAccount()?.account;
  const countryHeader = device.country();
  const regionCountryCode = account?.regionCountryCode || account?.countryCode || countryHeader;
  return (
    <RegionContext.Provider
      value={{ canadaMode: regionCountryCode === "CA", countryHeader, regionCountryCode }}
    >
      {children}
    </RegionContext.Provider>
  );
};

export const useRegion = () => {
  const { canadaMode, countryHeader } = useContext(RegionContext);
  return { canadaMode, countryHeader };
};

/** Whether the member or the region is Canadian. */
export const useIsCanadian = () => {
  const { canadaMode } = useRegion();
  return useAccount()?.account?.countryCode === "CA" || canadaMode;
};

type RegionProps = ReturnType<typeof useRegion>;

/** Passes the region as props, which override the caller's props of the same names. */
export const withRegion =
  <Props extends Partial<RegionProps>>(Wrapped: ComponentType<Props>) =>
  (props: Omit<Props, keyof RegionProps>) => {
    const region = useRegion();
    return <Wrapped {...({ ...props, ...region } as Props)} />;
  };
