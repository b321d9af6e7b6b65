import { readdir } from 'node:fs/promises';
import { basename, dirname } from 'node:path';
import type { Plugin, ViteDevServer } from 'vite';
import type { FrameData, Manifest } from '../../src/engine/manifest.ts';
import { densities, draw, drawSingle, layOut, nameOf } from './pages.ts';
import { type Drawn, made, recipeFile, singleAt } from './recipes.ts';
import { encode } from './sounds.ts';
import { cached, inTurn } from './store.ts';

const listing = 'virtual:bundles';
const manifest = 'virtual:bundle/';
const skeleton = 'virtual:skeleton/';

/** Files that the game fetches by address, and how each is made when it is asked for. */
const files = new Map<string, () => Promise<Buffer>>();

const filesIn = async (folder: string): Promise<string[]> => {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true }).catch(() => []);
  return entries
    .filter(entry => entry.isFile())
    .map(entry => `${entry.parentPath}/${entry.name}`)
    .sort();
};

/** The built game comes without the engine's samples. */
const bundleNames = async (isBuild: boolean): Promise<string[]> =>
  (await readdir('assets', { withFileTypes: true }))
    .filter(entry => entry.isDirectory() && !(isBuild && entry.name === 'samples'))
    .map(entry => entry.name)
    .sort();

/** Frames and pages of some bundles; a picture that several use lies on the page of the first. */
const pack = async (bundles: string[], isDrawn: boolean) => {
  const frames: Record<string, Record<string, Drawn>> = {};
  const groups = new Map<string, Drawn[]>();
  const seen = new Set<string>();
  for (const bundle of bundles) {
    const own: Record<string, Drawn> = (frames[bundle] = {});
    const recipes = (await filesIn(`assets/${bundle}`)).filter(file => recipeFile.test(file));
    const results = await Promise.all(recipes.map(made));
    recipes.forEach((file, i) => {
      const path = pathOf(file, bundle);
      const group = file.endsWith('.svg') ? dirname(file) : file;
      for (const [name, picture] of Object.entries(results[i].pictures)) {
        own[join(path, name)] = picture;
        if (!seen.has(picture.svg)) groups.set(group, [...(groups.get(group) ?? []), picture]);
        seen.add(picture.svg);
      }
    });
  }
  const spots = new Map<string, { url: string; x: number; y: number }>();
  if (isDrawn)
    for (const page of [...groups.values()].flatMap(layOut)) {
      const url = `pages/${nameOf(page)}`;
      for (const density of densities) {
        const file = `${url}@${density}.webp`;
        files.set(file, () => cached(basename(file), () => draw(page, density)));
      }
      for (const { svg, x, y } of page.places) spots.set(svg, { url, x, y });
    }
  return { frames, spots };
};
type Packed = Awaited<ReturnType<typeof pack>>;

const pathOf = (file: string, bundle: string) =>
  file.slice(`assets/${bundle}/`.length).replace(/(\.(pic|skels?|sounds))?\.\w+$/, '');
/** What "index" holds lies in its folder itself. */
const join = (path: string, name: string) => (name ? `${path}/${name}`.replace(/(^|\/)index\//, '$1') : path);
const importing = (id: string) => `() => import(${JSON.stringify(id)})`;
const record = (entries: [string, string][]) =>
  `{${entries.map(([key, code]) => `${JSON.stringify(key)}: ${code}`).join(',\n')}}`;

/** The module with a bundle's manifest. */
const writeManifest = async (bundle: string, { frames, spots }: Packed): Promise<string> => {
  const pages: string[] = [];
  const placed: Record<string, FrameData> = {};
  for (const [path, { svg, width, height, slice }] of Object.entries(frames[bundle])) {
    const { url, x, y } = spots.get(svg) ?? { url: '', x: 0, y: 0 };
    if (url && !pages.includes(url)) pages.push(url);
    placed[path] = { page: Math.max(0, pages.indexOf(url)), x, y, width, height, slice };
  }
  const sounds: Manifest['sounds'] = {};
  const modules: Record<'prefabs' | 'skeletons' | 'jsons', [string, string][]> = {
    prefabs: [],
    skeletons: [],
    jsons: [],
  };
  let script = '';
  for (const file of await filesIn(`assets/${bundle}`)) {
    const path = pathOf(file, bundle);
    if (/\.(skels?|sounds)\.ts$/.test(file)) {
      const work = await made(file);
      for (const [name, data] of Object.entries(work.skeletons))
        modules.skeletons.push([join(path, name), importing(skeleton + data.replace('.json', ''))]);
      for (const [name, { seconds, code, file }] of Object.entries(work.sounds)) {
        const url = `sounds/${file}.mp3`;
        files.set(url, () => cached(basename(url), () => encode(code, name)));
        sounds[join(path, name)] = { url, seconds };
      }
    } else if (file === `assets/${bundle}/index.ts`) script = `script: ${importing(`/${file}`)},`;
    else if (file.endsWith('.json')) modules.jsons.push([path, importing(`/${file}`)]);
    else if (/\/[A-Z][^/]*\.tsx$/.test(file) && !/\/parts\/|\.test\./.test(file))
      modules.prefabs.push([path, importing(`/${file}`)]);
  }
  return `export default {
    frames: ${JSON.stringify(placed)},
    pages: ${JSON.stringify(pages)},
    sounds: ${JSON.stringify(sounds)},
    prefabs: ${record(modules.prefabs)},
    skeletons: ${record(modules.skeletons)},
    jsons: ${record(modules.jsons)},
    ${script}
  };`;
};

const single = (svg: string) => () => cached(`${svg}.webp`, () => drawSingle(svg));

/** The pictures under `res/`, each a file of its own. */
const findSingles = async (folder: string): Promise<void> => {
  for (const file of (await filesIn(folder)).filter(file => file.endsWith('.pic.ts')))
    for (const [name, { svg }] of Object.entries((await made(file)).pictures))
      files.set(`${file.slice(0, -'.pic.ts'.length)}/${name}.png`, single(svg));
};

/**
 * Gives the game what it loads by name: the module "virtual:bundles", made from `assets/`, and the pictures of `res/`.
 * While developing, a picture or sound is made when it is first asked for.
 */
export const packer = (): Plugin => {
  let isDrawn = true;
  let isBuild = false;
  let all: Promise<Packed> | undefined;
  return {
    name: 'packer',
    configResolved(config) {
      isBuild = config.command === 'build';
      isDrawn = !config.plugins.some(({ name }) => name === 'vitest');
    },
    resolveId: id => (/^virtual:(bundle|skeleton)/.test(id) ? `\0${id}` : undefined),
    async load(id) {
      if (!id.startsWith('\0virtual:')) return;
      const name = id.slice(1);
      if (name === listing)
        return `export default ${record((await bundleNames(isBuild)).map(bundle => [bundle, importing(manifest + bundle)]))};`;
      if (name.startsWith(skeleton)) {
        const data = await cached(`${name.slice(skeleton.length)}.json`, () =>
          Promise.reject(new Error(`${name} is gone`)),
        );
        return `export default JSON.parse(${JSON.stringify(data.toString())});`;
      }
      if (!name.startsWith(manifest)) return;
      const bundle = name.slice(manifest.length);
      return writeManifest(
        bundle,
        await (isBuild ? (all ??= bundleNames(isBuild).then(names => pack(names, true))) : pack([bundle], isDrawn)),
      );
    },
    /** What the launch picture needs is fetched side by side, not one after the other. */
    transformIndexHtml(html, { bundle = {} }) {
      const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
      const launch = chunks.find(({ facadeModuleId }) => facadeModuleId === `\0${manifest}main`);
      const needed = new Set([launch, ...chunks.filter(({ fileName }) => launch?.dynamicImports.includes(fileName))]);
      const files = new Set([...needed].flatMap(chunk => (chunk ? [chunk.fileName, ...chunk.imports] : [])));
      return [...files]
        .filter(file => !html.includes(file))
        .map(file => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: `./${file}` },
          injectTo: 'head',
        }));
    },
    async generateBundle() {
      await findSingles('res');
      await inTurn(files, 8, async ([fileName, make]) => {
        this.emitFile({ type: 'asset', fileName, source: await make() });
      });
    },
    configureServer(server) {
      server.watcher.on('all', () => forgetManifests(server));
      server.middlewares.use(async (request, response, next) => {
        const [url] = (request.url ?? '').slice(1).split('?');
        if (!/^(pages|sounds|res)\/.*\.(webp|mp3|png)$/.test(url)) return next();
        try {
          const address = decodeURIComponent(url);
          const picture = address.startsWith('res/') && (await singleAt(address));
          const make = picture ? single(picture.svg) : files.get(address);
          if (!make) {
            response.statusCode = 404;
            return response.end();
          }
          response.setHeader('Content-Type', url.endsWith('.mp3') ? 'audio/mpeg' : 'image/webp');
          response.end(await make());
        } catch (error) {
          console.error(`${url}: ${(error as Error).message}`);
          response.statusCode = 500;
          response.end();
        }
      });
    },
  };
};

/** Recipes don't stand in the server's module graph, so that any change may concern a manifest. */
const forgetManifests = ({ environments }: ViteDevServer): void => {
  const { moduleGraph } = environments.client;
  for (const [id, module] of moduleGraph.idToModuleMap)
    if (id.startsWith('\0virtual:')) moduleGraph.invalidateModule(module);
};
