# Tilda has her birthday in the garden. A child of five fetches everything one piece at a time, and stops to look.
goto "Home"
drag "Beach ball" world 57.7 -4.4 2
drag "Picnic blanket" world 60.5 -5.1 2
expect "Picnic blanket" at 60.5 -5.1
expect "Sandwich" on "Picnic blanket"
drag "Kitchen table" world 65 -5 3
expect "Croissant" in "Blue plate"
drag "Apple" "Ada" 2
drag "Juice" "Albert" 2
expect "Juice" held by "Albert"

drag "Yuki" world 74.5 -4.5 2
drag "Wisp" world 70 -4 2
tap "Fridge/Door"
wait 3
drag "Cake" "Kitchen table" 3
expect "Cake" on "Kitchen table"
tap "Wardrobe/Door"
wait 3
drag "Red balloon" "Yuki" 3
expect "Red balloon" held by "Yuki"
drag "Tilda" world 62.8 -4.9 3
drag "Present" "Tilda" 3
expect "Present" held by "Tilda"
wait 3

# The guests.
drag "Green chair" world 67.3 -5 3
expect "Otto" on "Green chair"
drag "High chair" world 69 -4.7 3
expect "Pip" on "High chair"
drag "Mina" world 72.6 -4.6 3
expect "Mina" on "Sandpit"
expect "Teddy" held by "Mina"
drag "Radio" "Mina" 3
tap "Radio"
expect "Radio" state IsOn true
drag "Cat" world 67.3 2 3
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
expect "Present" held by "Tilda"
expect "Pip" on "High chair"
expect "Fairy lights" state IsOn false
expect everything rests
