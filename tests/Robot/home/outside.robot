# Toys are packed and carried out to the sandpit, and are still there after a trip to town.
goto "Home"
tap "Toy box"
expect "Toy box" state IsOn true
drag "Bunny" "Rosa/LeftHand" 1.5
expect "Bunny" held by "Rosa"
drag "Spinning top" "Toy box/Inside" 1.5
expect "Spinning top" in "Toy box"
drag "Toy train" "Toy box/Inside" 1.5
expect "Toy train" in "Toy box"
wait 1
tap "Toy box"
drag "Toy box" world 56 -5 2
expect "Toy train" in "Toy box"
tap "Toy box"
drag "Toy train" "Sandpit" 1.5
expect "Toy train" on "Sandpit"
drag "Toy robot" "Sandpit" 1.5
expect "Toy robot" on "Sandpit"
drag "Star mould" "Red bucket" 1.5
expect "Star mould" in "Red bucket"
drag "Red bucket" "Otto" 1.5
expect "Red bucket" held by "Otto"
tap "Pinwheel"
tap "Bird"
wait 1

# The picnic is packed again, and everybody changes places.
drag "Sandwich" "Picnic basket" 1.5
expect "Sandwich" in "Picnic basket"
drag "Picnic basket" "Mossel/LeftHand" 1.5
expect "Picnic basket" held by "Mossel"
drag "Mina" world 63.6 -4.8 1.5
expect "Mina" on "Picnic blanket"
drag "Snail" world 66.2 2 1.5
expect "Snail" on "Bough"
drag "Otto" "Bough" 1.5
expect "Otto" on "Bough"
drag "Pip" "Bruno" 2
expect "Pip" held by "Bruno"
drag "Red bucket" "Sandpit" 2
expect "Spade" in "Red bucket"
wait 1

key Escape
expect place "GlobalMap"
goto "Home"
expect "Toy train" on "Sandpit"
expect "Spinning top" in "Toy box"
expect "Otto" on "Bough"
expect "Pip" held by "Bruno"

restart
goto "Home"
expect "Toy robot" on "Sandpit"
expect "Star mould" in "Red bucket"
expect "Sandwich" in "Picnic basket"
expect "Picnic basket" held by "Mossel"
expect "Snail" on "Bough"
expect everything rests
night
tap "Bird"
wait 2
