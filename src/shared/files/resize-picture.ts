export interface PictureLimits {
  maxWidth: number;
  maxHeight: number;
  /** Between 0 and 1. */
  quality?: number;
}

/** The picture as a JPEG that fits the limits, the right way up. */
export async function resizePicture(file: Blob, { maxWidth, maxHeight, quality = 0.8 }: PictureLimits): Promise<Blob> {
  const picture = await createImageBitmap(file);
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const paper = canvas.getContext('2d') as CanvasRenderingContext2D;
  // A JPEG has no transparency: what can be seen through would turn black.
  paper.fillStyle = 'white';
  paper.fillRect(0, 0, canvas.width, canvas.height);
  paper.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  return new Promise((resolve, reject) => {
    canvas.toBlob((jpeg) => (jpeg ? resolve(jpeg) : reject(new Error('No picture'))), 'image/jpeg', quality);
  });
}
