import { Container, WebGLRenderer } from 'pixi.js';
import { pictureBudget } from './budget.ts';
import { canvasSize } from './display/fade.ts';
import { isLastPictureKept } from './display/lastPicture.ts';
import { isComplete } from './display/page.ts';
import { learnWords, settleTexts } from './display/text.ts';
import { report } from './log.ts';
import { loop } from './loop.ts';
import { screen } from './screen.ts';
import { sound } from './sound.ts';
import { touch } from './touch.ts';

/** Beyond this many pixels a CSS pixel nobody sees a difference, but every phone feels it. */
const finest = 3;

export let renderer: WebGLRenderer | null = null;

/** How many more frames are drawn. Tools that want single pictures hold it at 0 meanwhile, which spares most of their time. */
export const drawing = { framesLeft: Number.POSITIVE_INFINITY };

/** Under a strict content policy texts can't become code, as the renderer would have it. */
const mayCompile = (): boolean => {
  try {
    return !!new Function();
  } catch {
    return false;
  }
};

/** Shows the game inside an element and runs it by the screen's own beat. Answers the canvas. */
export const openWindow = async (element: HTMLElement): Promise<HTMLCanvasElement> => {
  screen.isDrawn = sound.hasSpeakers = true;
  if (!mayCompile()) await import('pixi.js/unsafe-eval');
  const made = new WebGLRenderer<HTMLCanvasElement>();
  // coarse screens show the steps in slanted edges
  const antialias = devicePixelRatio < 2;
  await made.init({ backgroundColor: 0x1b2233, antialias, skipExtensionImports: true });
  renderer = made;
  const { canvas } = made;
  canvas.style.position = 'absolute';
  element.append(canvas);

  // the world's y points up from the visible area's left bottom, the renderer's down from its left top
  const stage = new Container();
  stage.addChild(loop.root.view);

  let isPlaced = false;
  /** A canvas is empty as soon as its size changes, so it waits for the next picture. */
  const place = () => {
    isPlaced = true;
    const { width, height, scale, left, top } = screen;
    const pixels = scale * screen.density;
    made.resize(Math.round(width * pixels), Math.round(height * pixels));
    canvasSize.bytes = made.width * made.height * 4;
    stage.scale.set(pixels);
    stage.y = height * pixels;
    Object.assign(canvas.style, {
      left: `${left}px`,
      top: `${top}px`,
      width: `${width * scale}px`,
      height: `${height * scale}px`,
    });
  };
  const density = () => Math.min(finest, devicePixelRatio);
  const resize = () => {
    screen.density = density();
    screen.resize(element.clientWidth || innerWidth, element.clientHeight || innerHeight);
  };
  // nobody can mean what he doesn't see yet
  canvas.addEventListener('pointerdown', event => isLastPictureKept() && event.stopImmediatePropagation());
  touch.listenTo(canvas);
  addEventListener('pointerup', () => sound.regain());
  loop.events.on('resize', () => {
    isPlaced = false;
  });
  new ResizeObserver(resize).observe(element);
  resize();
  place();

  document.addEventListener('visibilitychange', () => loop.events.emit(document.hidden ? 'hide' : 'show'));
  for (const name of ['keydown', 'keyup'] as const)
    addEventListener(name, event => loop.events.emit(name, event.key, event));
  canvas.addEventListener('webglcontextlost', () =>
    report.error('The drawing context was lost; it comes back by itself'),
  );
  canvas.addEventListener('webglcontextrestored', () => {
    pictureBudget.freeAll();
    // the renderer would take some pictures for those that it has handed over already
    made.texture.resetState();
  });

  let last = performance.now();
  const frame = (now: number) => {
    // the page has laid it to rest
    if (element.inert) return;
    requestAnimationFrame(frame);
    // a window that is dragged to a finer monitor keeps its size
    if (screen.density !== density()) resize();
    loop.frame(Math.max(0, now - last) / 1000);
    last = now;
    if (!drawing.framesLeft) return;
    settleTexts();
    // the last picture stands, also for the moment that unpacking takes
    if (isLastPictureKept() || !isComplete(stage)) return;
    if (!isPlaced) place();
    made.render(stage);
    drawing.framesLeft--;
  };
  requestAnimationFrame(frame);
  // while the first files come; not every browser tells when it is idle
  (globalThis.requestIdleCallback ?? setTimeout)(learnWords);
  return canvas;
};
