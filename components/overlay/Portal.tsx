import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useId, useLayoutEffect, type PropsWithChildren } from "react";

import { overlays } from "./overlays";

interface PortalProps extends PropsWithChildren {
  visible: boolean;
  label?: string;
  onBack?: () => void;
}

/**
 * Draws its content over all screens. There it sees the contexts of the root and the navigation of its screen, but no
 * context that a screen provides: hand such values on as properties.
 */
export function Portal({ visible, label, onBack, children }: PortalProps) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  // Before the next picture, so that a text field in it never shows an old text.
  useLayoutEffect(() => {
    if (!visible) return overlays.hide(id);
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    overlays.show({ id, label, onBack, content });
  }, [id, visible, label, onBack, navigation, route, children]);

  useEffect(() => () => overlays.hide(id), [id]);

  return null;
}
