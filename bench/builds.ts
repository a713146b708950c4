import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

export const FOLDER = 'dist-bench';

function exportApp(platform: 'web' | 'android', name: string, env: Record<string, string> = {}, cwd = '.') {
  console.log(`Building: ${name}`);
  const cli = resolve('node_modules/expo/bin/cli');
  execFileSync(process.execPath, [cli, 'export', '-p', platform, '--output-dir', resolve(FOLDER, name)], {
    cwd,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, NODE_ENV: 'production', ...env },
  });
}

const emptyApp = {
  'package.json': JSON.stringify({ name: 'empty', version: '1.0.0', main: 'index.js' }),
  'app.json': JSON.stringify({
    expo: { name: 'empty', slug: 'empty', platforms: ['web'], web: { bundler: 'metro', output: 'single' } },
  }),
  // The packages are this project's own, behind a link.
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.watchFolders = [${JSON.stringify(resolve('node_modules'))}];
    module.exports = config;`,
  'index.js': `
    import { registerRootComponent } from 'expo';
    import { Text, View } from 'react-native';
    registerRootComponent(() => <View><Text>An empty app</Text></View>);`,
};

function exportEmptyApp() {
  const project = mkdtempSync(join(tmpdir(), 'empty-app-'));
  try {
    for (const [name, text] of Object.entries(emptyApp)) writeFileSync(join(project, name), text);
    symlinkSync(resolve('node_modules'), join(project, 'node_modules'));
    exportApp('web', 'empty', {}, project);
  } finally {
    rmSync(project, { recursive: true, force: true });
  }
}

/** Builds all that is measured, into folders of these names. */
export function build() {
  mkdirSync(FOLDER, { recursive: true });
  exportEmptyApp();
  exportApp('web', 'app');
  exportApp('web', 'storedChange', { APP_ROOT: 'bench/storedChange.ts' });
  exportApp('android', 'android');
}

/** The size of what an Android phone runs, in bytes. */
export function androidSize() {
  const folder = join(FOLDER, 'android/_expo/static/js/android');
  return readdirSync(folder).reduce((all, file) => all + statSync(join(folder, file)).size, 0);
}
