# Toys are packed and carried out to the sandpit, and are still there after a trip to town.
goto "Home"
tap "Toy box"
expect "Toy box" state IsOn true
drag "Trumpet" "Tilda" 1.5
expect "Trumpet" held by "Tilda"
drag "Spinning top" "Toy box/Inside" 1.5
expect "Spinning top" in "Toy box"
drag "Toy train" "Toy box/Inside" 1.5
expect "Toy train" in "Toy box"
wait 1
tap "Toy box"
drag "Toy box" world 68 -5 2
expect "Toy train" in "Toy box"
tap "Toy box"
drag "Toy train" "Sandpit" 1.5
expect "Toy train" on "Sandpit"
drag "Toy robot" "Sandpit" 1.5
expect "Toy robot" on "Sandpit"
drag "Star mould" "Red bucket" 1.5
expect "Star mould" in "Red bucket"
drag "Red bucket" "Yuki" 1.5
expect "Red bucket" held by "Yuki"
tap "Pinwheel"
tap "Bird"
wait 1

# The picnic is packed again, and everybody changes places.
drag "Sandwich" "Picnic basket" 1.5
expect "Sandwich" in "Picnic basket"
drag "Picnic basket" "Albert/LeftHand" 1.5
expect "Picnic basket" held by "Albert"
drag "Wisp" "Picnic blanket" 1.5
expect "Wisp" on "Picnic blanket"
drag "Snail" world 65.4 2 1.5
expect "Snail" on "Bough"
drag "Yuki" "Bough" 1.5
expect "Yuki" on "Bough"
drag "Lulu" "Ada" 2
expect "Lulu" held by "Ada"
drag "Red bucket" "Sandpit" 2
expect "Spade" in "Red bucket"
wait 1

key Escape
expect place "GlobalMap"
goto "Home"
expect "Toy train" on "Sandpit"
expect "Spinning top" in "Toy box"
expect "Yuki" on "Bough"
expect "Lulu" held by "Ada"

restart
goto "Home"
expect "Toy robot" on "Sandpit"
expect "Star mould" in "Red bucket"
expect "Sandwich" in "Picnic basket"
expect "Picnic basket" held by "Albert"
expect "Snail" on "Bough"
expect everything rests
night
tap "Bird"
wait 2
