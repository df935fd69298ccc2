# Mina has her birthday in the garden. A child of five fetches everything one piece at a time, and stops to look.
goto "Home"
drag "Beach ball" world 56 -4.9 2
drag "Picnic blanket" world 44 -5.1 2
expect "Picnic blanket" at 44 -5.1
expect "Sandwich" on "Picnic blanket"
drag "Otto" "Green chair" 3
drag "Kitchen table" world 64.5 -5 3
expect "Croissant" in "Blue plate"
drag "Apple" "Bruno" 2
drag "Juice" "Mossel/LeftHand" 2
expect "Juice" held by "Mossel"

drag "Rosa" world 73.3 -4.5 3
drag "Cake" "Kitchen table" 3
expect "Cake" on "Kitchen table"
tap "Wardrobe/Door"
wait 3
drag "Red balloon" "Rosa" 3
expect "Red balloon" held by "Rosa"
drag "Mina" world 71.2 -4.6 3
expect "Mina" on "Sandpit"
expect "Teddy" held by "Mina"
drag "Present" "Mina" 3
expect "Present" held by "Mina"
wait 3

# The guests.
drag "Green chair" world 67 -5 3
expect "Otto" on "Green chair"
drag "High chair" world 69 -4.7 3
expect "Pip" on "High chair"
drag "Radio" "Otto" 3
tap "Radio"
expect "Radio" state IsOn true
drag "Cat" world 65.4 2 3
expect "Cat" on "Bough"
night
wait 5

# The cake is eaten up, and the lights go out.
repeat 4
  tap "Cake"
  wait 2
end
tap "Fairy lights"
expect "Fairy lights" state IsOn false
wait 3

key Escape
expect place "GlobalMap"
wait 2
tap "Home house"
expect place "Home"
expect "Cake" on "Kitchen table"
expect "Present" held by "Mina"
expect "Pip" on "High chair"
expect "Fairy lights" state IsOn false
expect everything rests
