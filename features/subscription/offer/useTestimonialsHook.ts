// This hook is only exported for other projects that import this code. No screen of this app shows testimonials.

import { useEndpoint } from "../../../data/store/useEndpoint";

const emptyList: readonly unknown[] = [];
const ENTITY_TYPE = "testimonials";

/** Returns testimonials. With `type` "list", fetches them on mount. */
export function useTestimonialsHook({ type }: { type?: "list" } = {}) {
  const { result, refetch, isRefresh } = useEndpoint("GET_ENTITIES_API", {
    id: ENTITY_TYPE,
    defaultData: emptyList,
    isEnabled: type === "list",
    buildCall: () => ({ request: { query: { type: ENTITY_TYPE, limit: 1000, offset: 0 } } }),
  });
  return { isRefresh, testimonialsList: result, getTestimonialsList: refetch };
}
