import { elias } from './elias.js';
import { mira } from './mira.js';

export const people = { elias, mira };
