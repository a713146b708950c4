import { getRequestHeader } from '../../../api/router';
import { appConfig } from '../../../config/appConfig';
import { send } from '../../../platform/http';

/** What names a life proposal; `document_UUID` only where a rejected request is recorded again. */
export type LifeVideoDocument = { document_type: number; document_number: string; document_UUID: string };

export type UploadedDocument = { document_name?: number | null; document_number?: string | null };

const readReply = (text: string): UploadedDocument | undefined => {
  try {
    const reply = JSON.parse(text);
    return typeof reply === 'object' && reply !== null ? reply : undefined;
  } catch {
    return undefined;
  }
};

/**
 * Sends a customer's photo and film, both as base64. Rejects after any failure. It goes past the router, whose message
 * dialog would lie over the screen's own.
 */
export async function uploadVideo(
  { document_type, document_number, document_UUID }: LifeVideoDocument,
  photo: string,
  film: string,
  onProgress: (percent: number) => void,
) {
  const query = document_UUID && `?uuid=${encodeURIComponent(document_UUID)}`;
  const { status, data } = await send({
    method: 'POST',
    url: `${appConfig.host.life.url}life_v2/video_upload/create_video/${query}`,
    headers: { Accept: 'application/json', ...getRequestHeader('life', false) },
    body: JSON.stringify({
      document: { document_name: document_type, document_number },
      media_type: [
        { type: 1, media_file: photo },
        { type: 2, media_file: film },
      ],
    }),
    onUpload: (sent, total) => onProgress(Math.round((sent * 100) / total)),
  });
  if (status < 200 || status >= 400) throw new Error(`The upload ended with ${status}`);
  return readReply(data);
}
