import { CommonLoader } from "../../../components/loading/CommonLoader";
import { useWindowSizes } from "../../../theme/useWindowSizes";

/** While a payment is under way nothing else can be done with the cart. */
export function Loading() {
  const { hp } = useWindowSizes();
  return <CommonLoader height={hp(100)} />;
}
