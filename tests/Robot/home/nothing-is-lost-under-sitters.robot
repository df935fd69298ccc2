# Whoever sits or lies down buries nothing: it goes onto the lap, hops down in front, or moves onto the blanket.
goto "Home"

# Bruno sits down on the cat, which has its cushion on the armchair.
drag "Bruno" "Armchair"
expect "Bruno" on "Armchair"
expect "Cat" not on "Armchair"
drag "Cat" world 25 -5.3
expect "Cat" at 25 -5.3

# A cushion lies where Mina wants to sit.
drag "Mina" "Sofa"
expect "Yellow cushion" held by "Mina"
drag "Yellow cushion" world 23 -5.3
expect "Yellow cushion" at 23 -5.3

# Otto's pyjamas lie on his pillow.
drag "Otto" "Blue bed"
expect "Otto" state IsAsleep true
expect "Pyjamas" on "Blue bed/Cover"
expect "Pyjamas" not on "Blue bed/Pillow"
drag "Dinosaur" "Blue bed/Pillow"
expect "Dinosaur" not on "Blue bed/Pillow"
drag "Pyjamas" world 44 -5.3
expect "Pyjamas" at 44 -5.3
expect "Otto" state IsAsleep true

# A cat sits on a chair, and then on a lap.
drag "Cat" "Green chair"
expect "Cat" on "Green chair"
drag "Mina" "Green chair"
expect "Cat" held by "Mina"
restart
goto "Home"
expect "Cat" held by "Mina"
drag "Cat" world 23 -5.3
expect "Cat" at 23 -5.3

# Rosa's arm and book would hide the cat beside her, so her other hand takes it.
drag "Rosa" world 24.5 -5.3
drag "Cat" world 20.8 -2.7
expect "Cat" on "Sofa"
drag "Rosa" "Sofa/Left seat"
expect "Cat" held by "Rosa"
expect everything rests
