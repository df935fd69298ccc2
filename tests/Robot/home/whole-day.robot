# A whole day at home. With a window, each step leaves a picture in out/day.
goto "Home"

# Mina wakes up and dresses.
expect "Mina" state IsAsleep true
drag "Mina" world 30.9 -4.6 1.5
expect "Mina" state IsAsleep false
tap "Wardrobe/Door"
drag "Hero suit" "Mina/ClothingSpot"
expect "Hero suit" state IsWorn true
drag "Crown" "Mina/HatSpot"
expect "Crown" on "Mina"
wait 1
shot out/day/01-dressed.png optional

# An egg is fried, and toast pops up.
drag "Mina" "Green chair" 2
tap "Fridge/Door"
tap "Stove/Knobs"
drag "Steak" "Bruno/MouthMiddle"
drag "Egg" "Pan"
expect "Fried egg" in "Pan"
tap "Toaster"
wait 1.2
shot out/day/02-frying.png optional
expect "Fried egg" not state CurCookState Raw
expect "Toaster/Slot" state IsToasting false
tap "Stove/Knobs"
drag "Fried egg" "Pip/MouthMiddle"
expect "Fried egg" missing

# A sandwich.
wait 1
drag "Breakfast toast" world 7.6 -4.8
drag "Tomato" "Breakfast toast"
expect "Stack of slices" exists
drag "Cheese" "Stack of slices"
expect "Cheese slice" exists
drag "Croissant" "Bruno/MouthMiddle"
expect "Croissant" missing
drag "Stack of slices" "Blue plate"
expect "Stack of slices" in "Blue plate"
wait 1
shot out/day/03-sandwich.png optional

# Juice is poured and drunk.
drag "Red cup" world 8.5 -4.7
down 1 "Juice box"
move 1 world 8.5 -3.5 1
wait 1
expect "Red cup" state Filled true
shot out/day/04-pouring.png optional
move 1 "Fridge/Fourth board" 0.6
up 1
down 1 "Red cup"
move 1 "Mina/MouthMiddle" 1
wait 0.5
shot out/day/05-drinking.png optional
expect "Red cup" state Filled false
move 1 world 15.2 1.5 0.5
move 1 "Cup rack/Board" 0.6
up 1

# Something is spilt, and wiped up.
drag "Jam" world 8.5 -3.4
expect "Mess" state StainCount 1
drag "Jam" "Cup rack/Upper board"
wait 0.5
shot out/day/06-spilt.png optional
down 1 "Sink sponge"
move 1 world 8.2 -4 0.5
move 1 world 8.8 -4 0.5
move 1 world 8.2 -4 0.5
up 1
expect "Mess" state StainCount 0

# The cat gets the fish.
drag "Cat" world 7.8 -4.9 2
down 1 "Fish"
move 1 "Cat/MouthMiddle" 1
expect "Cat/MouthMiddle" state IsOpen true
shot out/day/07-cat.png optional
up 1
expect "Fish" missing
tap "Fridge/Door"

# The duck has a shower.
drag "Mossel" world 52.6 -4.9
drag "Duck" world 56.2 -0.5
expect "Duck" state IsFloating true
tap "Shower"
expect "Shower" state IsTurnedOn true
wait 1
shot out/day/08-bath.png optional
tap "Shower"

# A film, with a friend from the shelf.
drag "Frog disc" "Television/Player"
expect "Television/Screen" state Showing Films/Frog
shelf take "Yuki" "Sofa/Right seat"
wait 1
shot out/day/09-friend.png optional
shelf close
expect "Yuki" on "Sofa"
wait 1
shot out/day/10-film.png optional
shelf put "Yuki"
shelf close
tap "Television/Button"

# Night falls, the lamps are lit, and all go to bed.
tap "Sun"
expect "Home/Sky" state ShowsDay false
wait 3
shot out/day/11-garden-at-night.png optional
tap "Bedroom switch"
expect "Bedroom lamp/Bulb" state IsTurnedOn true
drag "Mina" "Pink bed" 2
drag "Otto" "Blue bed" 2
drag "Pip" "Cot" 2
drag "Bruno" "Big bed" 2
drag "Cat" "Big bed/Cover" 2
drag "Starry sleeping bag" world 35.6 -5.1
drag "Flowery sleeping bag" world 43.7 -5.1
drag "Rosa" "Starry sleeping bag" 2
drag "Mossel" "Flowery sleeping bag" 2
scroll 0.3
wait 2
shot out/day/12-bedtime.png optional

restart
goto "Home"
expect "Home/Sky" state ShowsDay false
expect "Bedroom lamp/Bulb" state IsTurnedOn true
expect "Mina" state IsAsleep true
expect "Otto" state IsAsleep true
expect "Pip" state IsAsleep true
expect "Bruno" state IsAsleep true
expect "Rosa" state IsAsleep true
expect "Mossel" state IsAsleep true
expect "Cat" on "Big bed"
expect "Hero suit" state IsWorn true
expect "Stack of slices" in "Blue plate"
expect "Television/Player" state ContainedDvd "Frog disc"
expect "Duck" state IsFloating true
expect "Mess" state StainCount 0
expect "Egg" on "Fridge"
expect "Fish" on "Fridge"
expect "Croissant" exists
expect everything rests
tap "Fridge/Door"
wait 1
shot out/day/13-next-visit.png optional
