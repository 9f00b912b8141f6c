// Compiles every chapter's .ink files to the .json beside them and plays the result.
//
//   npm install inkjs            (once, in any folder outside the repository)
//   node <repository>/content/books/compile.mjs [book ...] [--walks 200]
//
// Run it from the folder that holds node_modules. A book is named by its full id, such as ml1.
import fs from 'node:fs'
import path from 'node:path'
import { createRequire } from 'node:module'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { ChapterRules } from './chapterRules.mjs'
import { walk } from './walk.mjs'

const inkjs = createRequire(path.join(process.cwd(), 'x.js')).resolve('inkjs/full')
const { Compiler, CompilerOptions, Story } = (await import(pathToFileURL(inkjs))).default

const root = path.dirname(fileURLToPath(import.meta.url))
const args = process.argv.slice(2)
const walksAt = args.indexOf('--walks')
const walks = walksAt < 0 ? 200 : Number(args.splice(walksAt, 2)[1])

const readJson = file => JSON.parse(fs.readFileSync(file, 'utf8'))
const folders = dir => fs.readdirSync(dir, { withFileTypes: true }).filter(e => e.isDirectory()).map(e => e.name).sort()

let problems = 0
const report = (file, message) => {
  problems++
  console.error(`${path.relative(process.cwd(), file)}: ${message}`)
}

function compile(file) {
  const errors = []
  const options = new CompilerOptions(null, [], false, message => errors.push(message))
  let json
  try {
    json = new Compiler(fs.readFileSync(file, 'utf8'), options).Compile()?.ToJson()
  } catch (error) {
    if (errors.length === 0) errors.push(error.message)
  }
  errors.forEach(message => report(file, message))
  return json
}

// What a saved game depends on: everything except the words. Two languages of a chapter must agree in it.
const skeleton = json => json.replace(/"\^((?:[^"\\]|\\.)*)"/g, (_, text) =>
  `"^${text.match(/^(FREE \w+|PRICE_TIER \d+ ID \w+)/)?.[0] ?? ''}"`)

for (const bookId of folders(root)) {
  for (const bookFolder of folders(path.join(root, bookId))) {
    const fullId = bookId + bookFolder.replace('book', '')
    if (args.length > 0 && !args.includes(fullId)) continue
    const bookDir = path.join(root, bookId, bookFolder)
    const book = readJson(path.join(bookDir, 'book.json'))
    const carried = {}

    for (const chapter of folders(path.join(bookDir, 'chapters'))) {
      const dir = path.join(bookDir, 'chapters', chapter)
      const rules = new ChapterRules(book, Number(chapter), readJson(path.join(dir, 'chapter.json')), path.join(root, '..', 'art'))
      let first
      for (const source of fs.readdirSync(dir).filter(name => name.endsWith('.ink')).sort((a, b) => (b === 'en.ink') - (a === 'en.ink'))) {
        const file = path.join(dir, source)
        const json = compile(file)
        if (!json) continue
        fs.writeFileSync(file.replace(/\.ink$/, '.json'), json + '\n')

        first ??= skeleton(json)
        if (skeleton(json) !== first) report(file, 'differs from en.ink in more than its words; a saved game would not fit both')

        const result = walk(() => new Story(json), rules, walks, carried[source])
        carried[source] = result.left
        result.problems.forEach(message => report(file, message))
        console.log(`${fullId} chapter ${chapter} ${source}: ${result.shortest} to ${result.longest} lines on a path`)
      }
      rules.unused().forEach(message => report(path.join(dir, 'chapter.json'), message))
    }
  }
}
process.exitCode = problems === 0 ? 0 : 1
