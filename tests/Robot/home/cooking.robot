# Water from the tap, a steak on the hob, and a tomato that ends on the floor.
goto "Home"
down 1 "Red cup"
move 1 world 5.3 -1.6 0.6
expect "Red cup" state Filled true
expect "Sink/Tap" state IsTurnedOn true
move 1 "Jug shelf" 0.6
up 1

tap "Fridge/Door"
tap "Sink/Door"
drag "Pan" world 8 -5
drag "Red pot" world 8.65 -1.6
expect "Red pot" on "Stove"
drag "Potato" "Red pot"
expect "Potato" in "Red pot"
tap "Stove/Knobs"
drag "Steak" world 9.75 -1.6
expect "Steak" on "Stove"
wait 6
expect "Steak" state CurCookState WellCooked
expect "Potato" state CurCookState WellCooked

drag "Tomato" world 4 -5.4
expect "Mess" state StainCount 1
restart
goto "Home"
expect "Mess" state StainCount 1
down 1 "Sink sponge"
move 1 world 3.7 -5.4 0.5
move 1 world 4.3 -5.4 0.5
move 1 world 3.7 -5.4 0.5
up 1
expect "Mess" state StainCount 0
expect "Red cup" state Filled true
