import { parentPort, workerData } from 'node:worker_threads';
import { createMp3Encoder } from 'wasm-media-encoders';

const sampleRate = 32000;
/** Seconds from which on a sound counts as music and gets the lower bit rate. */
const music = 8;

const [recipe, name] = workerData;
const { default: sounds } = await import(recipe);
const encoder = await createMp3Encoder();
const samples = sounds[name].render();
encoder.configure({ sampleRate, channels: 1, bitrate: samples.length < music * sampleRate ? 64 : 48 });
// the encoder hands out views of its own memory
parentPort.postMessage(Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]));
