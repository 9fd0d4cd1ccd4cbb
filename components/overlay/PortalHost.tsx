import { useSyncExternalStore, type PropsWithChildren } from "react";
import { ErrorBoundary } from "react-error-boundary";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { reportCrash } from "../../data/analytics/crashReports";
import { ModalLayer } from "../../platform/screen/ModalLayer";
import { initialMetrics } from "../../platform/screen/initialMetrics";
import { LayerContext } from "./LayerContext";
import { overlays, type Layer } from "./overlays";

function Layers({ layers, children }: PropsWithChildren<{ layers: readonly Layer[] }>) {
  const [layer, ...layersAbove] = layers;
  if (!layer) return children;
  const { id, isOpen, content } = layer;
  // Removes the layer, because an empty layer would block all touches.
  const onError = (error: unknown) => {
    reportCrash(error);
    layer.onBack?.();
    overlays.hide(id);
    overlays.remove(id);
  };
  // iOS can't present a second modal next to an open one, so each layer is nested in the layer below.
  return (
    <ModalLayer key={id} label={layer.label} isOpen={isOpen} onBack={() => layer.onBack?.()}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <ErrorBoundary fallback={null} resetKeys={[content]} onError={onError}>
          <LayerContext value={{ isOpen, onExited: () => overlays.remove(id) }}>{content}</LayerContext>
        </ErrorBoundary>
        <Layers layers={layersAbove}>{children}</Layers>
      </SafeAreaProvider>
    </ModalLayer>
  );
}

/**
 * Renders all dialogs, sheets and menus of the app. Mount this component once, after the screens and inside all
 * providers. Its children, such as toasts, appear above the dialogs, sheets and menus.
 */
export function PortalHost({ children }: PropsWithChildren) {
  return <Layers layers={useSyncExternalStore(overlays.subscribe, overlays.get)}>{children}</Layers>;
}
