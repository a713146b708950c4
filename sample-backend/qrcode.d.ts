declare module 'qrcode' {
  /** A PNG. */
  export function toBuffer(text: string): Promise<Buffer>;
}
