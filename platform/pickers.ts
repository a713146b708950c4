import { toJpeg } from './crop';
import { fileSize, type PickedFile } from './files';

export type { PickedFile };
export type MeasuredFile = PickedFile & { size: number };

/** Few programs of those who get the photo can show the format in which many phones save theirs. */
async function readable(photo: MeasuredFile): Promise<MeasuredFile> {
  if (!/hei[cf]/i.test(photo.type)) return photo;
  const copy = await toJpeg(photo).catch(() => photo); // some browsers can't read it either
  return { ...copy, size: await fileSize(copy.uri) };
}

/** One photo of the phone's gallery, or nothing when the partner cancels. */
export async function pickPhoto(): Promise<MeasuredFile | undefined> {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } =
    await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    // An iPhone turns its own format into JPEG by itself.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  if (!assets?.[0]) return undefined;
  const { uri, mimeType, fileName, fileSize: size } = assets[0];
  return readable({
    uri,
    type: mimeType ?? 'image/jpeg',
    name: fileName ?? `${Date.now()}.jpeg`,
    size: size ?? (await fileSize(uri)),
  });
}

/** One PDF document, or nothing when the partner cancels. */
export async function pickPdf(): Promise<MeasuredFile | undefined> {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ type: 'application/pdf' });
  if (!assets?.[0]) return undefined;
  const { uri, mimeType, name, size } = assets[0];
  return { uri, type: mimeType ?? 'application/pdf', name, size: size ?? (await fileSize(uri)) };
}
