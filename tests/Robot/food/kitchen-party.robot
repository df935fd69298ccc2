# Whatever a child fills is drunk, and whatever it makes is baked. With a window, it leaves pictures in out/kitchen.
goto "Home"

# Cereal with milk, in a bowl that cannot be tilted.
drag "Juice" world 18 -5
drag "Apple" world 19 -5
tap "Fridge/Door"
tap "Cupboard/Door"
drag "Yellow bowl" world 14.2 -3.1
down 1 "Cereal"
move 1 world 14.4 -1.7 0.5
wait 1.5
up 1
expect "Cereal rings" in "Yellow bowl"
down 1 "Milk"
move 1 world 14.5 -1.9 0.5
expect "Yellow bowl" state Filled true
up 1
down 1 "Yellow bowl"
move 1 world 13.2 -2.4 0.5
shot out/kitchen/cereal.png optional
expect "Yellow bowl" state Filled false
shot out/kitchen/drunk.png optional
up 1

# A spoon in the cup, which comes from the left.
drag "Spoon" "Red cup"
expect "Spoon" in "Red cup"
down 1 "Red cup"
move 1 world 5.3 -1.6 0.6
expect "Red cup" state Filled true
move 1 world 10.6 -1.1 0.6
expect "Red cup" state Filled false
shot out/kitchen/spoon.png optional
up 1

# A pizza, from the dough to the mouth.
drag "Dough" world 8.65 -5
drag "Tomato" "Dough"
expect "Tomato pizza" on "Floor"
tap "Stove/Door"
drag "Tomato pizza" "Stove/Oven"
shot out/kitchen/pizza-raw.png optional
tap "Stove/Knobs"
wait 8
restart
goto "Home"
expect "Tomato pizza" state CurCookState WellCooked
shot out/kitchen/pizza-baked.png optional
drag "Tomato pizza" "Bruno/MouthMiddle"
expect "Tomato pizza" missing

# Under the bath's tap, which fills the cup on the way to the mouth.
drag "Otto" "Bath"
drag "Blue cup" world 55 -5
down 1 "Blue cup"
move 1 world 58.2 -1.6 0.5
expect "Blue cup" state Filled true
move 1 "Otto/MouthMiddle" 0.3
shot out/kitchen/bath.png optional
expect "Blue cup" state Filled false
up 1

# A soda that passes the chips stays a soda.
goto "MallGround"
tap "Soda"
down 1 "Paper cup"
move 1 world 42.5 -2 0.6
expect "Paper cup" state Filled true
move 1 world 44.65 -1.2 0.4
wait 1
move 1 "Tayo/MouthMiddle" 0.4
shot out/kitchen/soda.png optional
expect "Paper cup" state Filled false
expect "Cone of chips" not in "Paper cup"
up 1

# Cherries float in the cocoa.
goto "SkiSlope"
down 1 "Cherry cup"
move 1 world 57.75 -1.3 1.5
expect "Cherry cup" state Filled true
move 1 "Dog/MouthMiddle" 0.5
shot out/kitchen/cocoa.png optional
expect "Cherry cup" state Filled false
expect "Cherries" in "Cherry cup"
up 1

# Ravi hates raisins, and tells everybody.
goto "School"
scroll -0.1
shelf take "Ravi" "Lime stool"
shelf close
drag "Raisins" "Ravi/MouthMiddle"
wait 0.4
shot out/kitchen/raisins.png optional
expect "Raisins" missing
