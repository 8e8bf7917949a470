import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import QRCode from 'qrcode';

const width = 640;
const height = 480;
const quietZone = 4;

/** One frame of grey values with the code in its middle, as a camera would see it on white paper. */
const drawFrame = (text: string) => {
  const { modules } = QRCode.create(text, { errorCorrectionLevel: 'M' });
  const scale = Math.floor(height / (modules.size + 2 * quietZone));
  const left = Math.floor((width - modules.size * scale) / 2);
  const top = Math.floor((height - modules.size * scale) / 2);
  const grey = Buffer.alloc(width * height, 235);
  for (let y = 0; y < modules.size * scale; y += 1) {
    for (let x = 0; x < modules.size * scale; x += 1) {
      if (modules.get(Math.floor(y / scale), Math.floor(x / scale))) {
        grey[(top + y) * width + left + x] = 16;
      }
    }
  }
  return grey;
};

/** Browser options that put a camera before a QR code with this text. */
export const fakeCamera = (text: string) => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'camera-'));
  const film = path.join(folder, 'code.y4m');
  const noColour = Buffer.alloc((width * height) / 2, 128);
  fs.writeFileSync(
    film,
    Buffer.concat([
      Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\nFRAME\n`),
      drawFrame(text),
      noColour,
    ]),
  );
  // The browser outlives a journey, and plays the film to the next one too.
  process.on('exit', () => fs.rmSync(folder, { recursive: true, force: true }));
  return { args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`] };
};
