/*
 * Ties a Vite build to one edition of the game, which the mode names. The first hook checks the
 * mode and the form of the settings, then swaps in the edition's module and output folder. The
 * second runs once Vite's configuration is resolved and logs which settings are empty. So a
 * malformed setting stops the build, while an empty one is just told.
 */
import { resolve } from 'node:path';
import { loadEnv, type Plugin } from 'vite';
import { type EditionName, editions } from '../src/host/editions/list.ts';

const plainModes = ['development', 'production', 'test'];

/** How a setting must look, by the end of its name. */
const forms = [
  {
    end: '_URL',
    form: /^https?:\/\/\S*[^\s/]$/,
    like: '"https://api.example.com": with a scheme, without a slash at its end',
  },
  { end: '_HOST', form: /^[\w.-]+(:\d+)?$/, like: '"log.example.com": without a scheme' },
  { end: '_CHANNEL', form: /^[!-~]+$/, like: '"game-tt": of signs that a header can carry' },
];

/**
 * The first two go by the start of a name, so "ks_tavik" counts for both, while an edition
 * starting with "wx" is not asked for AD_UNIT or LOGIN_URL.
 */
const [apps, withVideos, doda] = [/^(tt|ks|wx)/, /^(tt|ks)/, /^dodazivav$/];
/** What an edition lacks while a setting of its own is empty. */
const uses = {
  API_URL: { by: apps, lacks: "the publisher's service" },
  CHANNEL: { by: /^(tt|ks|wx|android$)/, lacks: "its name at the publisher's service" },
  AD_UNIT: { by: withVideos, lacks: 'its rewarded videos' },
  LOGIN_URL: { by: withVideos, lacks: "the player's id in the statistics" },
  REGISTRATION: { by: /^ks_(tavik|lunor)$/, lacks: 'the line of its registration' },
  APP_TYPE_ID: { by: apps, lacks: 'its id in the statistics' },
  APP_SUB_ID: { by: apps, lacks: 'its second id in the statistics' },
  LOG_OPEN_HOST: { by: apps, lacks: 'the statistics of its starts' },
  LOG_ACT_HOST: { by: apps, lacks: 'the statistics of what players do, and for how long' },
  LOG_AD_HOST: { by: apps, lacks: 'the statistics of its videos' },
  DODA_SCRIPT_URL: { by: doda, lacks: 'its rewarded videos' },
  DODA_SCRIPT_HASH: { by: doda, lacks: 'its rewarded videos' },
  DODA_APP_KEY: { by: doda, lacks: 'its rewarded videos' },
  DODA_APP_SECRET: { by: doda, lacks: 'its rewarded videos' },
};

/** One line for each setting that can't be right, and one for each that is empty. */
export const judgeSettings = (
  edition: string,
  settings: Record<string, string>,
): { wrong: string[]; empty: string[] } => ({
  wrong: Object.entries(settings).flatMap(([name, value]) => {
    const { form, like } = forms.find(({ end }) => name.endsWith(end)) ?? {};
    return value && form && !form.test(value) ? [`${name}="${value}" should look like ${like}`] : [];
  }),
  empty: Object.entries(uses).flatMap(([name, { by, lacks }]) =>
    by.test(edition) && !settings[`VITE_${name}`] ? [`VITE_${name} is empty: the edition lacks ${lacks}`] : [],
  ),
});

/** Where the mode names an edition, the game takes that edition's folder, and is built beside the plain page. */
export const edition = (): Plugin => ({
  name: 'edition',
  config({ build, envDir }, { mode }) {
    if (plainModes.includes(mode)) return;
    const folder = editions[mode as EditionName];
    if (!folder) throw new Error(`There is no edition "${mode}", only ${Object.keys(editions).join(', ')}`);
    const { wrong } = judgeSettings(mode, loadEnv(mode, envDir || process.cwd()));
    if (wrong.length) throw new Error(['These settings cannot be right:', ...wrong].join('\n'));
    // Imports whose path ends in /editions/none.ts get the folder's index.ts instead. An outDir
    // that is already configured wins over the one made from the mode.
    return {
      resolve: {
        alias: [{ find: /^.*\/editions\/none\.ts$/, replacement: resolve(`src/host/editions/${folder}/index.ts`) }],
      },
      build: { outDir: build?.outDir ?? `dist-${mode}` },
    };
  },
  configResolved({ mode, env, logger }) {
    // The wrong ones are left out here: Vite's resolved env also holds BASE_URL, and its usual "/"
    // does not have the form of a _URL setting.
    if (!plainModes.includes(mode)) for (const line of judgeSettings(mode, env).empty) logger.info(line);
  },
});
