/*
 * Checks the script of one chapter while something else walks through its story, and passes every
 * complaint as a sentence to a `report` callback. `begin` has to come before the other checks of a
 * walk, since it supplies the story and the callback. Then `line` and `choices` must be called in
 * the order of play, because what is allowed depends on what came before: whether the heroine has
 * a face, and what the last line was. Ids met on the way are collected over all walks, so `unused`
 * makes sense only after the last one.
 */
import fs from 'node:fs'
import path from 'node:path'

const expressions = ['neutral', 'happy', 'sad', 'angry', 'surprised', 'shy']
const tiers = [1, 2, 3, 4, 5, 6, 7, 100, 101, 102, 103]
const longestLine = 160
const requiredVariables = ['player_name', 'phenotype', 'outfit', 'haircut', 'somePreviousOutfit', 'somePreviousHaircut', 'isPremiumOutfitOn']

/** Views by background set, for the sets that are drawn already; null for the others. */
function viewsOf(artFolder, set) {
  // Read from the disk at each call. Null means not drawn yet, which `background` treats
  // differently from a set that lacks the view.
  const file = path.join(artFolder, 'backgrounds', set, 'set.json')
  return fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')).views.map(view => view.name) : null
}

/** What a line, a command or a choice of one chapter may say, judged in the order in which a player meets them. */
export class ChapterRules {
  constructor(book, chapterNumber, chapter, artFolder) {
    this.book = book
    this.chapterNumber = chapterNumber
    this.chapter = chapter
    this.artFolder = artFolder
    // One set for the ids of all lists, which `begin` does not empty. Narrator is in it from the
    // start, so `unused` never complains of a chapter without one.
    this.seen = new Set(['Narrator'])
  }

  /**
   * Starts a walk: resets what depends on the order of play, but keeps `seen`.
   */
  begin(story, report) {
    this.story = story
    this.report = report
    this.hasFace = this.chapterNumber > 1 // kept from the chapter before
    this.last = ''
    const declared = [...story.variablesState._globalVariables.keys()]
    requiredVariables.filter(name => !declared.includes(name)).forEach(name => report(`does not declare ${name}`))
    this.declared = declared
  }

  /** Judges one line; true when it is dialogue. */
  line(text, tags) {
    // Set before the branch for commands, as `choices` must also know when a command came last.
    this.last = text
    if (text.startsWith('CMD ')) {
      this.command(text)
      return false
    }
    // At least one character has to follow the colon and the space, so "Anna: " alone is no
    // dialogue.
    const speaker = text.match(/^(\w+): ./)?.[1]
    if (!speaker) {
      this.report(`neither dialogue nor a command: «${text}»`)
      return false
    }
    if (speaker === 'Player') {
      if (!this.hasFace) this.report(`the heroine speaks before she has a face: «${text}»`)
    } else {
      this.use('characterStoryIdNames', speaker, text)
    }
    // Only the spoken words count: the 2 is for the colon and the space, so "Anna: Hello" has 11 -
    // 4 - 2 = 5.
    if (text.length - speaker.length - 2 > longestLine) this.report(`${text.length} characters are too long to read in a panel: «${text}»`)
    if (/CMD|PanToBG/.test(text)) this.report(`holds a command word: «${text}»`)
    for (const tag of tags) {
      const known = ['hidden_name', 'show_as_player', 'show_as_npc', 'instant_emotion'].includes(tag)
      // An expression passes with or without its prefix: `fe_happy` and `happy` are both known.
      if (!known && !expressions.includes(tag.replace(/^fe_/, ''))) this.report(`unknown tag ${tag}: «${text}»`)
    }
    return true
  }

  command(text) {
    const [, name, ...words] = text.split(' ')
    switch (name) {
      case 'FadeToBG':
      case 'PanToBG': return this.background(words[0], text)
      case 'PlayMusic': return this.use('musicTracks', words[0], text)
      case 'ShowItem': return this.use('showItems', words[0], text)
      case 'OpenFaceCloset': this.hasFace = true; return
      case 'ForceWearPhenotype': this.hasFace = true; return this.use('phenotypes', words[0], text)
      case 'ForceWearOutfit': return this.use('outfits', words[0], text)
      case 'ForceWearHaircut': return this.use('haircuts', words[0], text)
      case 'OpenCloset':
        // Checked here because `closet` assigns to this variable without asking whether it is
        // declared.
        if (words[2]) this.variable(words[2], text)
        return this.closet(this.book.outfits, 'outfits', words, text)
      case 'OpenHairCloset': return this.closet(this.book.haircuts, 'haircuts', words, text)
      case 'EnterName':
        if (words.length < 2) this.report(`has no caption: «${text}»`)
        return this.variable(words[0], text)
      case 'RandomReward': return this.expect(/^\w+ (Diamonds|Keys) \d+$/, words, text)
      case 'StartChooseItem': return this.expect(/./, words, text)
      case 'TimerStart': return this.expect(/^\d+ [1-3]$/, words, text)
      case 'Breadcrumb': return this.expect(/^\d+$/, words, text)
      case 'AudioCall': {
        // With this pattern `words[1]` is the bundle and `words[3]` the character, which the next
        // checks rely on.
        this.expect(/^Bundle \w+ CharacterName \w+ PriceTier \d+$/, words, text)
        if (!this.chapter.audioCalls?.some(call => call.bundle === words[1])) this.report(`the call is missing in chapter.json: «${text}»`)
        return this.use('characterStoryIdNames', words[3], text)
      }
      case 'OpenClosetAllAvailable':
      case 'LockCloset':
      case 'UnlockCloset':
      case 'ForceWearFormerOutfit':
      case 'ForceWearFormerHaircut': return
      default: this.report(`unknown command: «${text}»`)
    }
  }

  /**
   * Choices follow dialogue, except after StartChooseItem, where each answer must be the id of an
   * item in `showItems`. If nothing came before, `last` is empty and passes.
   */
  choices(texts) {
    const choosingItems = this.last.startsWith('CMD StartChooseItem')
    if (this.last.startsWith('CMD') && !choosingItems) this.report(`a line of dialogue must come right before choices, not «${this.last}»`)
    if (texts.length > 3) this.report(`more than three choices after «${this.last}»`)
    for (const text of texts) {
      // "PRICE_TIER 3 ID key Take it" gives the tier "3" and the answer "Take it"; after FREE the
      // tier stays undefined. Without a match both are undefined, so only the parsing is reported.
      const [, tier, answer] = text.match(/^(?:FREE|PRICE_TIER (\d+) ID) \w+ (.+)$/) ?? []
      if (!answer) this.report(`choice does not parse: «${text}»`)
      else if (choosingItems) this.use('showItems', answer, text)
      if (tier && !tiers.includes(Number(tier))) this.report(`unknown price tier: «${text}»`)
    }
  }

  /** Entries of chapter.json that no walk has met: a player would download them for nothing. */
  unused() {
    // Looks are left out: outfits, haircuts and phenotypes are never listed here. Before the first
    // `begin` there is no `report`, and the result is empty.
    return ['characterStoryIdNames', 'backgrounds', 'musicTracks', 'showItems']
      .flatMap(list => (this.chapter[list] ?? []).filter(id => this.report && !this.seen.has(id)).map(id => `${list}: ${id} is never used`))
  }

  use(list, id, text) {
    this.seen.add(id)
    if (!this.chapter[list]?.includes(id)) this.report(`${id} is missing in ${list} of chapter.json: «${text}»`)
  }

  background(view, text) {
    const sets = this.chapter.backgrounds
    const set = sets.find(id => viewsOf(this.artFolder, id)?.includes(view))
    if (set) this.seen.add(set)
    else if (sets.every(id => viewsOf(this.artFolder, id))) this.report(`no background of the chapter has this view: «${text}»`)
    else sets.forEach(id => this.seen.add(id))
  }

  closet(looks, list, [set, preselected, variable], text) {
    const offered = looks.filter(look => look.belongsToSets?.includes(set)).map(look => look.id)
    if (offered.length < 2) this.report(`a closet needs at least two looks: «${text}»`)
    if (!offered.includes(preselected)) this.report(`${preselected} is not in the set ${set}: «${text}»`)
    offered.forEach(id => this.use(list, id, text))
    // Picks at random in place of the player, so that story branches which depend on the look can
    // differ from walk to walk.
    if (variable && offered.length > 0) this.story.variablesState[variable] = offered[Math.floor(Math.random() * offered.length)]
    if (!this.hasFace) this.report(`a closet opens before the heroine has a face: «${text}»`)
  }

  variable(name, text) {
    if (!this.declared.includes(name)) this.report(`the story does not declare ${name}: «${text}»`)
  }

  expect(pattern, words, text) {
    if (!pattern.test(words.join(' '))) this.report(`wrong arguments: «${text}»`)
  }
}
