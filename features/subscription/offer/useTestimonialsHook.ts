// For callers outside the app: no screen uses it. The app's own texts are in `data/config/`.

import { useEndpoint } from "../../../data/store/useEndpoint";

const none: readonly unknown[] = [];
const testimonials = "testimonials";

/** Returns testimonials. With `type` "list", fetches them on mount. */
export function useTestimonialsHook({ type }: { type?: "list" } = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_ENTITIES_API", {
    id: testimonials,
    defaultData: none,
    isEnabled: type === "list",
    buildCall: () => ({ request: { query: { type: testimonials, limit: 1000, offset: 0 } } }),
  });
  return { isRefresh, testimonialsList: result, getTestimonialsList: refetch };
}
