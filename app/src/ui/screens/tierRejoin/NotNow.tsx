import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Link } from "@/ui/elements/navigation/Link";

/** Leaves the purchase. Does nothing while the member pays. */
export const NotNow = ({ isOff = false }: { isOff?: boolean }) => {
  const { goHome } = useAppNavigation();
  return (
    <Link type="center" size={16} bottom={20} onPress={() => !isOff && goHome()}>
      Not now
    </Link>
  );
};
