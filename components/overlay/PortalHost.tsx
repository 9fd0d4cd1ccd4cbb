import { useSyncExternalStore, type PropsWithChildren } from "react";
import { ErrorBoundary } from "react-error-boundary";
import { SafeAreaProvider } from "react-native-safe-area-context";

import { reportCrash } from "../../data/analytics/crashReports";
import { ModalLayer } from "../../platform/screen/ModalLayer";
import { initialMetrics } from "../../platform/screen/initialMetrics";
import { LayerContext } from "./LayerContext";
import { overlays, type Layer } from "./overlays";

function Layers({ layers, children }: PropsWithChildren<{ layers: readonly Layer[] }>) {
  const [layer, ...above] = layers;
  if (!layer) return children;
  const { id, isOpen, content } = layer;
  // Left empty it would take every touch.
  const onError = (error: unknown) => {
    reportCrash(error);
    layer.onBack?.();
    overlays.hide(id);
    overlays.remove(id);
  };
  // Each lies inside the one below it: iPhones show no second one beside the first.
  return (
    <ModalLayer key={id} label={layer.label} isOpen={isOpen} onBack={() => layer.onBack?.()}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <ErrorBoundary fallback={null} resetKeys={[content]} onError={onError}>
          <LayerContext value={{ isOpen, onExited: () => overlays.remove(id) }}>{content}</LayerContext>
        </ErrorBoundary>
        <Layers layers={above}>{children}</Layers>
      </SafeAreaProvider>
    </ModalLayer>
  );
}

/**
 * Draws every dialog and sheet of the app. The root places one, after the screens and inside all providers.
 * What it is given, such as a toast, lies above them all.
 */
export function PortalHost({ children }: PropsWithChildren) {
  return <Layers layers={useSyncExternalStore(overlays.subscribe, overlays.get)}>{children}</Layers>;
}
