import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { useContext, useEffect, useId, useLayoutEffect, type PropsWithChildren } from "react";

import { overlays } from "./overlays";

interface PortalProps extends PropsWithChildren {
  visible: boolean;
  label?: string;
  onBack?: () => void;
}

/**
 * Renders its children above all screens. The children can use the screen's navigation and the contexts of the app's
 * root, but no other contexts of the screen: pass those values as props.
 */
export function Portal({ visible, label, onBack, children }: PortalProps) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  // After a keystroke, a normal effect would update a text input in the content too late, and the old text would flash.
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
