// Saved games know their place in a knot by the numbers of its parts. Most tags may be added to a line when players have the
// chapter already; this lets them share one part with what stands before them, so that the places after it keep their numbers.
const isLate = tag => !/^\^(fe_\w+|hidden_name|show_as_\w+)\s*$/.test(tag)

const isContainer = part => Array.isArray(part)

const follow = (container, name) =>
  /^\d+$/.test(name)
    ? container[name]
    : container.at(-1)?.[name] ?? container.find(part => isContainer(part) && part.at(-1)?.['#n'] === name)

/** The numbers that diverts have in their paths, each with the container that it counts in. */
const findNumbers = root => {
  const numbers = []
  const look = (part, around) => {
    if (!part || typeof part !== 'object') return
    const inner = isContainer(part) ? [part, ...around] : around
    Object.values(part).forEach(value => look(value, inner))
    if (typeof part['->'] !== 'string') return
    const path = part['->'].split('.')
    let container = path[0] ? root : undefined
    let ups = 0
    path.forEach((name, at) => {
      if (name === '') return
      if (name === '^') container = around[ups++]
      else {
        if (/^\d+$/.test(name)) numbers.push({ divert: part, at, container, number: +name })
        container = follow(container, name)
      }
    })
  }
  look(root, [])
  return numbers
}

export const keepPlaces = root => {
  const numbers = findNumbers(root)
  const look = container => {
    if (!container || typeof container !== 'object') return
    Object.values(container).forEach(look)
    if (!isContainer(container)) return
    let isNarrator = false
    for (let index = 0; index < container.length; index++) {
      const part = container[index]
      if (/^\^\w+: /.test(part)) isNarrator = /^\^Narrator/.test(part)
      if (part !== '#') continue
      const tags = []
      for (let tag = index; container[tag] === '#'; tag += 3) tags.push(container[tag + 1])
      // The narrator has a feeling only together with a turn.
      const isTurn = isNarrator && tags.some(tag => /^\^instant_emotion/.test(tag))
      const first = isTurn ? 0 : tags.findIndex(isLate)
      const early = !isTurn && first >= 0 && tags.slice(first).find(tag => !isLate(tag))
      if (early) throw new Error(`"# ${early.slice(1).trim()}" must stand before "# ${tags[first].slice(1).trim()}"`)
      index += 3 * (first < 0 ? tags.length : first)
      if (first < 0) continue
      const shared = container.slice(index - 1, index + 3 * (tags.length - first))
      container.splice(index - 1, shared.length, [...shared, null])
      for (const place of numbers) if (place.container === container && place.number >= index) place.number -= shared.length - 1
    }
  }
  look(root)
  for (const { divert, at, number } of numbers) {
    const path = divert['->'].split('.')
    path[at] = number
    divert['->'] = path.join('.')
  }
}
