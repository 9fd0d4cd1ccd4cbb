import { useEffect } from "react";

import { ON_UNMOUNT, useDashboardHoc, useQuery, type Failure } from "../../data/store";
import { getField } from "../../data/store/plainObject";
import type { PickedImage } from "../../platform/device/toPickedImage";

interface Callbacks {
  /** `data` is the content of the response, `imageUrl` the URL of the uploaded image. */
  onUploadFileSuccess?(result: { message?: string; data: unknown; imageUrl?: string }): void;
  onUploadFileError?(failure: Pick<Failure, "message">): void;
}

/** Uploads an image to the profile backend, which returns its URL. */
export function useUploadFileHook({ onUploadFileSuccess, onUploadFileError }: Callbacks = {}) {
  const { actions, reducerName } = useDashboardHoc();
  const { loader } = useQuery(reducerName, { key: "UPLOAD_FILE_API", requiredKey: ["loader"] });

  useEffect(() => () => actions.UPLOAD_FILE_API_CANCEL(ON_UNMOUNT), [actions]);

  return {
    uploadLoader: loader,
    onUploadImage: ({ data: image, mime: image_ext }: Pick<PickedImage, "data" | "mime">) =>
      actions.UPLOAD_FILE_API_CALL({
        request: { payload: { image, image_ext } },
        callback: {
          successCallback({ data: { data }, message }) {
            const url = getField(data, "url");
            onUploadFileSuccess?.({ message, data, imageUrl: typeof url === "string" ? url : undefined });
          },
          errorCallback: ({ message }) => onUploadFileError?.({ message }),
        },
      }),
  };
}
