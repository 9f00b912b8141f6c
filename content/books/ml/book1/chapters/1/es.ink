// Mooring Lights, chapter 1: The Evening Boat

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

// Remembered in later chapters
VAR told_elias = 0      // she told him on the ferry that she came to sell
VAR caught_rope = 0
VAR saw_ladder = 0      // she saw the iron ladder from the water
VAR hid_key = 0         // she did not show Corvin the key
VAR elias = 0           // how warm things are between them
VAR tower_outfit = "of2_knit"
VAR moved_piece = 0     // she made a move in Gran's unfinished game
VAR climbed = 0         // she tried the iron ladder
VAR sheep = 0        // the sheep that she named: 1 Monday, 2 Duchess

-> ferry

=== ferry ===
CMD FadeToBG ferry_cargo
CMD PlayMusic harbor_theme
Narrator: El último barco a Saltmere lleva once ovejas, un piano y a ti.
Narrator: Solo el piano tiene billete de vuelta. # FadeToBG ferry_ticket
Narrator: Has encontrado un rincón sin viento, junto a una ventana oscura. En ella flota una cara que te mira. # FadeToBG ferry_cargo
CMD OpenFaceCloset
Player: Hola, tú. Una de las dos lleva en pie desde las cinco. # fe_neutral
Narrator: Pasa el sobrecargo con un lápiz mojado. Necesita un nombre para su lista. # purser holds list # FadeToBG moment_list
Player: ¿Para qué quiere un nombre? # fe_neutral
Purser: Por si acaso. # fe_neutral # holds list # shrugs
CMD EnterName player_name ¿Qué nombre le das?
Player: {player_name}. {player_name} Pell. # fe_neutral # purser holds list
Narrator: Al oír «Pell», el lápiz se detiene. Luego lo escribe muy pequeño, como para ahorrar papel. # purser fe_reads
Narrator: A las ovejas les ha deseado buen viaje. A ti no. # purser fe_neutral # player fe_surprised
Player: Muy bien. Una vuelta por cubierta. # fe_angry # alone # FadeToBG ferry_cargo
Narrator: Al doblar la esquina, el viento deshace en cuatro segundos lo que esta mañana te costó diez minutos.
CMD OpenHairCloset ferry hr1_loose
Player: Ya está. A ver si ahora puedes. # fe_happy # alone
Elias: Estás apoyada en mi piano. # fe_angry # player fe_surprised # FadeToBG moment_piano
Player: Perdona. ¿Es tuyo? # fe_shy
Elias: Hasta el lunes. Alquilado, para una boda. # fe_neutral
Player: ¿Y tocas? # fe_happy
Elias: Yo cargo. # fe_neutral # player fe_happy
Narrator: Aprieta un nudo que ya estaba apretado. Va arremangado. Es noviembre. # elias fe_reads # FadeToBG moment_piano
Elias: En noviembre no viene nadie. # fe_neutral # denies
Elias: O sea que te has perdido, o eres de Hacienda. # fe_happy
Player: ¿Tengo cara de Hacienda? # fe_happy # FadeToBG moment_tax
Elias: Primero mandan a las simpáticas. # fe_neutral
* [FREE c1_truth «He venido a vender un faro.»]
    ~ told_elias = 1
    ~ elias += 1
    Player: He venido a vender un faro. ¿Sabes de alguien que necesite uno? # fe_happy
    Narrator: La cuerda deja de correr entre sus manos. # elias fe_surprised # FadeToBG moment_hesters_girl
    Elias: Eres la niña de Hester. # fe_surprised
    Player: La niña de su hija. Tenía ocho años cuando nos fuimos. # fe_neutral
    Elias: Yo, diez. Sujetaba la pasarela. # fe_neutral
    Elias: Me vomitaste en las botas. # fe_happy # player fe_shy # chuckles
    Player: Preferiría que eso no constara en la venta. # fe_happy
* [FREE c1_holiday «Vacaciones. Me gusta la lluvia.»]
    Player: Estoy de vacaciones. Me gusta la lluvia. # fe_happy
    Elias: Vas a tener donde elegir. Hay de cuatro clases. # fe_happy
    Player: ¿Y esta cuál es? # fe_neutral
    Elias: Esta es una noche seca. # fe_neutral # looks_up
    Narrator: Mira la etiqueta de tu maleta. Dice PELL, con las mayúsculas de tu madre. # FadeToBG moment_hesters_girl
    Narrator: La lee, y te deja tus vacaciones. # player fe_shy
- Narrator: Metes la mano en el bolsillo. Ahí sigue. Pesa más de lo que le hace falta a una llave. # player fe_neutral
CMD ShowItem brass_key
Narrator: El abogado te la mandó en un tarro de mermelada. «Su abuela insistió en el tarro», escribió. # aside # FadeToBG ferry_jar
Player: ¿Es ese? ¿Allá arriba, en el cabo? # fe_neutral # holds key # FadeToBG moment_key
Elias: Ese es el faro. # fe_neutral # nods
Elias: Era. Lleva veinte años apagado. # fe_reads # player fe_sad # FadeToBG moment_hesters_girl
Player: Sé muy bien cuántos. # fe_angry # holds key
Narrator: El ferri se inclina al virar. El piano tararea para sí una sola nota grave.
CMD PlayMusic lantern_mystery
CMD FadeToBG moment_blaze
Narrator: Y el mar entero se vuelve blanco. # fe_surprised # instant_emotion
Narrator: El blanco resbala por la cubierta: ovejas, cuerdas, la cara de él, tus manos. Luego, oscuridad. Luego vuelve. # player fe_surprised # elias fe_surprised # FadeToBG moment_white
Player: Dijiste que estaba apagado. # fe_angry
Narrator: Elias no mira la luz. Mira el reloj. # elias fe_reads
Elias: Las once menos veinte. # fe_reads
Player: ¿Te pones a mirar la hora? [i]¿Ahora?[/i] # fe_surprised
Elias: Mañana la preguntará todo el mundo. Y no la sabrá nadie más. # fe_neutral # player fe_neutral
Narrator: Arriba, en el puente, alguien se ha quitado la gorra. # aside # FadeToBG moment_bridge
Player: ¿Quién tiene llave de esa torre? # fe_angry # FadeToBG moment_white
Narrator: Te mira el puño, y el trocito de latón que asoma. # player holds key # elias fe_reads # FadeToBG moment_your_fist
Elias: Tú. # fe_neutral # player fe_surprised # nods
-> a_mile

=== a_mile ===
CMD PlayMusic night_water
-> last_mile

=== last_mile ===
Narrator: Queda una milla de agua. A bordo nadie la pasa bajo techo. # player fe_neutral # FadeToBG moment_mile
Narrator: El sobrecargo ha salido con la lista en la mano. Las salpicaduras ya han llegado a los nombres. # purser holds list # FadeToBG moment_spray
Purser: Yo le subí a bordo la maleta. Hace veinte años. La pequeña, la del conejo. # fe_shy # holds list # player fe_surprised
Player: El conejo iba dentro. Lo dibujé en la tapa para que supiera cuál era la suya. # fe_happy
Purser: Se pasó toda la travesía de pie en la popa. Le dije que había sopa. # fe_sad # holds list # player fe_reads
Player: Estaba esperando a que la abuela lo encendiera. # fe_sad
Narrator: Creías que, si parpadeabas, te lo perderías. Tenías ocho años. No parpadeaste hasta llegar al continente.
Narrator: El sobrecargo mira el haz de luz, y luego se mira los zapatos. # purser fe_shy # purser looks_up
Purser: Bueno. Pues ahí lo tiene. # fe_shy # holds list # player fe_shy
Narrator: Chupa el lápiz. Te busca en la lista, entre el piano y las ovejas, y repasa tu nombre. Más grande. # player fe_shy # elias fe_surprised # purser fe_reads # FadeToBG moment_crossing
Elias: Eso no lo había hecho nunca. # fe_surprised # FadeToBG moment_alps # denies
Player: ¿El qué? ¿Escribir? # fe_happy
Elias: Cambiar de opinión. # fe_neutral
Narrator: El puerto se abre entre dos muros negros. Tu madre tiene una palabra para este pueblo: «allí». «Allí» no se vuelve. # player fe_angry
Player: Mi madre cree que estoy en los Alpes. # fe_shy # FadeToBG moment_snow
Elias: ¿En noviembre? # fe_surprised
Player: Le hicieron tanta ilusión los Alpes que no preguntó. # fe_reads
Elias: Algunos años nieva en el cabo. Podrías ponerte delante. # fe_happy # shrugs
Narrator: Tardas un momento en ver que se está ofreciendo a ayudarte a mentirle a tu madre. # player fe_happy
-> ditto

=== ditto ===
Narrator: Algo tibio se te apoya en las corvas. Tiene cuatro patas y se está comiendo la etiqueta de tu maleta. # player fe_surprised # FadeToBG moment_ditto
Purser: Esa es la número once. En mi lista solo pone «ídem». No me gusta desembarcar a un ídem. # fe_shy # holds list # player fe_happy # FadeToBG moment_named
Narrator: La oveja te mira como si le hubieran hablado muy bien de ti. # player fe_reads
* [FREE c1_monday «Ponga “Lunes”.»]
    ~ sheep = 1
    Player: Lunes. Es el día en que me voy. # fe_happy # FadeToBG moment_named
    Narrator: Lo apunta. Lunes sigue masticando. No tiene pinta de querer irse a ninguna parte. # purser fe_reads
* [FREE c1_duchess «Ponga “Duquesa”.»]
    ~ sheep = 2
    Player: Duquesa. ¿Quién más viaja con piano? # fe_happy # FadeToBG moment_named
    Narrator: Le pone la mayúscula con adorno. La oveja levanta la barbilla. Ya se preguntaba cuándo se iba a dar cuenta alguien. # purser fe_reads
- Elias: Ahora es tuya. En la isla no se les pone nombre. Se les sube a la cabeza. # fe_neutral # player fe_happy # FadeToBG moment_alps # denies
-> quay

=== quay ===
CMD FadeToBG quay_backs
Narrator: El pueblo entero está en el muelle, en abrigo y camisón. Nadie saluda.
Narrator: Todos están de espaldas al barco, mirando a lo alto de la colina.
Narrator: Así que no hay nadie para agarrar la cuerda. Elias suelta una maldición, con educación, y busca unas manos. # with player elias # elias fe_angry # FadeToBG moment_throw
CMD TimerStart 8 2
Elias: ¡Eh, tú! ¡{told_elias:Faro|Vacaciones}! ¡Agárrala! # fe_angry # player fe_surprised
* [FREE c1_catch Agarrar la cuerda]
    ~ caught_rope = 1
    ~ elias += 1
    CMD FadeToBG moment_rope
    Narrator: Te cae encima como un perro mojado. Aguantas.
    CMD FadeToBG moment_round_the_post
    Elias: Alrededor del poste. Al revés. No, al... Así. # fe_neutral # player fe_reads
    Player: ¿Es normal que duela? # fe_angry
    Elias: Solo si lo haces bien. # fe_happy # player fe_happy # FadeToBG moment_round_the_post # with player # chuckles
* [FREE c1_miss Apartarte]
    Narrator: Te apartas con cierta elegancia. La cuerda pasa de largo y cae al agua. # player fe_surprised # FadeToBG quay_missed
    Elias: Esa era la punta que necesitábamos. # fe_neutral # player fe_shy # FadeToBG moment_needed # sighs
    Player: Podrías haber avisado. # fe_angry
    Elias: Dije «agárrala». # fe_happy
- Narrator: Sobre los tejados, el haz gira y gira, como si no hubiera hecho otra cosa en la vida. # player fe_neutral # FadeToBG quay_backs # aside
Narrator: Cuatrocientas cabezas giran con él. # aside
CMD PlayMusic harbor_theme
Mira: Me debes una bicicleta. # fe_angry # player fe_surprised # FadeToBG moment_pedal
Player: ¿Cómo dices? # fe_surprised
Mira: Roja. Con un pedal. Te tiraste con ella de este muelle el verano de los siete años. # fe_angry # player fe_shy
Player: ¿...Mira? # fe_surprised
Mira: Le dije a mi madre que la había robado un marinero. ¡Se pasó una semana preguntando barco por barco! # fe_happy # player fe_happy
CMD FadeToBG moment_hug
Narrator: Te abraza fuerte. Huele a canela. Le tiemblan las manos. Se da cuenta de que te das cuenta.
CMD FadeToBG moment_hug
Mira: Es el frío. Y la lámpara de la muerta. Sobre todo el frío. # fe_shy # player fe_sad # looks_away
Player: No la encendió la abuela, Mira. # fe_sad # FadeToBG moment_cold
Mira: No. Lleva seis semanas en el cementerio. Yo hice los sándwiches. # fe_sad
Mira: ¿Y entonces quién? No me lo digas. Tengo que dormir sola encima de un horno. # fe_surprised # player fe_happy
Corvin: Señorita Pell. Estará usted helada, y nadie tiene la educación de decírselo. # fe_happy # player fe_surprised # mira fe_angry # FadeToBG moment_offer
CMD FadeToBG moment_offer
Narrator: Un paraguas se abre sobre ti. Todavía no llueve. El hombre que está debajo lleva los únicos zapatos secos de Saltmere, y piensa conservarlos así. # corvin fe_happy
Corvin: Corvin Lisle, de la Compañía del Puerto. Yo le tenía muchísimo cariño a su abuela. # fe_sad # player fe_neutral
Mira: Mandó una corona. Con el nombre de la Compañía. Dos veces. # fe_angry # player fe_happy
Corvin: La florista fue muy concienzuda. # fe_neutral # shrugs
Corvin: Le hicimos una oferta por la torre. Me he tomado la libertad de mejorarla. # fe_happy # player fe_neutral # mira fe_angry
Narrator: Te da un sobre. El papel es tan grueso que no se deja doblar. # player fe_reads # player holds envelope # FadeToBG moment_envelope
Player: Es mucho dinero por una lámpara que lleva veinte años sin funcionar. # fe_angry # holds envelope
Narrator: La lámpara en cuestión le pasa por encima del paraguas. # mira fe_happy
Corvin: Es un precio generoso por unas escaleras. Ahí dentro no hay nada más. # fe_neutral # denies
Corvin: La llave la lleva usted encima, ¿verdad? Tengo entendido que no hay más que una. # fe_neutral # mira fe_angry # FadeToBG moment_offer
* [FREE c1_show Enseñarle la llave]
    Player: Aquí está. Vino en un tarro de mermelada. # fe_neutral # holds key # FadeToBG moment_jam_jar # with corvin
    Narrator: La mira un poco más de lo que se mira una llave. # corvin fe_reads
    Corvin: Muy propio de ella. Guárdela bien. Esta noche, sobre todo. # fe_happy
* [FREE c1_hide «La tiene mi abogado.»]
    ~ hid_key = 1
    Player: La tiene mi abogado. En el continente. # fe_neutral # looks_away
    Corvin: Muy sensato. # fe_happy
    Narrator: Se lo dice a tu bolsillo derecho. # player fe_shy
    Mira: Mientes como tu abuela. Ella tampoco parpadeaba. # fe_happy # player fe_happy # chuckles
- Narrator: En su colina, la torre sigue brillando. Te gustaría llegar antes de que quien sea se vaya a casa. # player fe_neutral # player holds nothing # FadeToBG quay_backs # aside
Mira: Está el camino. Cuarenta minutos, y yo hablo todo el rato, por si los muertos. # fe_happy # with player mira
Elias: O está mi barca. Diez minutos. Llegarías por debajo. # fe_shy # FadeToBG moment_skiff
* [FREE c1_road Ir por el camino con Mira]
    -> road
* [PRICE_TIER 103 ID c1_row Dejar que Elias te lleve remando bajo el acantilado]
    -> row

=== road ===
CMD FadeToBG moment_gate
Mira: Y ahí se cayó el párroco. Y ahí se volvió a caer. # fe_happy # player fe_happy # FadeToBG moment_gate
Player: Oye, Mira. ¿Qué dice aquí la gente de la abuela? # fe_neutral
Narrator: Por primera vez en media hora, hay silencio. # mira fe_reads # FadeToBG moment_fell_asleep
Mira: Que se durmió. # fe_sad # player fe_surprised # looks_away
Mira: Una noche en cincuenta años. El Constance volvió a oscuras, y a bordo iban cuatro hombres. # fe_sad # player fe_sad
Player: Mi madre me dijo que se rompió la lámpara. # fe_angry
Mira: Tu madre fue buena. La mía también. Le mandaba a tu abuela un pan cada viernes, y no la saludó jamás. # fe_shy # player fe_sad
Narrator: Empieza a llover, con todas las estrellas en su sitio. Es la segunda clase, la que viene de abajo. # player fe_surprised # FadeToBG moment_gate_rain # player looks_up
Mira: Aquí es donde me doy la vuelta. Soy valentísima, pero solo hasta esta verja. # fe_happy # player fe_happy
Mira: Mañana desayunas en mi casa. Si te asesinan, me quedo con el dinero de la bicicleta. # fe_happy
-> at_stone

=== at_stone ===
CMD FadeToBG cape_road_rain
CMD PlayMusic night_water
-> stone

=== stone ===
Narrator: Su linterna se aleja cuesta abajo. Se para dos veces. Crees que mira atrás, así que saludas, a oscuras, a nadie. # with player # player fe_happy # FadeToBG moment_waving
Narrator: Pasada la verja hay una piedra junto al camino, tan alta como tú. Solo la ves cuando llega el haz. # player fe_neutral # aside # FadeToBG cape_road_rain
Narrator: PERDIDOS, dice. Y otra vez la oscuridad. # aside # FadeToBG cape_road_lost
Narrator: Esperas la vuelta siguiente. CONSTANCE. Oscuro. Podrías seguir andando. Te quedas bajo la lluvia, leyendo a la velocidad de un faro. # aside # FadeToBG cape_road_ship
Narrator: NUEVE DE NOVIEMBRE. # player fe_surprised # aside # FadeToBG cape_road_ninth
Player: Eso es pasado mañana. # fe_neutral # FadeToBG cape_road_rain # with player
Narrator: Hay cuatro nombres. Alcanzas a leer dos, y medio tercero. Debajo del último, el cantero ha dejado sitio para otra línea. # player fe_sad # aside # FadeToBG cape_road_names
Narrator: Al pie, alguien ha puesto flores. Te agachas. Son rosas, muy pálidas, y no están mojadas. # player fe_surprised # FadeToBG moment_twenty
Narrator: Son de madera. Cada pétalo es una viruta, enroscada y sujeta con una astilla. # player fe_neutral
Player: ¿Quién hace algo así y lo deja bajo la lluvia? # fe_sad
Narrator: Pasa el haz. Una rosa está amarilla de vieja. Otra, gris. La más nueva todavía huele a cedro. # player fe_reads
Narrator: Hay veinte. Las cuentas dos veces, y te lleva siete vueltas de la lámpara. # player fe_sad
Narrator: Arriba, en la casa, hay una ventana. Jurarías que alguien acaba de apartarse de ella. # player fe_surprised # FadeToBG cape_road_rain # aside
Player: ¿Hola? # fe_surprised
Narrator: La lluvia sigue su camino. Tú también, un poco más deprisa.
-> cottage

=== row ===
~ saw_ladder = 1
~ elias += 2
CMD PlayMusic night_water
CMD FadeToBG cliff_afloat
Narrator: La barca es pequeña, verde y perfecta. Te da miedo ponerle los pies encima. # player fe_shy
Player: ¿La hiciste tú? # fe_happy # FadeToBG moment_rowed
Elias: Cuatro veces. Tres fueron de práctica. # fe_neutral # shrugs
Narrator: Rema sin volverse a mirar. El acantilado se acerca y se lleva las estrellas.
Player: Todos se callaron cuando dije mi apellido. Tú también te callaste. # fe_angry
Elias: Yo siempre estoy callado. A la gente le gusta. Creen que escucho. # fe_happy
Player: ¿Y escuchas? # fe_neutral
Narrator: Dos golpes de remo. Tres. # elias fe_reads
Elias: Mi padre era el segundo del Constance. # fe_sad # player fe_surprised # FadeToBG moment_mate
Elias: Dicen que tu abuela se durmió, que la lámpara se apagó y que él volvió a casa a tientas. # fe_sad # player fe_sad
Player: Y tú me llevas remando hasta su puerta. # fe_shy
Elias: Ella me pagó los primeros formones. Los dejó en el escalón. Nunca dijo una palabra. # fe_shy # player fe_surprised # denies
Elias: Eso no lo haces si te dormiste. O solo lo haces si te dormiste. Llevo veinte años sin decidirme. # fe_reads # player fe_shy
Narrator: Recoge los remos. Aquí abajo todo es negro. El haz pasa muy por encima, ocupado con otra gente. # elias fe_reads
Narrator: Levanta el farol. # player fe_neutral # elias holds lantern # FadeToBG moment_lifts
Elias: Mira allí. No señales. # fe_neutral # holds lantern
Narrator: Una escalera de hierro trepa por la roca, derecha hasta la torre. No se le ha perdido nada ahí. # player fe_surprised # FadeToBG moment_below
Narrator: Está roja, con veinte años de óxido. Menos los peldaños, que están [b]relucientes[/b]. # FadeToBG cliff_shining # aside
Player: Alguien la usa. # fe_surprised # FadeToBG moment_below
Elias: Alguien con los pies pequeños. Yo construyo cosas. Me fijo en lo que se gasta. # fe_neutral # holds lantern
Narrator: Una ola salta la borda y se te sienta en el regazo. # player fe_surprised
Elias: Tu parada. Cuidado con las algas. # fe_happy # holds lantern
Narrator: Te tiende la mano para bajar a tierra. A los dos les cuesta un momento devolver las manos. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_ashore
-> landing

=== landing ===
Narrator: Junto a la escalera hay un sendero, si una es cabra. Elias amarra la barca a una argolla y mira una cosa y la otra. # player fe_neutral # elias fe_neutral # FadeToBG moment_rungs
Elias: El sendero es lento. La escalera está prohibida. # fe_neutral
Player: ¿Por quién? # fe_happy
Elias: Por el sentido común. # fe_neutral # player fe_happy # shrugs
* [FREE c1_climb Probar la escalera]
    ~ climbed = 1
    Player: Sujétame el farol. # fe_happy # elias holds lantern
    Narrator: Los peldaños están fríos y lisos como cucharas. Alguien ha engrasado los pernos. Subes seis, luego nueve, con el mar hablando bajo tus talones. # elias fe_surprised # FadeToBG moment_climbed
    Elias: Con esa altura ya has dejado clara tu postura. # fe_angry # holds lantern
    Player: Aquí arriba hay algo enganchado. # fe_neutral
    Narrator: De un perno cuelga un trocito de tela, como un sello de correos. Es amarillo y está tieso de cera. Te lo guardas, junto a la llave. # aside # FadeToBG cliff_scrap
    Narrator: Bajar es más difícil. El último peldaño no está donde lo dejaste, y de pronto hay un brazo en tu cintura y roca bajo tus botas. # player fe_shy # elias fe_shy # elias holds nothing # FadeToBG moment_caught
    Elias: Dije que yo solo remaba. # fe_shy # looks_away
    Player: No has dicho eso en ningún momento. # fe_happy
    Elias: Estaba a punto. # fe_shy
    CMD FadeToBG lighthouse_hill
* [FREE c1_path Ir por el sendero]
    Player: Le prometí a mi madre morirme de algo aburrido. # fe_happy
    CMD FadeToBG lighthouse_hill
    Narrator: Va delante y lleva el farol hacia atrás, para que la luz caiga donde pisas tú. Él va tropezando con todo. # player fe_happy # FadeToBG moment_bush
    Player: Acabas de chocar con un arbusto. # fe_happy
    Elias: Siempre ha estado ahí. # fe_neutral # holds lantern # shrugs
    Narrator: A medio camino te espera. Abajo, la barca verde cabecea contra la roca. Desde aquí ves al pueblo entero en camisón, mirando hacia arriba. # FadeToBG lighthouse_nightshirts # aside
    Player: ¿De qué tienen miedo? # fe_neutral # FadeToBG moment_line
    Elias: De que sea ella. # fe_sad # holds lantern
    Elias: Y de que no lo sea. # fe_reads # holds lantern # player fe_sad
- Narrator: Arriba se detiene, ante una línea que tú no ves. Al otro lado está la verja del jardín de la abuela. # player fe_neutral # FadeToBG moment_line
Elias: Yo me despido aquí. # fe_neutral # holds lantern
Narrator: Le das las gracias. Antes de irse, también saluda a la verja con la cabeza. # elias fe_shy # elias nods
-> cottage

=== cottage ===
CMD FadeToBG cottage_cold
CMD PlayMusic cottage_clock
Narrator: La casa de la farera no está cerrada con llave. En la mesa hay una sola taza, boca abajo, lavada.
Narrator: Estás calada hasta los huesos. El armario de la abuela huele a jabón y a cuerda, y todo lo que hay dentro te sirve. # player fe_sad # FadeToBG moment_drenched
CMD OpenCloset cottage of2_knit tower_outfit
{ tower_outfit == "of5_oilskin":
    Player: Un impermeable. Ahora parece que sé lo que hago. # fe_happy # FadeToBG cottage_cold
- else:
    Player: Ya está. Casi parece que me esperaban. # fe_happy # FadeToBG cottage_cold
}
Narrator: En la pared hay un cuadrito de la torre de noche, con la lámpara encendida. La pintura es reciente. # player fe_surprised # aside # FadeToBG cottage_painting
CMD UnlockCloset
Narrator: Hay una lata de galletas en el estante y un abrigo viejo en el gancho. Aquí fuiste niña. Conoces las reglas. # with player # player fe_happy # FadeToBG cottage_cold
Player: ¿Primero las galletas o primero los bolsillos, abuela? # fe_neutral
* [FREE c1_tin La lata de galletas]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: Galletas, ninguna. Unas monedas, y una nota a lápiz: «Para el ferri de vuelta. Si no hay más remedio.» # player fe_surprised # player holds letter # FadeToBG moment_note
* [FREE c1_coat Los bolsillos del abrigo]
    CMD RandomReward ml1_cottage Diamonds 3
    Narrator: Cordel, un caramelo de menta y unas monedas envueltas en una nota: «Para el ferri de vuelta. Si no hay más remedio.» # player fe_surprised # player holds letter # FadeToBG moment_note
- Player: Sabías que vendría. # fe_shy # holds letter
Player: Y sabías que miraría ahí. # fe_happy # holds letter
-> game

=== game ===
Narrator: Deberías subir derecha a esa lámpara. Antes cuelgas la ropa mojada en una silla. Es increíble lo que puede tardarse en colgar una manga. # player fe_neutral # player holds nothing # FadeToBG cottage_hung # aside
Narrator: Esta habitación la conoces desde abajo. La mesa era un techo. Debajo tenías una lámpara y un conejo, y había una norma sobre las galletas. # player fe_happy # aside # FadeToBG cottage_cold
Narrator: En el alféizar hay un tablero de damas, con una partida a medias. # player fe_neutral # FadeToBG moment_game
Player: ¿Con quién jugabas? Con lo que odiabas perder. # fe_neutral
Narrator: Debajo del tablero hay un papelito con dos columnas. Bajo la H hay tantas rayas que se le acabó el papel y tuvo que darle la vuelta. # FadeToBG moment_tally
Narrator: Bajo la E hay tres. # player fe_happy
Player: Bueno, mucho no perdías. # fe_happy # chuckles
Narrator: Ganan las blancas. Pero en el borde hay una ficha negra que podría comerse dos, si la dejaran. Y les toca a las negras.
Narrator: Les toca a las negras desde hace seis semanas. # player fe_sad
* [FREE c1_move Mover por E]
    ~ moved_piece = 1
    Narrator: Clic. Clic. Dejas las dos fichas blancas en el alféizar. Donde estaban quedan dos círculos limpios en el polvo. # FadeToBG moment_taken
    Player: Perdona, abuela. Tú me lo habrías hecho a mí. # fe_happy
    Narrator: Te lo hacía. Tenías seis años. Decía que era bueno para el carácter, y se comía tu galleta.
* [FREE c1_wait Dejarla como está]
    Narrator: Retiras la mano. Alguien todavía lo está pensando. Soplas el polvo, con cuidado, para que no se mueva nada.
    Player: Tómate tu tiempo, E. # fe_neutral
- Narrator: Acercas los dedos a la cocina, por costumbre. Los retiras. Luego los pones otra vez, bien planos, en la tetera. # player fe_neutral # FadeToBG moment_warm
Narrator: Está caliente. # player fe_surprised
Player: Yo no he encendido la cocina. # fe_surprised # denies
Narrator: La taza de la mesa estaba boca abajo, lavada. Le das la vuelta. Queda una gota de agua que no ha tenido tiempo de secarse. # player fe_surprised # FadeToBG moment_upside_down
Narrator: Al otro lado de la ventana gira el haz. Agarras la llave, el abrigo y, tras pensarlo un poco, el atizador. # player fe_neutral # FadeToBG cottage_cold # with player
-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> tower

=== tower ===
CMD FadeToBG moment_orange
CMD PlayMusic lantern_mystery
Narrator: En el escalón de la torre hay una anciana sentada, con un impermeable amarillo. Está pelando una naranja. # FadeToBG moment_orange # tilda fe_reads
Tilda: Llegas tarde. # fe_angry # holds orange
Player: ¿A qué? # fe_surprised
Tilda: Al entierro. # fe_neutral # instant_emotion # player fe_sad # holds orange
Player: Nadie me avisó hasta que ya había pasado. # fe_sad
Tilda: Hm. Esa sería yo. No me gustan los teléfonos. # fe_reads # holds orange # player fe_angry # shrugs
Tilda: Tilda. Tu abuela y yo tuvimos este faro encendido treinta años. Y luego, veinte apagado. # fe_neutral # player fe_surprised # holds orange
Player: Apagado no está. # fe_neutral # FadeToBG moment_above
Narrator: Cuarenta metros por encima de su cabeza, la luz barre el mar. # player looks_up
Tilda: Tengo ojos. # fe_angry # player fe_surprised # holds orange
Player: ¿Quién hay arriba? # fe_neutral
Tilda: Nadie. Llevo en este escalón desde las nueve. No ha entrado ni salido nadie. # fe_neutral # holds orange # denies
Narrator: Junto a sus botas hay cáscaras de tres naranjas. Calculas que son unas dos horas. # aside # FadeToBG lighthouse_peel
{ saw_ladder:
    Narrator: Son unas botas muy pequeñas. # player fe_surprised # aside
    Player: Tienes los pies pequeños, Tilda. # fe_happy # FadeToBG moment_orange
    Tilda: Lo tengo todo pequeño. Se ahorra en jabón. # fe_neutral # holds orange # shrugs
    Narrator: Pero esconde las botas bajo el impermeable. # tilda fe_shy
    { climbed:
        Narrator: El bajo del impermeable tiene un agujero del tamaño de un sello. Le tiendes el trocito de tela amarilla. Lo toma y se lo guarda. # tilda fe_shy
        Tilda: Ya me preguntaba yo dónde andaría. # fe_neutral # player fe_happy
    }
}
Narrator: Se corre para hacerte sitio. Le cruje la rodilla izquierda. # player fe_neutral # FadeToBG moment_half_orange
Tilda: ¿Subes, o quieres media naranja? # fe_neutral # holds orange
* [FREE c1_up Subir]
    Player: Subo. # fe_angry
    Tilda: Ciento doce escalones. El sesenta está suelto. No me des las gracias. # fe_neutral # holds orange
* [FREE c1_orange Primero, la naranja]
    Narrator: Te sientas a su lado. La naranja está fría y muy dulce. Nadie habla. # with player tilda # tilda holds orange # FadeToBG moment_sat
    Tilda: Ella hacía eso. Sentarse. Casi nadie sabe. # fe_shy # holds orange # player fe_sad # nods
    Tilda: Ciento doce escalones. El sesenta está suelto. Eso solo se lo digo a quien me cae bien. # fe_happy # player fe_happy # holds orange
- Narrator: La llave gira como si alguien hubiera engrasado ayer la cerradura. # alone # with player # player holds key # FadeToBG moment_oiled
Narrator: Vas contando. Cincuenta y ocho. Cincuenta y nueve. Te saltas el sesenta. # FadeToBG tower_stairs # aside
CMD FadeToBG lantern_room
Narrator: La lámpara es más alta que tú: una colmena de cristal hecha de anillos. No tiene ni una mota de polvo. Zumba.
Player: ¿Hola? # fe_surprised
Narrator: Nadie. Ni un armario, ni un rincón. La habitación es redonda. # aside
CMD PanToBG lantern_room_log
Narrator: Solo un taburete, y encima una taza de té.
Narrator: Todavía humea. # aside # FadeToBG lantern_room_tea
Narrator: Al lado está el diario del faro, con un lápiz entre las hojas para marcar la página. # aside
Narrator: Lo abres. Conoces esa letra. Está en todas las tarjetas de cumpleaños que has recibido. # player fe_reads # player holds ledger # FadeToBG moment_birthdays
Narrator: [i]«7 de noviembre. Lámpara encendida a las once menos veinte. {player_name}, en el barco de la noche.»[/i]
Player: Eso es hoy. # fe_surprised # holds ledger
Player: Abuela. Llevas seis semanas muerta. # fe_sad # holds ledger
Narrator: Debajo hay otra línea. # player fe_reads
Narrator: [i]«Véndeselo a quien quieras, cariño. Pero lee antes el nueve de noviembre del año en que te fuiste.»[/i] # player fe_shy
Narrator: Pasas los años hacia atrás. Están todas, noche por noche: viento, lluvia, barcos. Siete. Ocho. # FadeToBG moment_log
Narrator: Diez.
Narrator: En medio queda un filo de papel. Alguien cortó la página con un cuchillo muy afilado. # player fe_surprised
Narrator: Muy abajo se cierra la puerta de la torre. Alguien sube por la escalera. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_think
Player: ¿Tilda? # fe_surprised
Narrator: No contesta. Tilda tiene mal una rodilla. Estos pies, no. # player fe_angry
Narrator: Cincuenta y ocho. Cincuenta y nueve. # aside # FadeToBG tower_stairs
Narrator: Se saltan el sesenta. # aside
-> END
