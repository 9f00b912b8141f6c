import { beacon } from './beacon.js';
import { beginnings } from './beginnings.js';
import { coast } from './coast.js';
import { court } from './court.js';
import { crowds } from './crowds.js';
import { crumbs } from './crumbs.js';
import { doors } from './doors.js';
import { evenfall } from './evenfall.js';
import { glasshouse } from './glasshouse.js';
import { glassOrchard } from './glassorchard.js';
import { glimpses } from './glimpses.js';
import { guests } from './guests.js';
import { homecoming } from './homecoming.js';
import { kisses } from './kisses.js';
import { moonclub } from './moonclub.js';
import { mooring } from './mooring.js';
import { once } from './once.js';
import { orchard } from './orchard.js';
import { places } from './places.js';
import { quays } from './quays.js';
import { rooms } from './rooms.js';
import { storm } from './storm.js';
import { tables } from './tables.js';
import { turns } from './turns.js';
import { velvet } from './velvet.js';

/** The full pictures that people of the kit are in, by the drawings that they become. */
export const pictures = { ...beacon, ...beginnings, ...coast, ...court, ...crowds, ...crumbs, ...doors, ...evenfall, ...glasshouse, ...glassOrchard, ...glimpses, ...guests, ...homecoming, ...kisses, ...moonclub, ...mooring, ...once, ...places, ...quays, ...rooms, ...storm, ...tables, ...turns, ...velvet, ...orchard };
