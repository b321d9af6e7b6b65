import { readdir, readFile } from 'node:fs/promises';
import { basename, dirname, relative } from 'node:path';
import type { Plugin, ViteDevServer } from 'vite';
import { type Manifest, pixelsAUnit, type Sheet } from '../../src/engine/manifest.ts';
import { addressOf, singleAt } from './addresses.ts';
import { help } from './helpers.ts';
import { alone, layOut, nameOf, type Page, roomOf } from './pages.ts';
import { findGood, made, recipeFile, tried } from './recipes.ts';
import type { Drawn, Made } from './run.ts';
import { cached, hash, placeOf } from './store.ts';

const listing = 'virtual:bundles';
const manifest = 'virtual:bundle/';
const skeleton = 'virtual:skeleton/';

/** Files that the game fetches by address, and how each is made when it is asked for. */
const files = new Map<string, () => Promise<Buffer>>();
/** Those that manifests have named, by their modules. */
const figures = new Map<string, Made['figures'][string]>();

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

/** A page as a file. A picture that can't be drawn costs only itself. */
export const fileOf = (page: Page, density: number): Promise<Buffer> =>
  cached(`${nameOf(page)}@${density}.webp`, () => help('draw', page, density)).catch(async error => {
    const good = await findGood(page.places.map(({ svg }) => svg));
    const places = page.places.filter(({ svg }) => good.has(svg));
    if (places.length === page.places.length) throw error;
    return fileOf({ ...page, places }, density);
  });

/** Each group of pictures gets pages of its own, so that it comes without any other. Tests need no pages. */
export const sheetOf = (groups: Record<string, Drawn>[], isDrawn: boolean): Sheet => {
  const sheet: Sheet = { frames: {}, pages: [] };
  const keyOf = ({ svg, width, height }: Drawn, mipmaps?: boolean) => `${svg} ${width} ${height} ${!!mipmaps}`;
  const ownKey = (picture: Drawn) => keyOf(roomOf(picture), picture.shrinks);
  for (const group of groups) {
    const places = new Map<string, Sheet['frames'][string]['place']>();
    const distinct = new Map(Object.values(group).map(picture => [ownKey(picture), picture]));
    for (const page of isDrawn ? layOut([...distinct.values()]) : []) {
      const { places: taken, ...size } = page;
      const url = `pages/${nameOf(page)}`;
      const index = sheet.pages.push({ url, ...size }) - 1;
      for (const density of Object.values(pixelsAUnit))
        files.set(`${url}@${density}.webp`, () => fileOf(page, density));
      for (const it of taken) places.set(keyOf(it, page.mipmaps), [index, it.x, it.y, it.width, it.height]);
    }
    for (const [path, picture] of Object.entries(group)) {
      const { width, height, slice } = picture;
      sheet.frames[path] = { width, height, slice, place: places.get(ownKey(picture)) };
    }
  }
  return sheet;
};

const pathOf = (file: string, bundle: string) =>
  file.slice(`assets/${bundle}/`.length).replace(/(\.(pic|skels?|sounds))?\.\w+$/, '');
/** What "index" holds lies in its folder itself. */
const join = (path: string, name: string) => (name ? `${path}/${name}`.replace(/(^|\/)index\//, '$1') : path);
const importing = (id: string) => `() => import(${JSON.stringify(id)})`;
const parsing = (json: string) => `JSON.parse(${JSON.stringify(json)})`;
const record = (entries: [string, string][]) =>
  `{${entries.map(([key, code]) => `${JSON.stringify(key)}: ${code}`).join(',\n')}}`;

/** The module with a bundle's manifest. */
const writeManifest = async (bundle: string, isDrawn: boolean, make: typeof made): Promise<string> => {
  const groups: Record<string, Record<string, Drawn>> = {};
  const sounds: Manifest['sounds'] = {};
  const modules: Record<'prefabs' | 'skeletons' | 'jsons', [string, string][]> = {
    prefabs: [],
    skeletons: [],
    jsons: [],
  };
  let script = '';
  const all = await filesIn(`assets/${bundle}`);
  const works = await Promise.all(all.map(file => (recipeFile.test(file) ? make(file) : null)));
  for (const [i, file] of all.entries()) {
    const [path, work] = [pathOf(file, bundle), works[i]];
    if (work) {
      const group = (groups[file.endsWith('.svg') ? dirname(file) : file] ??= {});
      for (const [name, picture] of Object.entries(work.pictures)) group[join(path, name)] = picture;
      for (const [name, figure] of Object.entries(work.figures)) {
        const id = skeleton + hash(JSON.stringify(figure));
        figures.set(id, figure);
        modules.skeletons.push([join(path, name), importing(id)]);
      }
      for (const [name, { seconds, from, code, file }] of Object.entries(work.sounds)) {
        const url = `sounds/${file}.mp3`;
        files.set(url, () => cached(basename(url), () => help('encode', code, name)));
        sounds[join(path, name)] = { url, seconds, from };
      }
    } else if (file === `assets/${bundle}/index.ts`) script = `script: ${importing(`/${file}`)},`;
    else if (file.endsWith('.json')) modules.jsons.push([path, importing(`/${file}`)]);
    else if (/\/([A-Z]|Prefab\/)[^/]*\.tsx$/.test(file) && !/\/parts\/|\.test\./.test(file))
      modules.prefabs.push([path, importing(`/${file}`)]);
  }
  return `export default {
    ...${parsing(JSON.stringify(sheetOf(Object.values(groups), isDrawn)))},
    sounds: ${JSON.stringify(sounds)},
    prefabs: ${record(modules.prefabs)},
    skeletons: ${record(modules.skeletons)},
    jsons: ${record(modules.jsons)},
    ${script}
  };`;
};

/** The module with a figure and the places of its pictures. */
const writeFigure = async ({ data, pictures }: Made['figures'][string], isDrawn: boolean): Promise<string> =>
  `export default ${parsing(await readFile(placeOf(data), 'utf8'))};
  export const sheet = ${parsing(JSON.stringify(sheetOf([pictures], isDrawn)))};`;

const single = (picture: Drawn) => () =>
  cached(`${hash(JSON.stringify(picture))}.webp`, () => help('drawSingle', alone(picture), picture));

/**
 * The pictures under `res/`, each a file of its own; those of the samples stay out of the built game. Answers their
 * folder, which is another when any of them has changed: browsers may keep what lies at an address.
 */
const findSingles = async (): Promise<string> => {
  const recipes = (await filesIn('res')).filter(file => file.endsWith('.pic.ts') && !file.startsWith('res/_Samples/'));
  const found = (await Promise.all(recipes.map(tried))).flatMap(({ pictures }, i) =>
    Object.entries(pictures).map(([name, picture]) => [addressOf(recipes[i], name), picture] as const),
  );
  const folder = `res/${hash(JSON.stringify(found))}/`;
  for (const [address, picture] of found) files.set(address.replace('res/', folder), single(picture));
  return folder;
};

/** For the browser's tab and the phone's home screen. */
files.set('icon.png', async () => {
  const { icon } = (await made('art/page.pic.ts')).pictures;
  return cached(`${hash(JSON.stringify(icon))}.png`, () => help('drawIcon', icon));
});

/**
 * Gives the game what it loads by name: the module "virtual:bundles", made from `assets/`, and the pictures of `res/`.
 * While developing, a picture or sound is made when it is first asked for.
 */
export const packer = (): Plugin => {
  let isDrawn = true;
  let isBuild = false;
  return {
    name: 'packer',
    // before the scripts are named after what they hold
    config: async (_, { command }) =>
      command === 'build' ? { define: { 'import.meta.env.RES': JSON.stringify(await findSingles()) } } : undefined,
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
      // while developing, a picture is tried when its page is drawn
      if (name.startsWith(manifest))
        return writeManifest(name.slice(manifest.length), isDrawn, isDrawn && !isBuild ? made : tried);
      if (figures.has(name)) return writeFigure(figures.get(name)!, isDrawn);
    },
    async generateBundle() {
      await Promise.all(
        [...files].map(async ([fileName, make]) => this.emitFile({ type: 'asset', fileName, source: await make() })),
      );
    },
    configureServer(server) {
      if (isDrawn) void begin();
      server.watcher.on('all', (_, file) => {
        forgetManifests(server);
        const { hot, moduleGraph } = server.environments.client;
        // the page doesn't know what its drawings are made from
        if (isOfDrawings(file) && !moduleGraph.getModulesByFile(file)) hot.send({ type: 'full-reload' });
      });
      server.middlewares.use(async (request, response, next) => {
        const [url] = (request.url ?? '').slice(1).split('?');
        if (!/^((pages|sounds|res)\/.*\.(webp|mp3|png|jpe?g)|icon\.png)$/.test(url)) return next();
        try {
          const address = decodeURIComponent(url);
          const picture = address.startsWith('res/') && (await singleAt(address));
          const make = picture ? single(picture) : files.get(address);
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

/** The first page waits for all of these, so that their recipes are under way before it is opened. */
const begin = async (): Promise<void> => {
  for (const bundle of ['main', 'StoryScene', 'Texture', 'AllView', 'Figures', 'skin'])
    await Promise.all((await filesIn(`assets/${bundle}`)).filter(file => recipeFile.test(file)).map(made));
};

const isOfDrawings = (file: string): boolean =>
  /^(art|assets|res)\//.test(relative('.', file)) && !/\.(test|example)\.ts$/.test(file);

/** Recipes don't stand in the server's module graph, so that any change may concern a manifest. */
const forgetManifests = ({ environments }: ViteDevServer): void => {
  const { moduleGraph } = environments.client;
  for (const [id, module] of moduleGraph.idToModuleMap)
    if (id.startsWith('\0virtual:')) moduleGraph.invalidateModule(module);
};
