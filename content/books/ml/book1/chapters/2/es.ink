// Mooring Lights, chapter 2: What the Oven Cost

VAR player_name = "Nora"
VAR phenotype = "face_ivory"
VAR outfit = "of1_ferry"
VAR haircut = "hr1_loose"
VAR somePreviousOutfit = "of1_ferry"
VAR somePreviousHaircut = "hr1_loose"
VAR isPremiumOutfitOn = false

VAR told_elias = 0
VAR caught_rope = 0
VAR saw_ladder = 0
VAR hid_key = 0
VAR elias = 0
VAR showed_log = 0      // she let Corvin see the log
VAR saw_wreck = 0       // she has been out to the Constance
VAR keepsake = "photograph"
VAR heard_gran = 0      // she listened to Hester's voice on Jonah's tape
VAR tower_outfit = "of2_knit"
VAR sheep = 0
VAR seat = 0        // the old men's bench: 1 she sat down with them, 2 she praised it

-> outdoors

=== outdoors ===
CMD ForceWearOutfit {outfit == "of2_knit" or outfit == "of3_shirt":of1_ferry|{outfit}}
-> lantern

=== lantern ===
CMD FadeToBG moment_think
CMD PlayMusic lantern_mystery
Narrator: Noventa. Cien. Sea quien sea, no se para a tomar aliento. # player fe_surprised
Narrator: Junto al té que humea está abierto el diario de la abuela, con una página de menos. # FadeToBG moment_log
CMD TimerStart 8 2
Player: Vamos. Piensa. # fe_angry # FadeToBG moment_think
* [FREE c2_hide Esconder el diario bajo el abrigo]
    Narrator: Es frío, pesa y tiene esquinas. Cruzas los brazos encima, como alguien con opiniones. # player fe_angry # FadeToBG moment_corners
* [FREE c2_leave Dejarlo abierto y esperar]
    ~ showed_log = 1
    Narrator: No. La torre es tuya. Quien quiera leer en ella, que lo pida.
- Narrator: Un sombrero asoma por el suelo. Debajo viene un abrigo muy bueno. # player fe_surprised # FadeToBG moment_hatch
Corvin: Ah. Esperaba que estuviera usted dormida. # fe_surprised # instant_emotion # player fe_surprised # FadeToBG moment_caller
Player: Dijo que solo había una llave. # fe_angry
Corvin: Dije que eso tenía entendido. # fe_neutral # shrugs
{ hid_key:
    Corvin: Y la suya estaba en el continente, si no recuerdo mal. Qué deprisa viaja su abogado. # fe_happy # player fe_shy
- else:
    Corvin: La mía era de mi padre. De esa prefería no tener entendido nada. # fe_neutral
}
Corvin: Veo que se ha preparado un té. # fe_neutral # player fe_surprised
Player: No lo he hecho yo. # fe_neutral # denies
Narrator: Por un momento, los dos miran la taza. # player fe_reads # corvin fe_reads
{ showed_log:
    Narrator: Entonces ve el diario al lado. Lee las dos últimas líneas moviendo los labios. # player fe_neutral # corvin fe_reads # FadeToBG moment_stump
    Corvin: «Véndeselo a quien quieras.» Siempre fue generosa con la ruina ajena. # fe_angry # player fe_angry
    Narrator: Pasa los años hacia atrás. Sabe dónde buscar. Encuentra el filo de papel y se pone blanco. # corvin fe_surprised # player fe_surprised
    Corvin: ¿Dónde está? # fe_angry
    Player: Creía que la tenía [i]usted[/i]. # fe_surprised
    Narrator: Durante lo que dura una ola, ninguno de los dos miente. # corvin fe_sad # FadeToBG moment_double
- else:
    Narrator: Luego mira el taburete, y el cuadrado limpio que hay junto a la taza. # corvin fe_reads # player fe_neutral # FadeToBG moment_square
    Corvin: Aquí solía haber un libro. # fe_neutral
    Player: Así que no es la primera vez que sube. # fe_angry
    Corvin: Debería usted haber sido abogada. # fe_happy # chuckles
    Player: Y usted debería estar en la cama. Le falta una página. ¿Fue usted? # fe_angry
    Narrator: Y ahora, por primera vez, su cara hace algo que él no le ha mandado. # corvin fe_sad # FadeToBG moment_double
}
Corvin: Si encuentra esa página, tráigamela. Ponga un precio. Y luego dóblelo, no me importará. # fe_neutral
Player: ¿Qué dice? # fe_neutral
Corvin: El nueve de noviembre. El buen nombre de mi padre. Y bastantes muebles de otra gente. # fe_reads # player fe_surprised
Player: No lo entiendo. # fe_angry
Corvin: No. Es usted la única de aquí que puede permitírselo. # fe_sad # denies
Narrator: Se sube el cuello. Al llegar a la escalera se vuelve. # corvin fe_neutral # with corvin # FadeToBG moment_turns_round
Corvin: Pregúntele a su amiga Mira quién le pagó el horno. # fe_happy # player fe_surprised
Narrator: Esta vez el sesenta cruje bajo sus pies. Ha dejado de contar. # FadeToBG moment_think # player fe_angry
CMD FadeToBG moment_pear
Narrator: Cuando sales, Tilda sigue en el escalón. Ha empezado una pera. # player fe_angry # FadeToBG moment_pear # tilda fe_reads
Player: ¡Lo has dejado pasar por tus narices! # fe_angry
Tilda: Dijo «buenas noches». Dije «buenas noches». # fe_neutral # holds pear # shrugs
Tilda: Quería oír qué te decía. Esa torre son ciento doce escalones de trompetilla. # fe_happy # holds pear
Player: Entonces lo has oído. Él no tiene la página. # fe_neutral
Tilda: Bien. # fe_happy # player fe_surprised # holds pear # nods
Player: ¿Bien? # fe_angry
Tilda: ¿He dicho «bien»? Es tarde. # fe_reads # holds pear
Player: Tilda, la línea del barco es de la abuela. Pero la fecha y la hora están escritas con un lápiz más afilado. # fe_neutral
Narrator: El cuchillo se para a media pera. # tilda fe_surprised # player fe_neutral # FadeToBG moment_her_eyes
Player: La escribió antes de morir. Y alguien esperó a que yo viniera y puso lo que faltaba. # fe_neutral # tilda fe_reads
Tilda: Tienes sus ojos. Ella también era una pesada. # fe_shy # holds pear # player fe_happy # looks_away
Tilda: Vete a la cama, niña. # fe_angry # holds pear
-> indoors

=== indoors ===
CMD ForceWearOutfit {outfit == "of1_ferry":{tower_outfit}|{outfit}}
-> morning

=== morning ===
CMD FadeToBG cottage_gifts
CMD PlayMusic harbor_theme
Narrator: Duermes cuatro horas, con el atizador. Al abrir la puerta de la casa, por poco pisas una col.
Narrator: Hay más. Una caballa en papel de periódico. Un trozo de mantequilla. Dos huevos, metidos en un calcetín.
Narrator: Ninguna nota. Miras cuesta abajo. En la primera casa cae una cortina, y luego la de al lado. # player fe_shy # aside # FadeToBG moment_curtains
Player: ¡Buenos días! ¡Y gracias! # fe_happy # FadeToBG moment_thanks
Narrator: No contesta nadie. En alguna parte, una gallina sí.
CMD FadeToBG harbor_bench
Narrator: Bajas al pueblo con el calcetín en la mano. Es de seda. El talón lo ha zurcido alguien a quien nadie enseñó. # with player # player fe_reads # FadeToBG moment_darned
Narrator: En el banco del puerto, dos viejos discuten sobre la lámpara. Al verte se callan, y discuten sobre el banco. # player fe_neutral # aside # FadeToBG harbor_bench
Narrator: «Aguanta bien», dice uno. «Es un buen banco», dice el otro. # aside
Player: No la encendí yo, si es lo que se preguntan. # fe_neutral # FadeToBG moment_wondered
Narrator: «¿Encender qué?», dicen los dos a la vez. Detrás de ellos está la torre, cuarenta metros de alto y una franja roja. # player fe_surprised # aside # FadeToBG harbor_both
Narrator: Una niña pequeña con un sombrero grande no es tan discreta. Camina un rato a tu lado, mirándote los pies. # FadeToBG moment_walks_beside
Narrator: «Tienes sombra», dice al fin. Suena decepcionada. # player fe_surprised # FadeToBG moment_shadow
Player: ¿No debería? # fe_happy
Narrator: «Mi hermano dice que eres Hester Pell, que ha vuelto por los que fueron malos con ella.» # player fe_surprised
Player: ¿Fueron malos muchos? # fe_sad
Narrator: Lo piensa con honradez. «No», dice. «Solo que no le decían nada. ¿Quieres ver un cangrejo muerto?» # player fe_happy
* [FREE c2_crab Ver el cangrejo]
    Narrator: Es un cangrejo magnífico. Lo ha puesto sobre una pizarra, con las patas ordenadas. # player fe_happy # FadeToBG moment_crab
    Player: ¿Para quién es? # fe_neutral # FadeToBG moment_shadow
    Narrator: «Para la señora. Yo le dejaba cosas en el muro. Ella me dejaba otras.» Del cuello se saca un cordel, con un botón de latón. # player fe_shy
    Narrator: Es un botón de farera. El tuyo lo cambiaste por una vuelta en una bicicleta roja. Te da a cambio una pinza del cangrejo. Va con buena intención. # player fe_happy # FadeToBG moment_claw
* [FREE c2_later «Después del desayuno.»]
    Player: Después del desayuno. En ayunas no soy valiente. # fe_happy
    Narrator: «La señora siempre decía eso», dice la niña. «Y luego venía. Miraba por entre el seto.» # player fe_shy
    Narrator: Te agarra de la manga, te hace agacharte y te pone algo en la mano. Es una pinza de cangrejo. Va con buena intención. # player fe_happy # FadeToBG moment_claw
- Player: Siento no ser ella. # fe_shy
Narrator: «No pasa nada», dice la niña. «También puedes haber vuelto por los otros.» # player fe_happy
-> cafe

=== cafe ===
CMD FadeToBG cafe_served
CMD PlayMusic cafe_oven
Narrator: El café de Mira no tiene nombre sobre la puerta. Tiene dos rayas largas y un punto, de latón. # FadeToBG cafe_over_door # aside
Mira: ¡No te han asesinado! Siéntate. Come. Eso invita la casa, y eso también, y eso es del gato. # fe_happy # player fe_happy # FadeToBG moment_jam
Player: ¿Qué significa el letrero? # fe_neutral
Mira: Ni idea. Lo puso mamá. A los turistas les digo que es un pez. # fe_happy # shrugs
Jonah: No es un pez. # fe_shy # player fe_surprised # mira fe_surprised
Narrator: Detrás de un periódico hay un hombre con una chaqueta verde de punto. Habla como si el local fuera mucho más grande. # FadeToBG moment_newspaper
Jonah: Es una señal de luces. Dos largas, una corta. Buenos días. Jonah, radio del puerto. Estoy hablando demasiado alto. # fe_shy # player fe_happy # mira fe_happy # FadeToBG moment_fish
Mira: Son los auriculares. Por radio es un encanto. Una vez convenció a un petrolero de que no se divorciara. # fe_happy # jonah fe_shy
Jonah: Al capitán. No al petrolero. # fe_neutral # denies
Player: ¿Y qué quiere decir eso de dos largas, una corta? # fe_neutral
Jonah: No está en ningún libro. Se lo inventaron los barcos de aquí. Quiere decir «casi en casa, pon la tetera». # fe_happy # player fe_shy
Narrator: Mira sigue pasando el trapo por el mostrador. Lleva un buen rato limpio. # mira fe_reads # FadeToBG moment_jam
Mira: Vaya. Pues no lo sabía. He estado insultando a mi propio letrero. # fe_shy
Player: Oye, Mira, Corvin subió anoche a la torre. # fe_neutral # mira fe_surprised # jonah fe_surprised
Mira: ¿De noche? ¿Con esos zapatos? # fe_angry
Mira: Se apagó a las seis, por cierto. La lámpara. Me quedé vigilando. Tenía un rodillo de amasar. # fe_neutral # jonah fe_neutral
Player: Me dijo que preguntara quién te pagó el horno. # fe_neutral
Narrator: El trapo se detiene. # instant_emotion # mira fe_surprised # jonah fe_sad # player fe_surprised # FadeToBG moment_dad
Mira: Qué cosa más rara. Pues el banco. Un banco. ¿Alguien quiere mermelada? # fe_shy # looks_away
* [FREE c2_push «Oye, Mira. ¿Quién lo pagó?»]
    Player: Oye, Mira. ¿Quién lo pagó? # fe_neutral # mira fe_reads
    Mira: Mi padre. # fe_sad
    Mira: Iba en el Constance. Después hubo dinero. Mamá no habló nunca de eso. Compró el horno más grande que encontró y ya está. # fe_neutral # player fe_sad
    Mira: Yo creía que él vivía ahí dentro. Tenía ocho años. Estaba calentito y zumbaba. # fe_shy
    Player: Lo siento. # fe_sad
    Mira: No lo sientas, hace unos panecillos estupendos. Toma uno, por favor. # fe_happy # player fe_shy # FadeToBG moment_roll # denies
* [FREE c2_jam «Sí. Mermelada, por favor.»]
    Player: Sí. Mermelada, por favor. # fe_happy
    Narrator: Te trae cuatro clases. Las coloca muy derechas, como gente en una fotografía. # aside # FadeToBG cafe_jams
    Mira: Mi padre iba en el Constance. Después hubo dinero. El horno es eso. # fe_sad # player fe_neutral # FadeToBG moment_dad
    Mira: No has insistido. Por eso te lo cuento. ¿Grosella? # fe_happy # player fe_shy
- Jonah: Lo recibieron cuatro familias. Cada mes, durante veinte años. De eso nadie habla. Yo lo oigo, de tanto que se callan. # fe_sad # player fe_neutral # FadeToBG moment_always_tape # mira fe_sad
Player: Jonah, ¿usted apunta lo que llega por la radio? # fe_neutral
Jonah: No me hace falta. Hay una cinta. Siempre ha habido una cinta. # fe_neutral # player fe_surprised # mira fe_surprised
Jonah: La Compañía nos mandó tirar las viejas. Estaba a punto de hacerlo. Llevo doce años a punto. # fe_shy # shrugs
Player: ¿Hay una del nueve de noviembre? # fe_neutral
Narrator: Dobla el periódico por todos sus viejos pliegues, sin ninguna prisa. # jonah fe_reads # FadeToBG moment_creases
Jonah: Caja de zapatos cuarenta y uno. Nunca la he puesto. Eso no se hace a solas. # fe_sad # mira fe_sad # player fe_shy # sighs
Jonah: La buscaré esta noche, después del parte de las nueve. ¿El teléfono de su abuela todavía funciona? # fe_neutral # FadeToBG moment_always_tape
Player: No tengo ni idea. # fe_neutral
Jonah: Funciona. Llamo los domingos. Dejarlo así, de golpe, me pareció mal. # fe_shy # player fe_shy # mira fe_happy # nods
-> radio

=== radio ===
CMD FadeToBG hut_door
CMD PlayMusic harbor_theme
Narrator: Su caseta está al final del espigón, sobre patas. A ti te queda de camino, dice. No es verdad, pero lo acompañas. # aside
Jonah: Tendría que invitarla a pasar. Pero solo hay una silla, y es la mía, y entonces tendría que decidir algo. # fe_shy # player fe_happy # FadeToBG moment_one_chair
Narrator: Por la puerta ves las cajas de zapatos. Llegan hasta el techo. Cada una tiene un número y un año, con la misma letra cuidada. # aside # FadeToBG hut_door
Player: ¿Y todo eso son voces? # fe_surprised # FadeToBG moment_shoebox
Jonah: Casi todo son partes del tiempo. La gente cree que no pasó nada. Luego lo vuelve a oír, y ladra un perro, y tiene que sentarse. # fe_neutral # player fe_shy
Jonah: Tengo a su abuela. # fe_neutral # player fe_surprised
Narrator: Lo dice como quien dice que tiene cambio.
Jonah: Llamaba todos los domingos para decirme el viento. Yo tengo aparatos para el viento. Nunca se lo mencioné. # fe_shy # player fe_happy
Jonah: Doce años. Jamás dijo una palabra que no fuera del tiempo. Puedo ponerle una. Es muy corta. # fe_neutral # player fe_sad
* [FREE c2_listen «Sí. Por favor.»]
    ~ heard_gran = 1
    Narrator: No vuelve a salir. Gira el altavoz hacia ti, y luego se gira él hacia el otro lado. # without jonah # player fe_sad # FadeToBG moment_gran
    Narrator: «Faro de Saltmere», dice tu abuela. «Oeste, cuatro. Chubascos. Por la tarde despejará, si una tiene paciencia.»
    Narrator: Se oye un aliento. Dura demasiado. Detrás hay un reloj, y la tetera. # player fe_shy
    Narrator: «¿Ha llegado el correo?», dice. «No. Ya. Oeste, cuatro.» # player fe_sad
    Narrator: Miras el mar hasta que deja de ser varios mares. # player looks_away
    Player: Esperaba una carta. # fe_sad # FadeToBG moment_shoebox
    Jonah: Yo creía que era un catálogo. # fe_shy
* [FREE c2_notyet «Todavía no.»]
    Player: Todavía no. Si la oigo ahora, ya la habré oído, y me quedará una menos. # fe_sad # denies
    Jonah: Sí. Por eso tengo cincuenta sin escuchar. # fe_neutral
    Narrator: De todos modos baja la caja y escribe algo en la tapa. Te lo enseña. Dice: [i]De {player_name}.[/i] # player fe_reads # jonah fe_reads # FadeToBG moment_her_box
    Jonah: Esto aguanta. Lo tengo en seco. # fe_happy # player fe_shy
- Narrator: Llama un barco. Se pone los auriculares, y la cara se le calma, como a otros cuando se quitan los zapatos. # FadeToBG moment_headphones
-> old_men

=== old_men ===
Narrator: A la vuelta, los dos viejos siguen sentados en el puerto. Al verte, uno se corre a la izquierda y el otro a la derecha. # without jonah # player fe_surprised # FadeToBG harbor_bench # aside
Narrator: Ahora queda entre ellos un hueco, más o menos de tu ancho. Lo miran como si hubiera estado ahí toda la vida. # player fe_happy # aside # FadeToBG harbor_gap
* [FREE c2_gap Sentarte en el hueco]
    ~ seat = 1
    Narrator: Así que miran el mar los tres. Les lleva un cuarto de hora. Es la conversación más larga que has tenido desde que llegaste. # player fe_neutral # FadeToBG moment_three_by_sea
    Narrator: «Aguanta bien», dice uno al final. «Es un buen banco», dices tú. Asiente. Lo has entendido. # player fe_happy # player nods
* [FREE c2_praise «Qué banco tan bonito.»]
    ~ seat = 2
    Narrator: Se miran. Luego se levantan los dos, le dan la vuelta y te enseñan la parte de abajo. Está llena de nombres. # player fe_surprised # FadeToBG bench_names # aside
    Narrator: Son todos los que se han sentado en él. En el centro pone «H. Pell, 9 años». Ese no lo ha tachado nadie. # player fe_shy # FadeToBG bench_names # aside
- -> boathouse

=== boathouse ===
CMD FadeToBG moment_board
CMD PlayMusic boathouse_plane
Narrator: El astillero huele a cedro y a brea. Elias está cepillando una tabla. No levanta la vista: la pasea por la madera. # FadeToBG moment_board # elias fe_reads
{ caught_rope:
    Elias: ¿Qué tal las manos? # fe_reads
    Player: Ahora tienen dibujo. # fe_happy
- else:
    Elias: Si vienes por la cuerda, se está secando. # fe_reads
    Player: He venido a pedirle perdón. # fe_shy
}
{ told_elias:
    Elias: ¿Has vendido ya tu faro? # fe_happy
    Player: Tengo un comprador. Viene de noche y trae su propia llave. # fe_happy
- else:
    Elias: ¿Qué tal las vacaciones? # fe_happy # player fe_shy
    Player: Está bien. Leíste mi maleta. He venido a vender el faro. # fe_shy
    Elias: Lo sé. Me gustaban las vacaciones. # fe_shy # nods
}
Narrator: De las vigas cuelgan cuadernas y remos, un timón, y algo pequeño y rojo envuelto en lona. # aside # FadeToBG boathouse_rafters
Player: Háblame del Constance. No lo que dice la gente. Lo que dirías tú, como constructor. # fe_neutral # FadeToBG moment_on_its_side
Narrator: Deja el cepillo de lado, para no hacerle daño a la cuchilla. # elias fe_reads
Elias: Tenía cuarenta años. Lo habían serrado por la mitad para alargarlo y que cupiera más carga. # fe_neutral # FadeToBG moment_sawn
Elias: Eso se puede hacer. Es como mentir. Tienes que acordarte de dónde está la junta. # fe_neutral # player fe_surprised
{ saw_ladder == 0:
    Elias: Mi padre era el segundo de a bordo. Tienes que saberlo, antes de sentarte en su taburete. # fe_sad # player fe_surprised
    Player: Podrías haberlo dicho en el ferri. # fe_angry
    Elias: Estabas agarrada a un piano. # fe_happy # player fe_shy
}
Player: Dicen que volvió a oscuras y chocó con las rocas. # fe_neutral # FadeToBG moment_lowest_tide
Elias: Eso dicen. Ahí sigue. Dentro de una hora es la marea más baja del año. # fe_neutral
Elias: En veinte años no he ido nunca a mirar. # fe_reads # player fe_sad # denies
* [FREE c2_stay Quedarte y ayudarlo con la tabla]
    -> bench
* [PRICE_TIER 1 ID c2_wreck «Pues vamos a mirar. Juntos.»]
    -> wreck

=== bench ===
~ elias += 1
Player: Pues no vayas. Enséñame cómo haces eso. # fe_happy
Elias: A favor de la veta. No empujas. Basta con que no se pare. # fe_neutral # FadeToBG moment_grain
Narrator: Una viruta te sube por los dedos, tan fina que a través de ella le ves la cara. # player fe_shy
Elias: El primer inspector lo rechazó. ¿Lo sabías? El segundo le dio el visto bueno. La misma semana. # fe_neutral # player fe_surprised
Player: ¿Qué había cambiado en una semana? # fe_neutral
Elias: El inspector. # fe_angry # player fe_surprised
Narrator: Examina tu tabla. Saca un lápiz y escribe tu nombre por detrás, pequeñito. # player fe_shy # elias fe_reads # FadeToBG moment_name_inside
Elias: Quedará por dentro del casco. No lo ve nadie. La barca lo sabe. # fe_shy # player fe_happy
-> hill

=== wreck ===
~ saw_wreck = 1
~ elias += 2
Narrator: Te mira lo que se tarda en cepillar una tabla. Luego va por sus botas. Y por otro par.
CMD FadeToBG wreck_low_tide
CMD PlayMusic night_water
Narrator: El mar se ha retirado como si hubiera oído algo. Donde ayer había agua, hay rocas negras.
Elias: Los Dientes. # fe_neutral # with player
Narrator: Y entre ellos, de costado, con una piel de algas verdes, medio barco. # player fe_surprised # elias fe_sad
Player: ¿Medio? # fe_surprised
Elias: El resto está allí. # fe_neutral # player fe_surprised
Narrator: «Allí» queda muy lejos. No está ni mucho menos cerca de las rocas. # aside
Narrator: Baja y le pone la palma en las costillas. Lo recorre despacio, como se lee. # player fe_sad # FadeToBG moment_join # elias fe_reads
Elias: Aquí está la junta. # fe_reads
Elias: Pino. Tendría que ser roble. Rellenaron los agujeros de los pernos con cemento y pintaron encima. # fe_angry # player fe_surprised
Elias: No chocó con nada. Se partió. Allí, en mar abierto. A las rocas solo les tocaron las sobras. # fe_surprised # instant_emotion # player fe_surprised
Player: Entonces daba igual que la lámpara estuviera encendida. # fe_sad
Narrator: Se sienta en una roca, con un jersey que no volverá a estar limpio. Te sientas tú también. # player fe_sad # elias fe_sad # FadeToBG moment_straight
Elias: Yo le sujetaba la pasarela todos los viernes. Tenía diez años. La sujetaba [i]derecha[/i]. # fe_sad
CMD FadeToBG moment_grasp
Narrator: No dices nada. Le tomas la mano, que está fría y llena de astillas y tiene mucho cuidado.
CMD FadeToBG moment_grasp
Elias: Si me sueltas ahora, me pongo a hablar de maderas. # fe_shy # player fe_shy
Player: Me gustan las maderas. # fe_shy # nods
Narrator: Pasa un buen rato antes de que alguno vea que la marea ha cambiado y ya les llega a las botas.
-> hill

=== hill ===
CMD FadeToBG cape_road_dusk
Narrator: A las cuatro es de noche. A las cinco van los dos camino del cabo, con el viento a la espalda, y él ha aflojado el paso. # with player elias # elias fe_reads # FadeToBG moment_torchlight
{ saw_ladder:
    Narrator: Junto al camino hay una piedra alta. Como llegaste por abajo, no la habías visto. Él se pone al lado como quien espera el autobús. # FadeToBG cape_road_dusk # aside
    Player: Cuatro nombres. Y sitio para uno más. # fe_neutral # FadeToBG moment_torchlight
- else:
    Narrator: Es la piedra que leíste a golpes de faro. Con linterna es más pequeña. Al pie están las rosas de madera. # player fe_reads # FadeToBG cape_road_dusk # aside
    Player: Las conté aquella noche. Me preguntaba quién las dejaría bajo la lluvia. # fe_shy # FadeToBG moment_torchlight
}
Narrator: Se arrodilla y endereza una rosa. Es una sola viruta, enroscada sobre sí misma. En el suelo de su taller viste una igual. # player fe_reads # FadeToBG moment_petals
CMD ShowItem wooden_rose
Elias: La primera no es buena. # fe_shy # holds rose # player fe_neutral
Player: ¿Cuántos años tenías? # fe_neutral # elias fe_reads
Elias: Once. Acababan de llegarme los formones. Quería hacerle un barco y salió mal. Así que fue una flor. # fe_shy # holds rose
{ saw_wreck:
    Narrator: Todavía lleva en el jersey el verde de las costillas. Se mira las manos, y se las limpia en la hierba antes de tocar la siguiente. # player fe_sad
    Elias: Cada año le preguntaba por qué no se quedó fuera hasta la mañana. Un marino lo sabe. Se espera a la luz. # fe_angry # player fe_sad
    Player: No estaba buscando el camino. Es que ya no había barco. # fe_neutral
    Elias: No. # fe_sad # denies
    Elias: Llevo veinte años regañándolo. # fe_shy # player fe_sad # FadeToBG moment_first
- else:
    Elias: La traigo la víspera. Mañana habrá gente, y dirían que es preciosa. # fe_neutral # FadeToBG moment_first
    Player: ¿Y no es preciosa? # fe_neutral
    Elias: No está mal. La veta va torcida. Él lo habría visto. # fe_happy # shrugs
    Narrator: Espera, con la cabeza un poco ladeada, como para oír cuánto. # player fe_shy
}
Player: ¿Para qué es el hueco de abajo? # fe_neutral
Elias: Lo dejó el cantero. Dijo que había medido mal. # fe_neutral
Narrator: Pones la palma en la parte lisa. Está fría, y es justo tan larga como un nombre. # player fe_sad # FadeToBG moment_smooth
Elias: No midió mal en su vida. # fe_neutral # denies
-> label

=== label ===
{ sheep:
    Narrator: Junto a la verja hay diez ovejas, y una que te estaba esperando. Le cuelga de la boca un trozo de cordel. # player fe_happy # elias fe_surprised # FadeToBG moment_string
    Player: Buenas noches, {sheep == 1:Lunes|Duquesa}. # fe_happy
    Elias: ¿Cómo te ha encontrado? # fe_surprised
    Player: Tiene mi dirección. Se la ha comido. # fe_neutral # elias fe_happy # shrugs
}
-> evening

=== evening ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: Sube la cuesta con un saco de recortes de madera para tu fuego. No habías dicho que tuvieras frío. # with player elias # player fe_shy # FadeToBG moment_offcuts
Elias: Hester guardaba las cerillas en el... # fe_neutral
Narrator: Ya las tiene en la mano. Los dos miran las cerillas. # player fe_reads # elias fe_reads # FadeToBG moment_matchbox
Player: Tú ya has estado aquí. # fe_happy # elias fe_shy
Elias: Los jueves. Le arreglaba los canalones. No hablábamos. Me ganó a las damas nueve años seguidos. # fe_shy # player fe_surprised
Narrator: Detrás de las cerillas hay una caja de lata que no estaba cuando tenías ocho años.
Player: Tres cosas, y ninguna lleva etiqueta. ¿Cuál primero, abuela? # fe_neutral
CMD StartChooseItem Saca una
* [FREE c2_photo photograph]
    ~ keepsake = "photograph"
    CMD ShowItem photograph
    Narrator: La abuela, riendo a carcajadas, del brazo de un hombre. Sobre la cara de él han pegado una tira de papel. # with player elias # player fe_surprised # FadeToBG moment_photograph
    Player: ¿Quién hizo eso? # fe_neutral
    Elias: Él. Es mi padre. No soportaba que lo retrataran. # fe_sad # player fe_sad
    Narrator: Por detrás, con letra de la abuela: [i]«El último verano en que todos saludaban.»[/i] # player fe_sad # aside # FadeToBG cottage_waved
* [FREE c2_letter old_letter]
    ~ keepsake = "letter"
    CMD ShowItem old_letter
    Narrator: Una carta para tu madre. Cerrada, con sello, y nunca enviada. # with player elias # player holds letter # player fe_reads # FadeToBG cottage_room
    Narrator: [i]«Ruth. Me preguntaste si es verdad que me dormí. Te dije que sí. Es la única mentira que te he contado.»[/i] # player fe_reads
    Player: Con eso dejó que mamá se fuera. Dejó que nos fuéramos [i]las dos[/i]. # fe_sad # holds letter
    Narrator: Elias se levanta a atender el fuego, que no lo necesita. # elias fe_reads
* [FREE c2_lantern ship_lantern]
    ~ keepsake = "lantern"
    CMD ShowItem ship_lantern
    Narrator: Un farol de mano, de barco. Alguien lo ha pulido durante años. En la base hay dos letras grabadas: T. A. # aside # FadeToBG cottage_initials
    Elias: Tomas Arden. # fe_surprised # holds lantern # FadeToBG cottage_room # with player # player fe_reads
    Elias: Esto iba en el barco. Lo llevaba él [i]en la mano[/i]. ¿Cómo es que lo tiene ella? # fe_angry # holds lantern # player fe_surprised
    Narrator: Mueve la tapa con el pulgar. Todavía funciona. Larga, larga, corta. # elias fe_reads
- Narrator: Y entonces, en la pared, suena el teléfono. Son las nueve y cinco. # player fe_surprised # elias fe_surprised # player holds nothing # elias holds nothing # FadeToBG moment_rings
CMD AudioCall Bundle jonah_call CharacterName Jonah PriceTier 100
CMD PlayMusic lantern_mystery
Narrator: Vuelve a sonar enseguida. «Ese era yo, colgando», dice Jonah. «Me puse nervioso. Voy a acercarla a la grabadora. ¿Hay alguien con usted?» # fe_neutral # FadeToBG moment_anyone # player holds receiver # elias fe_surprised
Player: Está Elias. # fe_neutral # holds receiver
Narrator: En la línea se hace un silencio en el que cabe un hombre entero.
Narrator: «Pues dígale que se siente», dice. Ahora no habla demasiado alto. «Dígale que lo siento. Se oye muy claro, ¿sabe?» # fe_sad # player fe_sad # elias fe_sad
* [FREE c2_hear Sostener el auricular para que oigan los dos]
    ~ elias += 1
    Narrator: Lo sostienes entre los dos. Su oreja está fría contra tu mano. # FadeToBG moment_phone
* [FREE c2_give Darle el auricular]
    Narrator: Se lo tiendes. Él niega con la cabeza, y en vez de tomarlo te acerca tirando de la manga. # player fe_sad # elias fe_sad # FadeToBG moment_by_sleeve # elias denies
- CMD FadeToBG moment_phone
Narrator: Un siseo como de lluvia. Y luego, de entre la lluvia, un hombre de muy buen humor.
Narrator: [i]«Faro de Saltmere, aquí el Constance. Las diez menos diez. Te veo clara, Hester. Clara y preciosa.»[/i]
Narrator: [i]«Dile a mi chico que los formones son para Navidad. Que no mire debajo de la litera. ¡Y pon la tetera!»[/i]
Narrator: Un clic. Otra vez la lluvia.
CMD FadeToBG moment_phone
Elias: Es él. # fe_shy # player fe_sad # nods
Player: «Te veo clara.» # fe_surprised
Player: La lámpara estaba encendida, Elias. Estuvo encendida todo el tiempo. # fe_surprised # elias fe_surprised # FadeToBG moment_christmas
Narrator: No dice nada. Tiene diez años, y acaban de decirle qué le van a regalar por Navidad. # player fe_sad # elias fe_shy
Elias: Hubo formones. Aquella Navidad, en nuestro escalón. Sin tarjeta. # fe_neutral # player fe_sad
Elias: Mi madre pensó que era la parroquia. Yo pensé... Me daba igual qué pensar. Tenía diez años, eran [i]míos[/i]. # fe_angry # player fe_shy
Player: Los que estaban debajo de la litera se hundieron con el barco. # fe_sad
Elias: Y ella lo había oído. Estaba ahí arriba y lo oyó decirlo. Así que fue y los compró otra vez. # fe_surprised # player fe_surprised
Narrator: Se vuelve hacia la pared y la examina a fondo, por si hay humedades. # elias fe_sad # FadeToBG moment_damp
Player: ¿Y entonces por qué firmó que se había dormido? Dejó que la odiara un pueblo entero. [b]¿Quién le pide eso a nadie?[/b] # fe_angry # FadeToBG moment_who
Narrator: Hay corriente. La puerta lleva un rato abierta. # player fe_surprised # elias fe_surprised # FadeToBG moment_who
Tilda: Yo. # fe_neutral # FadeToBG moment_asked
Tilda: Se lo pedí yo. # fe_sad # instant_emotion # nods
-> END
