/*
 * Collects the characters into one object, keyed by the names they are imported under.
 */
import { ansel } from './ansel.js';
import { corvin } from './corvin.js';
import { costumes } from './costumes.js';
import { elias } from './elias.js';
import { frost } from './frost.js';
import { hana } from './hana.js';
import { idris } from './idris.js';
import { jonah } from './jonah.js';
import { lisle } from './lisle.js';
import { marlow } from './marlow.js';
import { mira } from './mira.js';
import { purser } from './purser.js';
import { rowan } from './rowan.js';
import { sable } from './sable.js';
import { theo } from './theo.js';
import { tilda } from './tilda.js';
import { vivienne } from './vivienne.js';

/**
 * `costumes` is spread last, so an entry there replaces a person with the same key.
 */
export const people = { elias, mira, corvin, tilda, jonah, rowan, sable, idris, hana, theo, vivienne, marlow, ansel, purser, frost, lisle, ...costumes };
