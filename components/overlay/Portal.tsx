import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useId, useLayoutEffect, type PropsWithChildren } from "react";

import { overlays } from "./overlays";

interface PortalProps extends PropsWithChildren {
  visible: boolean;
  label?: string;
  onBack?: () => void;
}

/**
 * Renders its children above all screens. They have the root's contexts and the screen's navigation, but not the
 * contexts that a screen provides: pass their values as props.
 */
export function Portal({ visible, label, onBack, children }: PortalProps) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  // A layout effect, so that text inputs in the content never show outdated text.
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
