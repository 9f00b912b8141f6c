import { alibi } from './alibi.js';
import { arrivals } from './arrivals.js';
import { badNights } from './badnights.js';
import { beacon } from './beacon.js';
import { beginnings } from './beginnings.js';
import { blazes } from './blaze.js';
import { branches } from './branches.js';
import { coast } from './coast.js';
import { copper } from './copper.js';
import { counted } from './counted.js';
import { court } from './court.js';
import { crowds } from './crowds.js';
import { crowns } from './crowns.js';
import { crumbs } from './crumbs.js';
import { decembers } from './decembers.js';
import { doors } from './doors.js';
import { eaten } from './eaten.js';
import { edges } from './edges.js';
import { embraces } from './embraces.js';
import { encores } from './encores.js';
import { evenfall } from './evenfall.js';
import { firstnight } from './firstnight.js';
import { footpaths } from './footpaths.js';
import { fourEvenings } from './fourevenings.js';
import { gales } from './gales.js';
import { gifts } from './gifts.js';
import { glasshouse } from './glasshouse.js';
import { glassOrchard } from './glassorchard.js';
import { glimpses } from './glimpses.js';
import { grafts } from './grafts.js';
import { guests } from './guests.js';
import { harbour } from './harbour.js';
import { hedges } from './hedges.js';
import { homecoming } from './homecoming.js';
import { homewards } from './homewards.js';
import { jars } from './jars.js';
import { keepsakes } from './keepsakes.js';
import { kindling } from './kindling.js';
import { kisses } from './kisses.js';
import { landfall } from './landfall.js';
import { lanterns } from './lanterns.js';
import { lastSet } from './lastset.js';
import { leftovers } from './leftovers.js';
import { letters } from './letters.js';
import { linens } from './linen.js';
import { lowbranch } from './lowbranch.js';
import { luggage } from './luggage.js';
import { midnight } from './midnight.js';
import { moonclub } from './moonclub.js';
import { mooring } from './mooring.js';
import { needlework } from './needlework.js';
import { nineSteps } from './ninesteps.js';
import { norrey } from './norrey.js';
import { noWind } from './nowind.js';
import { objects } from './objects.js';
import { once } from './once.js';
import { orchard } from './orchard.js';
import { ovenlight } from './ovenlight.js';
import { overdue } from './overdue.js';
import { paperThree } from './paperthree.js';
import { places } from './places.js';
import { quays } from './quays.js';
import { rooms } from './rooms.js';
import { saltmere } from './saltmere.js';
import { sandwich } from './sandwich.js';
import { seaStreet } from './seastreet.js';
import { seconds } from './seconds.js';
import { setdown } from './setdown.js';
import { shards } from './shards.js';
import { sixForks } from './sixforks.js';
import { smoke } from './smoke.js';
import { solitude } from './solitude.js';
import { sprouts } from './sprouts.js';
import { storm } from './storm.js';
import { surprises } from './surprises.js';
import { tables } from './tables.js';
import { takings } from './takings.js';
import { teatime } from './teatime.js';
import { tellings } from './tellings.js';
import { tokens } from './tokens.js';
import { tricks } from './tricks.js';
import { turns } from './turns.js';
import { unsaid } from './unsaid.js';
import { velvet } from './velvet.js';
import { wedding } from './wedding.js';
import { wednesday } from './wednesday.js';
import { windfalls } from './windfalls.js';
import { winterBoat } from './winterboat.js';

/** The full pictures that people of the kit are in, by the drawings that they become. */
export const pictures = {
  ...alibi,
  ...arrivals,
  ...badNights,
  ...beacon,
  ...beginnings,
  ...blazes,
  ...branches,
  ...coast,
  ...copper,
  ...counted,
  ...court,
  ...crowds,
  ...crowns,
  ...crumbs,
  ...decembers,
  ...doors,
  ...eaten,
  ...edges,
  ...embraces,
  ...encores,
  ...evenfall,
  ...firstnight,
  ...footpaths,
  ...fourEvenings,
  ...gales,
  ...gifts,
  ...glassOrchard,
  ...glasshouse,
  ...glimpses,
  ...grafts,
  ...guests,
  ...harbour,
  ...hedges,
  ...homecoming,
  ...homewards,
  ...jars,
  ...keepsakes,
  ...kindling,
  ...kisses,
  ...landfall,
  ...lanterns,
  ...lastSet,
  ...leftovers,
  ...letters,
  ...linens,
  ...lowbranch,
  ...luggage,
  ...midnight,
  ...moonclub,
  ...mooring,
  ...needlework,
  ...nineSteps,
  ...noWind,
  ...norrey,
  ...objects,
  ...once,
  ...ovenlight,
  ...overdue,
  ...paperThree,
  ...places,
  ...quays,
  ...rooms,
  ...saltmere,
  ...sandwich,
  ...seaStreet,
  ...seconds,
  ...setdown,
  ...shards,
  ...sixForks,
  ...smoke,
  ...solitude,
  ...sprouts,
  ...storm,
  ...surprises,
  ...tables,
  ...takings,
  ...teatime,
  ...tellings,
  ...tokens,
  ...tricks,
  ...turns,
  ...unsaid,
  ...velvet,
  ...wedding,
  ...wednesday,
  ...windfalls,
  ...winterBoat,
  ...orchard,
};
