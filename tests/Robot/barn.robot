# Mina's teddy, lost at home, lies on the barn's counter; and the barn's own oddments can be played with.
goto "Home"
drag "Teddy" world 20 -4.8
discard "Teddy"
goto "WorldStorage"
expect "Teddy" on "Lost property"
expect everything rests

drag "Hen's sock" "Sock line/Second peg"
tap "Brown suitcase"
wait 1
drag "Old trophy" "Gate bale"
tap "Mouse hole"
tap "Gramophone"
scroll -0.4
scroll -0.4
wait 1
tap 0.96 0.5
wait 1.5
restart
goto "WorldStorage"
expect "Teddy" on "Lost property"
expect "Gate" state IsOn true
expect "Hen's sock" on "Sock line"
expect "Old trophy" on "Gate bale"

# There is only one teddy: once it is taken off the counter, no other turns up.
drag "Teddy" "Loft bale"
goto "Home"
expect "Teddy" missing
goto "WorldStorage"
expect "Teddy" not on "Lost property"
expect everything rests
