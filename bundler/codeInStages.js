const {createHash} = require('node:crypto');

/** The name of a file changes with what it holds, so that browsers may keep it for ever. */
const nameFor = (filename, source) =>
  filename.replace(/-\w+\.js$/, `-${createHash('md5').update(source).digest('hex')}.js`);

/** Whatever a module needs as soon as it runs. What it loads later with `import()` is no part of that. */
function withAllItNeeds(paths, graph) {
  const needed = new Set(paths);
  for (const path of needed) {
    for (const {absolutePath, data} of graph.dependencies.get(path)?.dependencies.values() ?? []) {
      if (absolutePath && !data.data.asyncType) needed.add(absolutePath);
    }
  }
  return needed;
}

/** The code of each module by its path. The bundler writes one after the other, in the order of their ids. */
function codeOfModules({source, metadata}, createModuleId) {
  const codes = source.split(/^(?=__d\()/m);
  const paths = [...metadata.modulePaths].sort((a, b) => createModuleId(a) - createModuleId(b));
  if (codes.length !== paths.length) throw new Error('The shared code does not fall into its modules');
  return new Map(paths.map((path, index) => [path, codes[index]]));
}

/**
 * The bundler puts into one file what several pages share, and has the browser load all of it before the start. This
 * makes a file of it for each stage of the start, and one for the rest. `stages` names folders or files whose code a
 * stage needs. `importCode.js` loads the files.
 */
function codeInStages(serialize, stages) {
  async function serializeInStages(entry, preModules, graph, options) {
    const result = await serialize(entry, preModules, graph, options);
    const {artifacts} = result;
    const shared = artifacts?.find(({filename}) => /\/__common-\w+\.js$/.test(filename));
    // A source map fits only the file as it is.
    if (!shared || artifacts.some(({type}) => type === 'map')) return result;

    const others = artifacts.filter(file => file !== shared);
    const codes = codeOfModules(shared, options.createModuleId);

    /** Takes the code of these modules out of what is left. */
    function fileWith(paths) {
      const modulePaths = [...codes.keys()].filter(path => paths.has(path));
      const source = modulePaths.map(path => codes.get(path)).join('');
      for (const path of modulePaths) codes.delete(path);
      const filename = nameFor(shared.filename.replace('__common', 'shared'), source);
      return {...shared, filename, source, metadata: {...shared.metadata, isAsync: true, modulePaths}};
    }

    const table = [];
    for (const stage of stages) {
      const roots = [...graph.dependencies.keys()].filter(path =>
        stage.some(place => path.startsWith(place)),
      );
      const file = fileWith(withAllItNeeds(roots, graph));
      const pages = others.filter(({metadata}) => metadata.modulePaths?.some(path => roots.includes(path)));
      others.push(file);
      table.push({file: `/${file.filename}`, serves: pages.map(({filename}) => `/${filename}`)});
    }
    const rest = fileWith(new Set(codes.keys()));
    others.push(rest);
    table.push({file: `/${rest.filename}`});

    const runtime = others.find(({filename}) => filename.includes('/__expo-metro-runtime'));
    const {filename} = runtime;
    runtime.source += `\nvar SHARED_CODE=${JSON.stringify(table)};`;
    runtime.filename = nameFor(filename, runtime.source);
    for (const {metadata} of others) {
      metadata.requires = metadata.requires
        ?.filter(required => required !== shared.filename)
        .map(required => (required === filename ? runtime.filename : required));
    }
    return {...result, artifacts: others};
  }
  return Object.assign(serializeInStages, serialize);
}

module.exports = {codeInStages};
