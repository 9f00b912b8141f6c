// Mooring Lights, chapter 3: Two Long, One Short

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
VAR showed_log = 0
VAR saw_wreck = 0
VAR keepsake = "photograph"
VAR memorial_outfit = "of1_ferry"
VAR ending = "read"     // what became of the page: read, shared or lamp
VAR stays = 0
VAR pedals = 1
VAR moved_piece = 0
VAR kissed = 0          // she kissed Elias by the lamp
VAR kept_offer = 0      // she kept Corvin's contract
VAR phones = 0       // Jonah's headphones: 1 she held them, 2 she hung them round his neck

-> kitchen

=== kitchen ===
CMD FadeToBG cottage_tea
CMD PlayMusic cottage_clock
Narrator: Tilda entra. Se limpia los pies, aunque el suelo se lo merece menos que las botas. # with player elias tilda # player fe_surprised # elias fe_sad # tilda fe_reads
Tilda: Pon agua a calentar. No puedo hacer esto sin algo entre las manos. # fe_reads # FadeToBG moment_widows # player fe_angry
Tilda: El día diez tenían cuatro viudas y ningún cuerpo. Y a un hombre del seguro, con dos papeles. # fe_sad
Tilda: Papel uno. El barco estaba podrido. Entonces nadie ve un céntimo y el viejo Lisle va a la cárcel. # fe_neutral
Tilda: Papel dos. La farera se durmió. Entonces es un accidente. Los accidentes los pagan. # fe_neutral
Elias: ¿Cuánto? # fe_angry
Tilda: Suficiente. Cada mes, a cada familia. Una de las cuatro era mi hermana pequeña. Se había casado en Pascua, y no tenía más que un abrigo. # fe_sad # elias fe_sad # player fe_sad
Narrator: La tetera empieza a crujir. # FadeToBG moment_hob
Tilda: Así que subí a ver a Hester y se lo pedí. Llevaba un discurso. Dijo que sí antes de la segunda frase. # fe_shy # FadeToBG moment_widows
Player: ¿Y mi madre? # fe_angry
Tilda: Ruth le preguntó esa noche: ¿es verdad? Y el hombre de los papeles estaba sentado ahí mismo. # fe_sad # player fe_sad
Tilda: El viernes ibas en el barco, con tu conejo. # fe_shy
Player: Lo pagó con nosotras. # fe_angry
Tilda: Sí. # fe_neutral # nods
Tilda: Llevo veinte años sentada al lado de eso. Pensé que, si me quedaba el tiempo suficiente, le haría algo de compañía. # fe_sad # player fe_neutral
* [FREE c3_angry «Tendrías que habérselo dicho a alguien.»]
    Player: Tendrías que habérselo dicho a alguien. Tuviste veinte años. # fe_angry
    Tilda: Los tuve. Cada mañana me levantaba para decirlo. Y entonces veía el humo del horno de Mira. # fe_sad # player fe_reads # sighs
* [FREE c3_cup Darle la taza]
    Narrator: Le pones la taza en las manos y se las cierras alrededor. Son unas manos muy pequeñas. # tilda holds cup # player fe_reads # FadeToBG moment_hold # tilda fe_reads
    Tilda: No seas buena conmigo. No tengo nada que ponerme para eso. # fe_shy # holds cup # looks_away
- Player: ¿Y la lámpara, la noche que llegué? Fuiste tú. # fe_surprised # FadeToBG moment_hold
{ saw_ladder:
    Tilda: Por esa escalera. Tú habías visto los peldaños. Pensé: como me mire otra vez las botas, la muerdo. # fe_happy # player fe_surprised # elias fe_neutral # holds cup
- else:
    Tilda: Hay una escalera de hierro en el acantilado. Setenta años, y con esta rodilla. # fe_neutral # player fe_surprised # elias fe_neutral # holds cup
}
Tilda: Órdenes de Hester. «Enciéndela la noche que llegue. Para que vea que hay alguien en casa.» # fe_shy # holds cup # player fe_shy
Player: ¿Y el té? Había té. Llevo desde entonces muerta de miedo por ese té. # fe_angry
Tilda: Venías de un viaje largo. # fe_neutral # player fe_shy # holds cup # elias fe_happy # shrugs
Narrator: Tienes que mirar el fuego un rato. # player fe_reads
Player: ¿Dónde está la página, Tilda? # fe_neutral # FadeToBG moment_fell_off
Tilda: La cortó para que Lisle no la encontrara. A mí tampoco me lo quiso decir. Dijo que tú lo sabrías. # fe_neutral # holds cup # denies
Tilda: «Está donde siempre se caía.» # fe_neutral # elias fe_neutral # holds cup
Player: Donde siempre me caía... # fe_reads
* [FREE c3_step El escalón sesenta]
    Player: ¡El escalón suelto! # fe_happy
    Tilda: Ahí arriba no te dejaban subir. Te caías de otras muchas cosas. # fe_neutral
    Narrator: Elias carraspea. Se ha puesto un poco colorado. # elias fe_shy # player fe_surprised # elias looks_away
* [FREE c3_quay La punta del muelle]
    Player: El muelle. ¡Me caí por la punta! # fe_happy
    Elias: Te caíste, sí. Pero no ibas a pie. # fe_happy # player fe_surprised # nods
* [FREE c3_bike La bicicleta]
    ~ elias += 1
    Player: La bicicleta. Con un pedal. Me caía de ella todos los días. # fe_happy
    Narrator: Elias te mira como si acabaras de unir dos tablas sin dejar rendija. # elias fe_happy
- Elias: La saqué del agua aquel verano. Iba a arreglarla y a devolverla. # fe_shy # player fe_surprised # tilda fe_happy
Elias: Y ya te habías ido. Venderla me parecía de mala educación. # fe_shy # player fe_shy # shrugs
-> page

=== page ===
CMD FadeToBG boathouse_bicycle
CMD PlayMusic lantern_mystery
Narrator: A medianoche bajan de las vigas la cosa roja. Sigue teniendo un pedal. Está pintada de maravilla.
Player: ¿La has pintado tú? # fe_surprised # with elias # elias fe_shy # FadeToBG boathouse_night
Elias: Cada pocos años. Es bueno tener algo que no se acaba nunca. # fe_shy # player fe_happy # shrugs
Elias: Ella vino en primavera. La miró un buen rato. Pidió un destornillador y una taza de té. # fe_neutral # player fe_surprised
Narrator: El puño izquierdo del manillar es más nuevo que el derecho. Dentro del tubo hay un rollo de papel, fino como un cigarrillo. # player holds page # player fe_surprised # elias fe_surprised # aside # FadeToBG boathouse_tube
Narrator: [i]«9 de noviembre. Viento del oeste, fresco. Lámpara encendida al anochecer, y sigue ardiendo mientras escribo.»[/i] # FadeToBG boathouse_night # with player elias # player holds page # player fe_reads # elias fe_reads
Narrator: [i]«Diez menos diez: señal del Constance. Dos largas, una corta. Diez menos dos: se parte por la mitad en mar abierto.»[/i] # player fe_reads # elias fe_reads
Narrator: [i]«Lo hizo despacio, como el pan. No se oyó absolutamente nada.»[/i] # instant_emotion # aside # elias fe_sad # FadeToBG sea_halves
Narrator: [i]«Yo había puesto la tetera.»[/i] # FadeToBG moment_steam
CMD FadeToBG moment_floor
Narrator: Él se dobla junto a la bicicleta, todo entero, como un metro de carpintero. Te sientas en el suelo y lo abrazas fuerte.
CMD FadeToBG moment_floor
Elias: Dos largas, una corta. Estaba casi en casa. No tenía miedo. # fe_sad # player fe_sad
Player: No. Estaba contento. Tú lo oíste. # fe_shy # denies
CMD PlayMusic boathouse_plane
Narrator: Mucho después se suena con un trozo de lona, y a ninguno de los dos se le ocurre irse a casa.
Elias: Tengo el otro pedal. Desde los once años. # fe_shy # FadeToBG moment_one_pedal # player fe_reads
Player: ¿Y no se lo pusiste nunca? # fe_neutral
Elias: Habría estado terminada. Habría tenido que llevársela a alguien. # fe_reads
Narrator: Lo saca de un cajón. Está envuelto en una hoja de periódico de otro siglo. # player fe_reads # elias fe_reads
Elias: Es tu bicicleta. Bueno. Es de Mira. Tú eres la que la robó. # fe_happy # player fe_happy # chuckles
* [FREE c3_pedal Ponérselo]
    ~ pedals = 2
    Narrator: Entra con media vuelta de más. Elias cierra los ojos al oírlo, pero te deja hacer. # elias fe_surprised # FadeToBG moment_spanner
    Player: Ya está. Terminada. # fe_happy # FadeToBG boathouse_night
    Elias: Horrible. Ahora necesito otra cosa que no terminar nunca. # fe_happy
    Narrator: Al decirlo, no mira la barca. # elias fe_shy # elias looks_away
* [FREE c3_nopedal Dejarla con uno]
    Player: No. Déjala así. Con esa bicicleta no llegué nunca a donde iba. # fe_neutral
    Elias: Eso es motivo para arreglarla. # fe_happy
    Player: Me trajo hasta aquí. # fe_shy
    Narrator: Vuelve a envolver el pedal. Le sonríe al periódico. # elias fe_reads # elias chuckles
- Narrator: Fuera, poco antes del alba, deja de llover. Es nueve de noviembre. # elias fe_sad # player fe_neutral
-> board

=== board ===
CMD FadeToBG cottage_room
CMD PlayMusic cottage_clock
Narrator: Te acompaña a casa porque le queda de camino, si uno vive en el mar. Alguien ha mantenido el fuego y ha dejado un corazón de pera en el hogar. # aside # FadeToBG cottage_core
Narrator: Se para ante el alféizar. Ya no te acordabas del tablero de damas. # player fe_reads # FadeToBG moment_sill # elias fe_reads
{ moved_piece:
    Elias: Alguien ha movido. # fe_surprised
    Player: Fui yo. La primera noche. Pensé que a E no le vendría mal una ayuda. # fe_shy
    Elias: Esa ficha la tenía yo ahí guardada. # fe_reads
    Player: ¡Pero se comió dos! # fe_angry
    Elias: Y luego ella se come cinco. Era una trampa. La estaba montando desde agosto. # fe_happy # player fe_surprised
    Narrator: Mira el tablero un buen rato. Luego mueve por ella la ficha blanca, en cinco saltitos, y retira las suyas una a una. # elias fe_reads # player fe_reads # FadeToBG moment_jumps
    Elias: Ya está. Qué contenta se habría puesto. # fe_happy # player fe_shy
- else:
    Elias: No lo has tocado. # fe_reads # FadeToBG moment_sill
    Player: Les tocaba a las negras. Pensé: a lo mejor las negras vuelven. # fe_shy
    Elias: No podía. Si muevo, se acaba en cuatro jugadas. Lo he mirado por todos lados. Una vez miré por la ventana. # fe_sad # player fe_sad # denies
    Narrator: Con el pulgar limpia un poco de polvo del alféizar, todo alrededor del tablero, y lo deja como está. # elias fe_reads
    Elias: No le quedaba más que tiempo, y aun así jugaba deprisa. # fe_shy
}
Player: ¿De verdad no hablaban nunca? ¿En nueve años? # fe_neutral
Elias: Ella decía «Hm». Algunos todavía los estoy descifrando. # fe_happy # player fe_happy # chuckles
Narrator: Es tarde para acostarse. Hace gachas, en la olla buena, sin tener que buscarla. Te duermes encima del plato con la cuchara en la mano. # elias fe_happy # FadeToBG moment_porridge
Narrator: Cuando despiertas tienes un abrigo encima, y fuera hay toda la luz que va a haber. # FadeToBG cottage_day # player fe_surprised # with player
-> corvin

=== corvin ===
CMD FadeToBG harbor_rain
CMD PlayMusic harbor_theme
Narrator: Corvin Lisle espera en el muelle, con un libro de cuentas bajo el brazo y sin paraguas. # FadeToBG moment_answer # corvin fe_neutral
Corvin: La ha encontrado. Anda usted como quien lleva una página en el bolsillo. # fe_neutral # holds ledger # player fe_surprised
Player: Su padre mandó a cuatro hombres al mar en dos mitades de barco. # fe_angry
Corvin: Sí. # fe_sad # player fe_surprised # nods
Narrator: Tenías otras tres frases preparadas. Ya no sirven de nada.
Corvin: Lea esto, y luego lea lo otro. Y después haga lo que quiera. # fe_neutral # holds ledger # FadeToBG moment_ledgers
Narrator: Cuatro nombres al mes, durante veinte años. Los primeros catorce los firma el seguro. Después cambia la letra. # player holds ledger # corvin holds nothing # player fe_reads
Player: «C. L.» Es usted. # fe_angry # holds ledger
Corvin: El fondo se secó hace seis años. No quise mencionarlo. La gente se había acostumbrado a los hornos. # fe_shy # player fe_reads # looks_away
Player: ¿Les ha estado pagando [i]usted mismo[/i]? # fe_surprised # holds ledger
Corvin: Primero fue la casa. Luego, los cuadros. Habrá notado lo mucho que cuido estos zapatos. # fe_happy # player fe_sad # player holds nothing
Corvin: No hay otros. # fe_shy # shrugs
{ showed_log:
    Player: Aquella noche, en la torre, de verdad no sabía dónde estaba. # fe_neutral # FadeToBG moment_answer
    Corvin: Fue mi minuto más sincero en muchos años. No me gustó nada. # fe_happy # player fe_happy
- else:
    Player: ¿Y la oferta por la torre? ¿Todo ese dinero? # fe_angry # FadeToBG moment_answer
    Corvin: El papel era excelente. El cheque habría rebotado hasta Noruega. # fe_happy # player fe_happy
}
Corvin: Si esa página sale a la luz, el seguro querrá que se lo devuelvan todo: Mira, su carpintero, todos. Con intereses. # fe_neutral # player fe_sad
Player: Y la Compañía estaría acabada. # fe_angry
Corvin: Eso también. Mentiría si me lo callara. Es lo que suelo hacer. # fe_happy
Corvin: Esta noche, a las ocho, vendrán aquí y leerán cuatro nombres. Nunca han dejado que el de ella fuera uno. # fe_sad # player fe_angry
Corvin: No puedo decirle qué es lo correcto. Solo puedo decirle lo que cuesta. Es lo único que nos enseñan. # fe_neutral # denies
-> eggs

=== eggs ===
Narrator: Ya se va cuando recuerdas que llevas algo en el bolsillo del abrigo. Es de seda, y está lavado. # player fe_surprised
Player: Creo que esto es suyo. Llevaba dentro dos huevos. # fe_shy # FadeToBG moment_silk
Narrator: Corvin Lisle mira el calcetín. Para cualquier otra cosa que hubieras sacado de ese bolsillo, tenía respuesta. # corvin fe_surprised
Corvin: Tengo una gallina. Es muy poco formal. # fe_shy # player fe_happy
Player: ¿Y usted ayer desayunó algo? # fe_sad
Corvin: No hay que ponerse sentimental con el desayuno. # fe_neutral # denies
Narrator: Dobla el calcetín con el zurcido hacia dentro. Necesita dos intentos. # corvin fe_reads # player fe_shy
Corvin: Su abuela devolvía el calcetín al poste de mi verja, con una patata dentro. Nunca lo hablamos. Seis años estuvimos así. # fe_shy # player fe_happy
Corvin: ¿No llevará usted encima nuestro contrato? Me gustaría retirarlo antes de que nos avergüence a los dos. # fe_neutral
* [FREE c3_giveback Devolverle el sobre]
    Player: Tenga. No llegué a firmarlo. # fe_neutral # holds envelope # FadeToBG moment_sheep
    Corvin: No. Le ha dibujado una oveja. # fe_surprised # holds envelope # player holds nothing # player fe_shy # denies
    Player: Fue la primera noche. No podía dormir. # fe_happy
    Narrator: Se lo guarda en el bolsillo del pecho, donde otros llevan el pañuelo, y le da una palmadita. # corvin holds nothing # corvin fe_shy # FadeToBG moment_breast_pocket
* [FREE c3_keep «Me gustaría quedármelo.»]
    ~ kept_offer = 1
    Player: Me gustaría quedármelo. Nadie va a volver a ofrecerme tanto en la vida. # fe_happy # holds envelope # FadeToBG moment_sheep
    Corvin: No vale ni el papel. # fe_neutral # denies
    Player: Dijo que el papel era excelente. # fe_happy # holds envelope
    Narrator: Abre la boca, y la cierra. Nunca lo habías visto perder una frase. Le quita diez años. # corvin fe_surprised
- Narrator: Se aleja por el muelle, muy erguido, con sus únicos zapatos. Rodea todos los charcos. # without corvin # player fe_happy # player holds nothing # aside # FadeToBG harbor_puddles
-> dressing

=== dressing ===
CMD FadeToBG cafe_rolls
CMD PlayMusic cafe_oven
Narrator: La metes por la puerta empujándola por delante. El timbre del manillar todavía suena. # player fe_happy # FadeToBG moment_pushed_in
Mira: No. # fe_surprised # player fe_shy # FadeToBG moment_friends # denies
Player: Te debía una bicicleta. # fe_shy
Narrator: Le da una vuelta entera. Aprieta las dos ruedas, como quien compra melones. # mira fe_reads # FadeToBG moment_handlebar
{ pedals == 2:
    Mira: ¡Dos pedales! ¿Tú sabes hasta dónde habría [i]llegado?[/i] # fe_happy # player fe_happy
- else:
    Mira: Un pedal. Entonces sí que es la mía. # fe_happy # player fe_happy
}
Mira: No lloro, es la cebolla. Ya sé que esto es una panadería. # fe_shy # player fe_happy # looks_away
Mira: Y esta noche no puedes ir así. Tampoco puedes ir con un mantel, y es lo único que tengo planchado. # fe_angry # FadeToBG moment_friends # player fe_shy
Narrator: Lleva horneando desde las cuatro. Hay panecillos en todas las sillas. # FadeToBG cafe_rolls # aside
Mira: Tu abuela dejó aquí una bolsa en septiembre. «Para el nueve», dijo. Creí que hablaba de panecillos. # fe_neutral # player fe_surprised # FadeToBG moment_friends
CMD OpenCloset memorial of1_ferry memorial_outfit
{ memorial_outfit == "of6_lantern" or memorial_outfit == "of4_gala":
    Mira: Ay. Ay, no. Ahora estoy llorando en la masa. # fe_shy # player fe_surprised
    Player: ¿Es demasiado? # fe_shy
    Mira: Llega veinte años tarde, y es exactamente lo justo. # fe_happy # nods
- else:
    Mira: Bien. Pareces alguien que vive aquí. # fe_happy # player fe_happy # nods
    Player: Parezco alguien que se ha pasado la noche en un astillero. # fe_shy
    Mira: Lo dicho, dicho está. [i]Y además[/i] quiero que me lo cuentes. # fe_happy
}
Player: Oye, Mira, si pudieras saber algo de tu padre, pero eso te pudiera costar el horno... # fe_sad # mira fe_surprised
Narrator: Por una vez no hay chiste. Ves cómo lo busca. # mira fe_sad # mira looks_away
Mira: ¿Es algo bueno? ¿Eso que sabes? # fe_neutral
Player: Estaba casi en casa. Y no tenía miedo. # fe_shy
Narrator: Agarra un panecillo, lo parte en dos y te da la mitad más grande. # mira holds bread # player holds bread # FadeToBG moment_bigger_half # mira fe_reads # player fe_reads
Mira: No es más que un horno. # fe_happy # holds bread # player fe_sad # shrugs
-> coat

=== coat ===
CMD FadeToBG boathouse_coat
CMD PlayMusic boathouse_plane
Narrator: Son casi las siete. Elias se ha recortado la barba, y se ha cortado, y está de pie ante un clavo del que cuelga un abrigo. # with player elias # elias fe_reads
Narrator: Es un abrigo azul, con un cuello que no está de moda desde que naciste. Huele a alcanfor desde la puerta. # aside # FadeToBG boathouse_camphor
Elias: Es el bueno. Lo dejó en casa. Dijo que total, para llevar carga... # fe_sad # player fe_sad # FadeToBG boathouse_coat # with player
Elias: Me lo pruebo todos los años. Siempre me queda grande. Y voy con el jersey. # fe_shy
Narrator: Lo descuelga. Mete un brazo, y luego el otro. Lo hace deprisa, como quien entra en agua fría. # FadeToBG boathouse_night # with player elias_blue # player fe_sad # elias fe_angry
Narrator: Se lo cierra por delante. Se mira. Las mangas acaban justo donde empiezan las manos. # elias fe_surprised # FadeToBG moment_sleeves
Player: Te queda bien. # fe_neutral
Elias_blue: Tengo la edad que tenía él. No había echado la cuenta. # fe_surprised # player fe_sad
Narrator: Ninguno se mueve. En el bolsillo ha encontrado algo. Un billete del ferri, un trozo de cordel y medio caramelo de menta. # elias fe_sad # FadeToBG moment_pocket
* [FREE c3_scarf Ponerle tu bufanda al cuello]
    Narrator: Te quitas la bufanda. Tienes que ponerte de puntillas, y él se agacha un poco, y ves el sitio donde se ha cortado. # player fe_shy # elias fe_shy # with elias_coat # FadeToBG moment_century
    Player: Para que lleves encima algo de este siglo. # fe_happy
    Narrator: Sujeta la punta como si pudiera explotar. No te la devuelve, ni entonces ni después. # elias fe_reads
* [FREE c3_mint Partir en dos el caramelo]
    Narrator: Hace falta un martillo. Sabe a abrigo. Lo chupan los dos de pie, con toda seriedad, hasta que no queda nada. # player fe_happy # elias fe_happy # FadeToBG boathouse_night # with player elias_blue
    Elias_blue: Siempre me guardaba la mitad. # fe_shy # player fe_sad
    Narrator: Al salir va tiritando. Así que le das tu bufanda, y dices que tienes calor. # player fe_shy # with elias_coat
- Elias_coat: Si no consigo quedarme ahí de pie, ponte a mi lado. # fe_shy # player fe_shy
-> to_the_quay

=== to_the_quay ===
CMD PlayMusic night_water
-> frost

=== frost ===
CMD FadeToBG harbor_early
Narrator: En el muelle han apagado todas las luces menos una. Llegas pronto. También una señora muy anciana, con dos bastones, plantada donde más sopla. # FadeToBG moment_frost
Frost_scarf: Tú serás la niña. Yo soy la madre de los Frost. Dos de los cuatro eran míos. Siempre lo digo primero, y así la gente puede seguir. # fe_neutral # player fe_sad
Player: Lo siento muchísimo, señora Frost. # fe_sad
Frost_scarf: Sí. ¿Vienes mañana? # fe_neutral
Player: ¿Qué pasa mañana? # fe_neutral
Frost_scarf: Que me caso. Alguien te lo habrá dicho. Hay un piano. # fe_happy # player fe_surprised
Narrator: Necesitas un momento. Te lo concede, y pasa el peso del bastón izquierdo al derecho.
Player: ¿El día después de... esto? # fe_surprised
Frost_scarf: El día después fue siempre el peor del año. Todos se han ido a casa, y ahí está todo ese pastel. # fe_neutral # player fe_sad
Frost_scarf: Así que le dije: si me quiere, es el diez. De todos modos va a tener que compartirme con el nueve. # fe_happy # player fe_shy
Narrator: Miras hacia donde mira ella. Junto al noray está el sobrecargo del ferri. Le sostiene el bolso con las dos manos. # player fe_surprised # aside # FadeToBG harbor_handbag
Player: ¿Y a él no le importa? # fe_neutral # FadeToBG moment_frost
Frost_scarf: Ya entonces era el sobrecargo. Les había vendido los billetes de vuelta, para el sábado. No los usaron. Me trajo el dinero. # fe_neutral # player fe_sad
Frost_scarf: Pensé: este es un hombre que no deja una cuenta a medias. # fe_happy # player fe_happy
Narrator: Va llegando más gente, de dos en dos, de tres en tres, sin linternas. Ella se toma de tu brazo. No es que lo necesite. # player fe_shy
-> headphones

=== headphones ===
Narrator: Bajo la única luz está Jonah, con un papel. No lo necesita. Hay cuatro nombres escritos. # FadeToBG harbor_lamp # with jonah_bare # jonah holds list
Jonah_bare: Para esto siempre me quito los auriculares. Si no, parecería que espero respuesta. # fe_shy # with player frost_scarf # player fe_sad # frost fe_sad # FadeToBG harbor_lamp # alone
Narrator: Los sostiene delante como el sombrero de otro. No sabe dónde ponerlos. Hace doce años que no lo sabe. # FadeToBG moment_phones
* [FREE c3_hold Sostenérselos]
    ~ phones = 1
    Narrator: Te enseña cómo: por la diadema, nunca por el cable. Cuando no mira, te acercas uno al oído. No hay nada dentro, pero escucha con muchísima atención. # player fe_reads
* [FREE c3_neck Colgárselos al cuello]
    ~ phones = 2
    Narrator: Se los cuelgas al cuello y le subes la bufanda por encima, para que no se vean. # player fe_shy # FadeToBG harbor_lamp # with player jonah_bare # jonah fe_shy
    Player: Por si acaso contesta alguien. # fe_shy
    Jonah_bare: Sí. Es justo lo que habría dicho yo. Solo que más alto. # fe_shy # player fe_happy
- -> memorial

=== memorial ===
CMD FadeToBG harbor_memorial
CMD PlayMusic hush
Narrator: Las ocho. Están en el muelle como todos los años, de espaldas a la colina.
Jonah_bare: Tomas Arden. # fe_sad # holds list # with player elias_coat # player fe_sad # elias fe_sad
Jonah_bare: Samir Haddad. Will Frost. Peter Frost. # fe_sad # holds list
Narrator: Con el segundo, se mueven los labios de Mira. Un poco apartada está Tilda, con una naranja que no pela. # with mira tilda # mira fe_sad # tilda fe_sad # tilda holds orange # alone
Jonah_bare: Aquí radio del puerto. Faltan por llegar cuatro hombres. Seguimos a la escucha. # fe_sad # holds list
Narrator: Y entonces viene el silencio en el que, durante veinte años, nadie ha dicho Hester Pell. # aside
Narrator: Tienes la página en la mano. No pesa nada. Elias está a tu lado, y asiente. Sea lo que sea, asiente. # FadeToBG moment_aloud # player fe_reads # elias fe_neutral # elias nods
Player: Quisiera decir algo. Soy de Hester. # fe_angry
* [FREE c3_read Leer la página en voz alta]
    -> read
* [FREE c3_share Dársela a las cuatro familias]
    -> share
* [PRICE_TIER 3 ID c3_lamp Encender la lámpara y pedirles que suban]
    -> lamp

=== read ===
~ ending = "read"
Narrator: La lees. El viento, la lámpara, las diez menos diez. En «como el pan» se te va la voz, y Elias dice el resto de memoria. # player fe_sad # elias fe_sad
Narrator: No se mueve nadie. Luego, uno tras otro, se dan la vuelta. Suena como el mar en la grava. Cuatrocientas personas miran hacia la torre. # instant_emotion # player fe_surprised # elias fe_surprised # jonah fe_surprised # FadeToBG harbor_turned # aside
CMD FadeToBG harbor_turned
Corvin: Comprenderán todos lo que esto significa. El seguro va a... # fe_sad # with player # player fe_surprised
Mira: ¿Va a qué? Yo no he oído nada. ¿Y tú, Jonah? # fe_neutral # FadeToBG moment_deaf # shrugs
Jonah_bare: Yo llevaba puestos los auriculares. # fe_neutral
Narrator: No lleva puestos los auriculares.
Tilda: Yo soy sorda de ese oído. Soy sorda de los dos. # fe_neutral # denies
Narrator: Corre entre la gente como una bandeja de panecillos. ¿Qué página? ¿Qué barco? Bonita noche. Algo de viento. # mira fe_happy
Narrator: Y entonces, muy bajito, alguien lo dice, al fondo. «Hester Pell.» Y alguien más. Y alguien más. # with player mira tilda # player fe_sad # mira fe_shy # tilda fe_sad # FadeToBG harbor_turned
Elias_coat: Cuatrocientos testigos. Y no sirve ni uno. # fe_happy # player fe_happy # alone # with player
-> after

=== share ===
~ ending = "shared"
Player: Esto es de cuatro familias. Yo solo lo he traído. # fe_neutral # holds page
Narrator: Viene Mira. Viene la anciana madre de los Frost, con sus dos bastones. Viene Tilda, por su hermana. Elias sostiene el farol. # elias holds lantern # frost fe_sad # FadeToBG moment_shared # mira fe_reads # elias fe_neutral
Narrator: La leen con las cabezas juntas, como gente alrededor de un fuego muy pequeño. # mira holds page
Mira: Hizo la señal. Venía a [i]cenar[/i]. # fe_sad # holds page # frost fe_sad
Tilda: Ahora ya saben lo que hice. # fe_sad # mira fe_reads
Narrator: La anciana señora Frost la mira largo rato. Luego le tiende uno de los bastones, para tener una mano libre.
Narrator: Lo que se dicen después no lo oye nadie. Pero la página acaba en el farol, y la sostienen ahí los cuatro. # mira holds nothing # tilda fe_sad # aside # FadeToBG quay_burns
Corvin: Era la única prueba que había. # fe_surprised # mira fe_neutral # FadeToBG harbor_memorial # with mira
Mira: ¿De qué? # fe_neutral # corvin fe_surprised # shrugs
Narrator: Luego pasa de largo junto a él, se planta delante de Jonah y dice: «Se te ha olvidado una. Hester Pell.» # without corvin # with jonah_bare player # jonah fe_surprised # player fe_surprised
Jonah_bare: Hester Pell. # fe_neutral # player fe_sad # mira fe_sad
Jonah_bare: Veinte años de retraso. Localizada. # fe_happy # player fe_sad # mira fe_happy
-> after

=== lamp ===
~ ending = "lamp"
~ elias += 1
Player: No voy a decirlo aquí. Suban y véanlo. Todos. # fe_angry
Narrator: Hace veinte años que nadie pisa esa torre. Nadie quiere ser el primero. # FadeToBG harbor_memorial # with player jonah_bare # jonah fe_surprised
Mira: Yo soy valiente hasta la verja. Del resto ya hablaremos. # fe_shy
CMD FadeToBG lantern_dark
CMD PlayMusic lantern_room
Narrator: Suben de seis en seis. Toda la noche llega desde abajo: «Cuidado con el sesenta.» «Cuidado con el sesenta.»
Narrator: Tilda les deja poner una mano en el cristal, uno por uno. La anciana señora Frost quiere saber quién quita el polvo. # with tilda frost_scarf # alone # tilda fe_neutral
Tilda: Ella. Todos los días. De una lámpara que nadie le dejaba encender. # fe_angry # player fe_sad # FadeToBG moment_received # nods
Player: Aquella noche no se apagó. Solo dejó que lo creyeran. # fe_neutral
Narrator: Pones la página en el diario, allí donde la cortaron. Encaja. La leen, de seis en seis, y se quedan muy callados. # player fe_reads # jonah fe_reads # tilda fe_reads
Jonah_bare: ¿Me permite? # fe_shy
Narrator: Toma el lápiz y escribe bajo el nueve de noviembre, en mayúsculas: [i]RECIBIDO. GRACIAS, HESTER.[/i] # player fe_shy # tilda fe_shy # jonah fe_reads
Narrator: Después de él firman todos. Dura hasta las nueve y media. Algunos solo dibujan un pez. # player fe_happy # jonah fe_neutral # aside # FadeToBG lantern_signed
Corvin: Es muchísima gente capaz de arruinarme. # fe_neutral # FadeToBG lantern_dark # with player mira
Mira: Pues más le vale ser amable con nosotros. Empiece por los platos. # fe_happy # corvin fe_surprised # player fe_happy
Narrator: Y Corvin Lisle se quita sus únicos zapatos buenos, para no estropearlos, y se pone a llevar tazas. # corvin fe_shy # corvin holds cup
Tilda: Bueno, niña. La torre es tuya. Ahí tienes el interruptor. # fe_happy # without corvin # player fe_surprised # mira fe_happy # with player mira
Narrator: Está duro. Lo agarran cuatro manos: la tuya, la de ella, la de Mira y la de Elias. # player fe_happy # FadeToBG moment_switch
CMD FadeToBG lantern_room_town
Narrator: Abajo, en Saltmere, todas las ventanas se vuelven de oro a la vez. # FadeToBG lantern_room_town # aside
-> after

=== after ===
CMD FadeToBG lantern_room_late
CMD PlayMusic warm_evening
{ ending != "lamp":
    Narrator: Esa noche la enciendes tú. Tilda te grita desde abajo lo que hay que hacer, ciento doce escalones de instrucciones. # with player # player fe_happy
}
Narrator: Más tarde solo quedan ustedes dos, y la lámpara, que les da vueltas sobre la cabeza. # player fe_shy # elias fe_shy # FadeToBG moment_keeps
{ keepsake:
- "letter":
    Player: Voy a mandar la carta de la abuela. Total, ya lleva el sello puesto. # fe_neutral # holds letter
    Elias_coat: Será del precio de antes. # fe_happy # shrugs
    Player: Pues mamá tendrá que pagar el resto. Le va a gustar. Así tendrá algo por lo que enfadarse. # fe_happy
- "lantern":
    Narrator: Entre los dos, en el suelo, está el farol de Tomas Arden. Elias le ha puesto una mecha nueva. # elias fe_neutral # player fe_neutral
    Elias_coat: Tuvo que bajar a buscarlo a las rocas, aquella noche. Con una cuerda. Sola. # fe_sad
    Player: Y luego te lo guardó. # fe_shy
- else:
    Narrator: Has pegado la fotografía al cristal. Cada vez que pasa el haz, atraviesa la tira de papel, y aparece su cara. # player fe_happy # elias fe_surprised # FadeToBG lantern_photograph # aside
    Player: Ahí está. # fe_happy # FadeToBG moment_keeps
    Elias_coat: Tengo sus orejas. No se lo he perdonado. # fe_happy # chuckles
}
Elias_coat: El ferri sale el lunes. Tengo que devolver el piano. # fe_reads # player fe_sad
Elias_coat: Me vendría bien alguien que se apoye en él. # fe_shy # player fe_shy # FadeToBG moment_lean
* [FREE c3_stay «Prefiero quedarme a encender la luz.»]
    ~ stays = 1
    Player: Prefiero quedarme a encender la luz. Alguien tiene que estar en casa. # fe_happy
    Narrator: Asiente varias veces. Parece que está midiendo algo. # elias fe_happy # elias nods
    Elias_coat: Tus canalones están mal. ¿Los jueves? # fe_happy
    Player: Los jueves. ¿Juegas a las damas? # fe_happy
    Elias_coat: Mal. Desde hace nueve años. # fe_happy # shrugs
* [FREE c3_back «Iré. Y volveré.»]
    Player: Iré a buscar mis cosas. Y luego volveré. # fe_happy
    Elias_coat: Eso dice la gente en los ferris. # fe_sad
    Player: Sacaré ida y vuelta. Pero al revés. # fe_happy
    Narrator: Tarda un momento. Y entonces, por primera vez, ves qué cara tiene cuando se ríe. # elias fe_happy # elias chuckles
* { elias >= 3 } [FREE c3_kiss Besarlo]
    ~ stays = 1
    Narrator: No dices nada. Los dos han practicado tanto lo de no decir nada que ya se les da bien. # player fe_shy # elias fe_shy
    CMD FadeToBG moment_lamplight
    Narrator: El haz gira. Oscuro. Sabe a sal y a lápiz. Luz. Oscuro. Luz.
    CMD FadeToBG moment_keeps
    Elias_coat: ¿Eso es un sí al piano? # fe_shy # player fe_shy
    Player: Es un no al ferri. # fe_happy # denies
    ~ kissed = 1
- Narrator: El reloj que hay al pie de la lámpara marca las diez menos diez. Es un reloj de faro. No se equivoca nunca. # player fe_neutral # elias fe_neutral # aside # FadeToBG lantern_clock
{ ending == "lamp":
    Player: ¿Ya? A esta hora estaría escribiendo en el diario. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
- else:
    Player: Las diez menos diez. A esta hora estaría escribiendo en el diario. # fe_shy # FadeToBG moment_keeps # elias fe_neutral
}
CMD PlayMusic lantern_mystery
CMD PanToBG sea_signal
Narrator: Miras afuera, como debió de mirar ella. Esta noche no hay ni un barco en el agua. Lo ha dicho Jonah.
Narrator: Muy lejos, donde no hay nada, se enciende una lucecita. # instant_emotion
Narrator: Se apaga. Se enciende otra vez, igual de larga.
Elias_coat: No. # fe_surprised # player fe_surprised # FadeToBG sea_signal # with player # denies
Narrator: Y luego una vez más. Corta. # player fe_surprised # elias fe_surprised
Elias_coat: Nadie usa esa señal desde hace veinte años. # fe_surprised
Narrator: Aquel invierno encontraron a tres hombres. Lo dice la piedra. Tres, y un nombre. # player fe_sad # elias fe_sad # FadeToBG moment_matches
Narrator: Larga. Larga. Corta. # player fe_surprised # elias fe_surprised
Narrator: Le tomas la mano. Con la otra buscas detrás de ti las cerillas.
Player: Voy a poner la tetera. # fe_neutral
-> END
