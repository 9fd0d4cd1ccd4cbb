// For callers outside the app: no screen uses it. The app's own appeals are in `data/config/`.

import { useEndpoint } from "../../../data/store/useEndpoint";

const none: readonly unknown[] = [];
const testimonials = "testimonials";

/** What readers say of the outlet. Without the type "list" nothing is asked. */
export function useTestimonialsHook({ type }: { type?: "list" } = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_ENTITIES_API", {
    id: testimonials,
    defaultData: none,
    isEnabled: type === "list",
    buildCall: () => ({ request: { query: { type: testimonials, limit: 1000, offset: 0 } } }),
  });
  return { isRefresh, testimonialsList: result, getTestimonialsList: refetch };
}
