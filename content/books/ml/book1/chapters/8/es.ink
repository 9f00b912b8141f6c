// Mooring Lights, chapter 8: Eleven Minutes

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR elias = 0
VAR ansel = 0
VAR saved_coal = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR teller = "late"     // who told Elias about the survey: you, ansel, or nobody until he read it (late)
VAR teeth = 0           // she rowed out to the Teeth with Elias
VAR sea_outfit = "of5_oilskin"
VAR gift = 0
VAR home = 0         // how she got the cottage ready for the two men: 1 three plates, 2 dry socks

-> dressed

=== dressed ===
CMD ForceWearOutfit of2_knit
-> thursday

=== thursday ===
CMD FadeToBG cottage_eggs
CMD PlayMusic cottage_clock
Narrator: No te despierta nada. Eso es lo que te despierta. El viento ha parado. # with player # player fe_surprised
Narrator: En la cocina, Ansel está sentado en el banco, con el abrigo puesto. La maleta está hecha, y el sombrero encima. No hay barco hasta el domingo. # with ansel # FadeToBG moment_eggs # ansel fe_reads # player fe_neutral
Player: ¿Ha podido dormir? # fe_sad
Ansel: He intentado averiguar cuánto son once minutos. Cocí un huevo. Luego cocí otro. # fe_neutral # player fe_sad
Narrator: En la mesa hay tres huevos en fila. Nadie los ha tocado. # ansel fe_reads # player fe_reads
Ansel: En ese tiempo se pueden levantar dos tablas. Lo he cronometrado con su suelo. Las he vuelto a poner. # fe_reads # player fe_shy
Player: Ansel. Tenías nueve años. # fe_shy
Ansel: Le supliqué que viniera. Le dije que no volvería a tocar si se perdía la parte lenta. # fe_sad # player fe_sad
Narrator: Le sirves té. Te da las gracias. Ya has dejado la tetera y sigue con la taza en alto, como quien espera que le digan para qué es. # ansel holds cup # FadeToBG moment_poured # ansel fe_reads
Narrator: Entonces los dos levantan la cabeza. Alguien sube por el camino. Silba, y lo que silba tiene lilas. # player fe_surprised # ansel fe_surprised
Player: Es jueves. Viene por los canalones. # fe_neutral # ansel fe_surprised
Ansel: Me dio la mano. Me hizo una pata. # fe_shy # holds cup # player fe_neutral
Narrator: La verja. Siempre la levanta un poco, para que no chirríe.
CMD TimerStart 12 3
Ansel: Tiene que saberlo. ¿Verdad? # fe_sad # holds cup # player fe_reads
* [FREE c8_you Salir y decírselo tú]
    ~ teller = "you"
    -> path
* [FREE c8_ansel «Sí. Y de tu boca. Yo me quedo.»]
    ~ teller = "ansel"
    -> damper
* [FREE c8_late «Antes del desayuno, no.»]
    ~ teller = "late"
    -> breakfast

=== path ===
CMD FadeToBG lighthouse_day
Narrator: Cierras la puerta a tu espalda. Hay tanta calma que se oye masticar a las ovejas. # with player # player fe_neutral
Elias: Buenas. ¿Ya dio Ansel con el tiro? # fe_happy # player fe_reads
Player: Ven conmigo. Solo hasta la piedra. # fe_neutral
Narrator: Deja de silbar. Baja la escalera. La tiende en la hierba, a lo largo, para que no tropiece nadie. # elias fe_surprised # aside # FadeToBG lighthouse_laid
Narrator: Se lo dices junto a la piedra. Habías pensado cómo. Al final lo cuentas en el orden en que pasó, como haría Jonah. # FadeToBG cape_road_still # with player elias # player fe_neutral # elias fe_surprised
Elias: Once. # fe_surprised # player fe_sad
Player: Sí. # fe_sad
Elias: Para un casco así hace falta un día. Hay que levantar las tablas. El pino se ve enseguida. Es amarillo. # fe_angry # player fe_reads
Narrator: Está mirando las rosas. El viento ha tumbado una. No la endereza. # elias fe_reads # FadeToBG cape_road_blown
Elias: Y luego tocó el piano por nosotros. # fe_angry # player fe_sad # FadeToBG cape_road_still # with player
Player: Catorce años. # fe_neutral
Elias: Eso ya lo tenía casi acabado. Lo de estar agradecido. Anoche le di los últimos retoques. # fe_sad # player fe_shy
Narrator: Luego recoge la escalera. Entra en tu cocina, pasa junto a Ansel, se arrodilla ante la estufa y le enseña el tiro. Abierto. Cerrado. A medias. # FadeToBG moment_damper # ansel fe_shy # player fe_neutral
Elias: Así. Si no, echa humo. # fe_neutral
Ansel: Gracias. # fe_shy
Narrator: Arregla todos los canalones. Los arregla muy bien. Luego se va a casa, sin la escalera. # FadeToBG lighthouse_laid # aside
-> plane

=== damper ===
Narrator: Te quedas. De pie, con la espalda contra el fregadero. Es lo único en toda la cocina que está atornillado a la pared. # FadeToBG cottage_eggs # with player ansel
Elias: Se te olvidó el tiro. Lo he olido desde la verja. Ven, que te lo enseño. # fe_happy # player fe_reads # ansel fe_neutral
Ansel: Señor Arden. Tengo que leerle una cosa. Son tres líneas. # fe_neutral # holds diary # elias fe_neutral
Narrator: Lo lee de pie. No se salta nada. Lee también el precio del billete del ferri, porque está ahí. # elias fe_surprised # ansel fe_reads
Narrator: Elias está de rodillas ante la estufa, con la mano en el tiro. El silencio dura tanto que una oveja se asoma a la puerta. # FadeToBG moment_damper # elias fe_reads
Elias: ¿Fue un buen concierto? # fe_neutral # ansel fe_surprised
Narrator: Nunca has oído una pregunta así. Ansel mueve la boca. Lo ves buscar la respuesta más pequeña que haya. # ansel fe_sad
Ansel: Sí. # fe_shy # holds diary
Elias: Bien. # fe_neutral
Narrator: Se levanta y se sacude las rodillas. Deja el tiro a medias, como tiene que estar, y espera a ver si tira. # elias fe_reads
Elias: Entonces a alguien le sirvió de algo. # fe_shy # ansel fe_sad
Narrator: Toma la gorra y se va. Levanta la verja. No chirría. # without elias # FadeToBG cottage_eggs # with player ansel
-> plane

=== breakfast ===
Player: Antes del desayuno, no. Nadie debería oír algo así antes del desayuno. # fe_neutral
Narrator: Así que hay desayuno. Elias se come los dos huevos, y luego el tercero. Le enseña a Ansel el tiro. Le hace un dibujito del aire. # elias fe_happy # FadeToBG moment_seal # player fe_shy # ansel fe_reads
Elias: Tienes buenas manos para esto. No das tirones. # fe_happy # ansel fe_shy
Ansel: Gracias. # fe_shy
Narrator: Ahora, piensas. Y él cuenta una historia de una foca. Nunca le has oído contar una. Tiene principio. No puedes interrumpir la única que tiene. # elias fe_happy
Elias: Te baila la mesa. Espera. Solo hace falta un poquito de... # fe_happy # ansel fe_reads
Narrator: Alarga la mano hacia atrás, encuentra algo delgado y abre la tapa, por si fuera importante. Es cuidadoso con los papeles. # player fe_surprised # ansel fe_surprised # elias holds diary # FadeToBG moment_three_lines
Narrator: Lo ves leerlo. No es largo. # elias fe_reads
Elias: Ya lo sabías cuando entré. # fe_angry # holds diary # player fe_shy # ansel fe_reads
Player: Sí. # fe_neutral
Elias: Los dos. Me dejaron contar lo de la foca. # fe_sad # player fe_sad # holds diary
Narrator: Vuelve a poner la libreta en la mesa. La alinea con el borde. Luego se arrodilla y mete su propia gorra, doblada, bajo la pata corta. # FadeToBG cottage_day_tea # with player ansel elias # elias fe_reads
Narrator: La mesa no se mueve. Él se va con la cabeza descubierta. Oyes chirriar la verja. # with player ansel # player fe_sad # without elias # ansel fe_reads
-> plane

=== plane ===
CMD FadeToBG boathouse_shavings
CMD PlayMusic boathouse_plane
Narrator: Le das una hora. Luego bajas. El mar está como una tapa de hojalata. No corre ni gota de aire en todo el pueblo. # with player # player fe_neutral
Narrator: Está cepillando una tabla. Cuando empezó tenía dos dedos de grueso. Ahora se ve la luz a través. # elias fe_reads # FadeToBG moment_thin
Player: Elias. # fe_neutral
Elias: Ya casi termino. # fe_reads
Narrator: No está haciendo nada. Las virutas le llegan al tobillo. Cuando ya no hay tabla, deja el cepillo. Lo deja plano, sobre la cuchilla. # FadeToBG moment_planed # elias fe_angry
Narrator: Se lo pones tú de lado. Él mira cómo lo haces. # player fe_reads # FadeToBG moment_on_its_side # elias fe_neutral
Elias: No quiero pegarle. Creía que querría. Llevo aquí un rato esperando que me entren ganas. # fe_neutral # player fe_sad
Elias: No paro de pensar que yo tenía diez años y sujetaba la pasarela, y ese hombre bajó por ella. Con prisa. Seguro que dijo «gracias». # fe_sad # player fe_reads
{ teller == "late":
    Player: Tendría que habértelo dicho en la verja. Me daba miedo la cara que ibas a poner. # fe_shy
    Elias: La he puesto igual. # fe_neutral
    Elias: Pero la de la foca estuvo bien. ¿No? # fe_shy # player fe_happy
    Player: La de la foca estuvo muy bien. # fe_happy
- else:
    Narrator: No puedes quitarle nada de encima. Agarras una escoba. Al cabo de un rato, él agarra la otra. # player holds broom # FadeToBG boathouse_shavings # with player elias # player fe_reads # elias fe_reads
}
Elias: No hay ni una ola. Aguantará hasta medianoche. # fe_neutral # player fe_surprised
Narrator: No te mira a ti. Mira por donde estaban las puertas, a lo largo de una línea que ya conoces. # FadeToBG boathouse_shavings # with elias # elias fe_neutral
-> doors

=== doors ===
CMD FadeToBG moment_told
CMD PlayMusic hush
Narrator: Cuando sales, Ansel Moon está ante la carnicería. Tiene el sombrero en la mano. # with player ansel_hat # FadeToBG moment_told # ansel fe_neutral # player fe_neutral
Narrator: «He venido a contarle algo de mi padre», le oyes decir. «Creí que debía saberlo por mí.»
Narrator: Lo cuenta en el umbral. El barco, los once minutos, el concierto. No baja la voz. Luego espera.
Narrator: El carnicero lo mira. Es un hombre grande. Perdió a un primo en ese barco. Se limpia las manos un buen rato.
Narrator: «Fue una mala noche», dice el carnicero. «Y no nos gusta hablar de eso.»
Narrator: Entra. Vuelve a salir, y le da a Ansel una chuleta envuelta en papel. # ansel fe_surprised # player fe_shy # FadeToBG moment_doors
Narrator: Ansel va a la puerta siguiente. Lo sigues, a distancia. Está haciendo toda la calle. # FadeToBG lane_dry # with player ansel_hat # ansel fe_neutral # player fe_shy
Narrator: «Fue una mala noche», dice la madre del carnicero, «y no nos gusta hablar de eso.» Le anuda bien la bufanda. # ansel fe_reads
Narrator: «Fue una mala noche», dice el maestro. Detrás de él, la clase de segundo se ha puesto en pie sin que nadie se lo mandara. # ansel fe_surprised
Narrator: Se aprendieron esa frase para no dejarlo entrar. No te habías fijado en que era una puerta. # player fe_surprised
Narrator: En casa de los Frost tiene que empezar tres veces. Will y Peter Frost lo miran desde el aparador, en un solo marco. # FadeToBG frost_parlour_dry # with player ansel_hat # ansel fe_reads # player fe_neutral
Frost_scarf: ¿Quién es usted? # fe_angry # FadeToBG frost_parlour_dry # alone
Ansel_hat: Soy el hijo del hombre que... # fe_shy
Frost_scarf: Eso ya lo sé. He preguntado quién eres [i]tú[/i]. # fe_neutral # ansel fe_surprised # player fe_surprised
Narrator: Abre la boca. Se le han acabado las respuestas. Ella lo agarra de la manga y lo mete en casa, y la puerta se cierra. # alone # with player # player fe_shy # FadeToBG lane_dry
Mira: A mí ya me lo hizo. Fui la primera. Le di una escoba, y barrió, y luego nos sentamos los dos en la harina. # fe_shy
Mira: A mi padre le habría gustado ese concierto. Habría aplaudido donde no toca. # fe_happy # player fe_shy
-> pencil

=== pencil ===
Narrator: Termina a las dos. Está sentado en el muro del puerto con una chuleta, un tarro de pepinillos, una bufanda ajena y ya nadie a quien contárselo. # FadeToBG moment_pickles # ansel fe_reads
Narrator: A su lado está la niña pequeña del sombrero grande. Aprieta contra el pecho un cuaderno de la escuela.
Narrator: «Lo escribí todo», dice. «Con el lápiz. Dijiste que ayuda.» # ansel fe_surprised
Ansel: ¿Y ayudó? # fe_neutral
Narrator: «No. Ahora lo sé [i]y además[/i] lo puedo leer.» Se lo da. «Quédatelo. Me lo sé de memoria.» # ansel fe_surprised # FadeToBG moment_exercise
Narrator: Él lo abre sobre las rodillas. Lees por encima de su hombro. Es una sola página, y ha usado la regla. # ansel holds notebook # with player # player fe_surprised # ansel fe_reads
Narrator: [i]«El barco era malo. La señora era buena. El hombre tenía prisa. Después todos lo sintieron, cada uno por su lado.»[/i] # ansel fe_sad # player fe_shy
Narrator: Lo lee como lo lee todo, hasta el final, y luego por detrás. Por detrás hay un cangrejo. # ansel fe_reads # player fe_shy # FadeToBG harbor_crab
Ansel: Llevo seis años escribiendo esto. Tengo doscientas páginas. # fe_shy # holds notebook # FadeToBG moment_exercise
Narrator: «Puedes copiarte», dice la niña. # player fe_happy # ansel fe_surprised
-> put_back

=== put_back ===
{ gift:
    Narrator: En la esquina te alcanza la niña pequeña. Lleva algo en el puño. # player fe_surprised # FadeToBG moment_fist
    { gift == 1:
        Narrator: «La señora se ha comido tu pan», dice. «La corteza no la quería.» # player fe_happy
    - else:
        Narrator: «La señora se ha quedado con tu pinza», dice. «La otra ya la tenía. Ahora hacen pareja.» # player fe_happy
    }
    Narrator: Abre la mano. Hay una canica azul. «Es para ti. Siempre deja algo a cambio.» # player fe_surprised # FadeToBG moment_marble
    Narrator: La canica está tibia. Alguien la ha tenido mucho rato en la mano. Das las gracias cuesta arriba, hacia el cementerio. La niña asiente. Así se hace. # player fe_shy
}
-> telephone

=== telephone ===
CMD FadeToBG cottage_day
CMD PlayMusic cottage_clock
Narrator: A las tres suena el teléfono. «El cable ya funciona», dice Jonah. «Tengo el continente. Podría ponerla con alguien. Si hubiera alguien.» # player holds receiver # player fe_surprised # FadeToBG moment_sunday
Narrator: Deja una de sus pausas. Llevas una semana pasando de largo ante este teléfono. # player fe_reads
Narrator: Suena cuatro veces. Luego contesta tu madre, con la voz de los domingos, aunque es jueves. # player fe_surprised
Player: Mamá. Soy yo. No estoy en los Alpes. # fe_shy # holds receiver
Narrator: «No», dice tu madre. «Llamé al hotel. Fueron muy amables. Nunca han oído hablar de ti.»
Narrator: La oyes sentarse. Conoces la silla. # player holds receiver # player fe_shy
Narrator: «Estás allí», dice. # player fe_sad
* [FREE c8_lit «La lámpara estaba encendida, mamá.»]
    Player: La lámpara estaba encendida, mamá. Aquella noche. Estuvo encendida todo el tiempo. # fe_neutral # holds receiver
    Narrator: Nada. Luego un ruido pequeño y seco, como un cajón que estaba atascado.
    Narrator: «Me dijo que se había dormido. Se lo pregunté. Yo estaba de pie en ese felpudo, con tu abrigo en la mano.» # FadeToBG moment_receiver
    Player: No tuvo más remedio. Te contaré por qué. Es largo. # fe_neutral # holds receiver
* [FREE c8_soup «¿Qué cocinó, la última noche?»]
    Player: ¿Qué cocinó? La última noche. Nunca me dijiste qué había. # fe_neutral # holds receiver
    Narrator: «Sopa de guisantes», dice tu madre al instante. Alguien te dijo que de la cena la gente se acuerda. # player fe_surprised
    Narrator: «Había puesto tres platos. No te dejé sentarte. Le pregunté si era verdad, y dijo que sí, y siguió removiendo.» # player fe_sad # FadeToBG moment_receiver
    Player: No era verdad, mamá. La lámpara estaba encendida. # fe_neutral # holds receiver
    Narrator: «La sopa de guisantes no la remueve nunca», dice tu madre, despacio. «Dice que la estropea. Y yo la [i]vi[/i] removiendo.» # player fe_surprised
- { keepsake == "letter":
    Narrator: Sacas de detrás del reloj la carta de la abuela. Tiene sello, y no tiene barco. Se la lees. La parte que importa es una sola línea. # FadeToBG cottage_day # with player # player holds letter # player fe_reads
    Narrator: «Léeme eso otra vez», dice tu madre. Se lo lees cuatro veces.
- else:
    Narrator: Se lo cuentas. Tardas media hora. Ella no dice una palabra. De vez en cuando le preguntas si está ahí, y dice: «¿Dónde voy a estar?» # player holds receiver # player fe_neutral
}
Narrator: «Yo le devolvía los paquetes de Navidad», dice tu madre. «Todos los años. Palpaba por el papel qué era. Y luego se los devolvía.» # FadeToBG cottage_parcel
Narrator: A eso no hay nada que decir. Sostienes el auricular con las dos manos. Al otro lado de la línea hay una tetera. # FadeToBG moment_receiver
Narrator: «¿Quién le arregla los canalones?», pregunta al fin tu madre. Tiene la voz muy fina. # player fe_shy
Player: Elias Arden. Los jueves. # fe_happy # holds receiver
Narrator: «El pequeño de la pasarela», dice. «Le vomitaste en las botas.» Y ya ha colgado. Nunca se despide. Es cosa de familia. # player fe_happy
-> supper

=== supper ===
CMD FadeToBG lighthouse_ladder
CMD PlayMusic night_water
Narrator: Por la noche hay estrellas. Ya no te acordabas de que las hubiera. La escalera de Elias sigue tirada en la hierba. # with player
Narrator: Desde el cabo se ve la rampa del astillero. Hay alguien con un farol. Está metiendo un barrilito de agua en una barca pequeña y verde. # player fe_surprised # FadeToBG lighthouse_slip
CMD OpenCloset gale of5_oilskin sea_outfit
CMD FadeToBG cliff_shining
Narrator: Estás en el sendero del acantilado antes de abrocharte los botones. Abajo, él ya ha zarpado. Va solo, remando muy pegado a la roca. # with player # player fe_surprised
Player: ¡Elias! # fe_surprised
Narrator: Recoge los remos. Espera ahí abajo, junto a la escalera de hierro. No ha dicho a qué. # player fe_reads
* [FREE c8_call Hablarle desde las rocas]
    -> rocks
* [PRICE_TIER 1 ID c8_teeth Bajar por la escalera y subir a la barca]
    ~ teeth = 1
    ~ elias += 2
    -> out

=== rocks ===
~ elias += 1
Narrator: Bajas hasta donde empiezan las algas. Los separan tres metros de agua negra, que sube y baja como alguien dormido.
Player: Dijiste que pensarías algo, y que luego lo dejarías. # fe_angry
Elias: Yo lo dejé. La idea no me dejó a mí. # fe_neutral # alone # FadeToBG cliff_boat
Player: ¿Y si no hay nadie? # fe_sad # alone # FadeToBG cliff_shining
Elias: Entonces habré ido. # fe_angry # player fe_sad # alone # FadeToBG cliff_boat
Narrator: Acerca la barca con un remo hasta que casi toca. Alarga la mano. Crees que quiere ayudarte a subir, y la tomas. # player fe_shy # FadeToBG moment_reaches # elias fe_neutral
CMD FadeToBG moment_reaches
Narrator: Pero solo te pone algo en la tuya. Es una viruta, o un botón, o medio caramelo de menta. En la oscuridad no se ve. # player fe_reads
CMD FadeToBG moment_reaches
Elias: Guárdame eso. Así tendré que venir a buscarlo. # fe_shy # with player # player fe_surprised
Narrator: Cierras los dedos. Está caliente. Es una ficha de damas, una negra. # player fe_reads # FadeToBG moment_piece
CMD ShowItem draughts_piece
-> third

=== out ===
Narrator: Los peldaños relucen. Ya los conoces. Abajo te agarra por la cintura y te sienta en la bancada, como algo que aún no está pagado. # player fe_shy # FadeToBG moment_rowed
Elias: Hasta los Dientes. Luego te traigo de vuelta. # fe_neutral
Player: Ya veremos. # fe_happy
Elias: No veremos nada. # fe_shy # player fe_happy
CMD FadeToBG moment_oars
CMD PlayMusic warm_evening
Narrator: No hay viento ni oleaje. Cada vez que levanta los remos, por ellos corren chispas verdes. Metes la mano, y se te pone un guante de luz. # with player elias # player fe_surprised # FadeToBG moment_oars
Elias: Son solo animales. Muy pequeños. Hacen eso cuando los alteran. # fe_neutral # player fe_happy
Player: Yo también. # fe_shy
Narrator: Se acercan las rocas, y con ellas medio barco. En marea alta queda poco. Tres costillas y la curva de la proa, como una mano que asoma de una manta. # player fe_neutral
{ saw_wreck:
    Narrator: Aquí estuviste sentada de día, con las botas mojadas. De noche parece menos roto. Es fácil imaginar el resto.
- else:
    Narrator: Nunca lo habías visto de cerca. Es más pequeño que lo que se cuenta de él.
}
Narrator: Pone la barca verde al costado. Apoya la palma en la madera, bajo el agua, y la deja ahí. # player fe_sad # FadeToBG moment_timber # elias fe_reads
Elias: Quería contárselo. A mi padre. Que fueron once minutos, y quién fue. Pensé que querría saberlo. # fe_sad # player fe_neutral
Player: ¿Qué dice? # fe_neutral
Narrator: Escucha. Escucha de verdad. El agua entra y sale del casco, con un golpeteo pequeño, de madera.
Elias: Pregunta si el chico tocó bien. # fe_shy # player fe_sad
CMD FadeToBG moment_sparks
Narrator: Y entonces le llega. No tiene manos libres para eso, tiene que sujetar la barca. Así que lo sujetas tú. Las chispas los rodean, se apagan, vuelven.
Narrator: No sabrías decir quién besa a quién. Es sobre todo sal. Cuando abres los ojos, la barca se ha girado sola, y apunta a casa.
CMD FadeToBG moment_oars
Elias: Eso no lo había hecho nunca. # fe_surprised # with player # player fe_surprised
Player: Las haces muy listas. # fe_happy
Elias: Tengo que seguir, {player_name}. Si no, me pasaría la vida mirando esa ventana. Y tú, mirándome mirar. # fe_neutral # player fe_sad
Narrator: Te lleva remando hasta la escalera. No se da prisa. Con la última palada deja los remos en el agua, y la luz gotea de ellos.
-> third

=== third ===
CMD FadeToBG moment_oilskins
CMD PlayMusic hush
Narrator: En la roca, junto a la escalera, hay alguien. Lleva un impermeable de un hombre mucho más gordo, y el sombrero encima de la capucha. # with player ansel_oilskin # player fe_surprised # FadeToBG moment_oilskins
Ansel_oilskin: Me han dicho que ahí fuera no se debe ir solo. Lo he preguntado a varias personas. # fe_shy
Elias: ¿Sabes remar? # fe_angry
Ansel_oilskin: He leído al respecto. # fe_shy # player fe_happy
Narrator: El agua sube, y baja. Estás entre los dos; o más bien estás al lado de una roca, y ellos se miran.
Ansel_oilskin: Mi padre no levantó las tablas. Me gustaría que hubiéramos ido a mirar. Aunque sea solo uno de los dos, y veinte años tarde. # fe_angry # player fe_shy # elias fe_neutral
Narrator: Elias mira las estrellas. Mira los zapatos del otro. Son de ciudad. Suspira, como ante una tabla con un nudo justo donde quiere cortar.
Elias: Te sientas donde yo diga. No te levantas. No le pides perdón a la barca. # fe_angry
Ansel_oilskin: No. Lo sien... No. # fe_shy
Player: ¡Esperen! ¡Los dos! # fe_surprised # ansel fe_surprised # elias fe_surprised # FadeToBG cliff_ladder # with ansel_oilskin elias
Narrator: Llevas en el abrigo el termo y dos tazas. Una tiene una A, la otra una H. Se las plantas a Ansel en los brazos. Las cuenta. # ansel holds mug # ansel fe_reads
Player: Es solo un préstamo. Lo quiero aquí antes de medianoche. Lo quiero todo de vuelta. # fe_angry # ansel fe_shy # elias fe_neutral
Narrator: Ninguno de los dos hace un chiste. La barca verde se aleja, con dos espaldas dentro. Una de ellas ya le está dando paladas al aire. # without ansel elias # player fe_sad # FadeToBG moment_backs
Elias: Alguien tiene que estar en casa. # fe_shy # alone
Narrator: Llega por encima del agua, muy bajito. Ya no lo ves. Así que subes, y estás en casa. # alone # with player # player fe_sad # FadeToBG cliff_ladder
-> being_in

=== being_in ===
CMD FadeToBG cottage_room
Narrator: De camino a la torre pasas por la cocina. Si alguien tiene que estar en casa, que se note. # with player
* [FREE c8_plates Poner la mesa para tres]
    ~ home = 1
    Narrator: Tres platos, tres cucharas. Pones las cucharas derechas. Luego las pones un poco torcidas, para que nadie piense que estabas esperando. # player fe_reads # FadeToBG cottage_plates
* [FREE c8_socks Colgar calcetines secos junto a la estufa]
    ~ home = 2
    Narrator: Los de Ansel ya están ahí, por tamaños. Cuelgas al lado un par para Elias. Estropea toda la fila. Ahora parece que aquí vive alguien. # player fe_shy # FadeToBG cottage_socks
- -> ten_to_ten

=== ten_to_ten ===
CMD FadeToBG lantern_room_town
CMD PlayMusic lantern_room
Narrator: Ciento doce escalones. Tilda ha llegado antes que tú, con las botas contra el pie caliente de la lámpara y una pera de la que se ha olvidado. # with player tilda # tilda holds pear
Narrator: Las diez menos diez. Larga. Larga. Corta. Y en el agua negra, no mayor que un grano de sal, el farol de ellos, avanzando a rastras. # FadeToBG lantern_room_signal # aside
Tilda: Mira detrás de ti. # fe_surprised # holds pear # with player
Narrator: Nunca has visto así Saltmere. Todas las ventanas encendidas, los postigos abiertos, lámparas en los alféizares. Brilla la colina entera. # player fe_surprised # FadeToBG moment_hill
Tilda: Nadie les dijo que lo hicieran. Es por si él mira atrás. # fe_shy # holds pear # player fe_surprised
Narrator: Durante una hora dan la espalda al mar. Eso siempre lo paga alguien. A las once ya no está el grano de sal. Frotas el cristal. No es el cristal. # player fe_sad
CMD FadeToBG lantern_room_fog
CMD PlayMusic fog
Tilda: Niebla. # fe_surprised # instant_emotion # with player # player fe_surprised
Narrator: Viene del mar, muy baja y sin un ruido. Se lleva los Dientes, luego el espigón. El haz está metido en ella como un brazo en leche. # aside # FadeToBG lighthouse_milk
Narrator: Suena el teléfono de la pared. Es Corvin. Habla muy bajo, y detrás se oye la máquina. Suena como si carraspeara. # player holds receiver # player fe_surprised # FadeToBG moment_coal
Narrator: «Han tenido la luz encendida», dice. «Todas las casas. No tuve valor. Ese era todo el carbón, señorita Pell.» # player fe_sad
{ saved_coal:
    Narrator: «He apartado un saco», dice. «De las horas que usted ahorró. Le dará diez minutos. Solo diez. Tiene que decirme cuándo.»
- else:
    Narrator: «Estoy quemando la pala», dice. No es una broma. Se le oye. # FadeToBG engine_shovel
}
Player: Siguen ahí fuera, Corvin. # fe_sad # holds receiver # tilda fe_surprised # FadeToBG moment_coal
Narrator: «Lo sé», dice. Y luego: «Lo siento muchísimo. No consigo que...» # player fe_sad # tilda fe_reads
Narrator: Abajo, la colina se apaga. No pasa de golpe. Empieza en el muelle y sube hacia ti, calle por calle. # FadeToBG lantern_room_fog # aside
Narrator: Llega el haz. Toca la niebla. Se vuelve amarillo, y luego marrón, como un alambre. # aside
Narrator: No vuelve a pasar. # instant_emotion # FadeToBG lantern_dark_fog
CMD FadeToBG lantern_dark_fog
Narrator: En el taburete está el diario. Ya lo habías escrito al anochecer, como hacía ella. Todavía se alcanza a leer. # aside # FadeToBG lantern_dark_log
Narrator: [i]«14 de noviembre. Lámpara encendida, y sigue ardiendo mientras escribo.»[/i]
-> END
