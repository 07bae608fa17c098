import { useAppNavigation } from "@/navigation/useAppNavigation";
import { Link } from "@/ui/elements/navigation/Link";

export const NotNow = () => {
  const { goHome } = useAppNavigation();
  return (
    <Link type="center" size={16} bottom={20} onPress={goHome}>
      Not now
    </Link>
  );
};
