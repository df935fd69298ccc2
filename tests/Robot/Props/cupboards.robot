# Shut doors and drawers let nothing in or out.
goto "Yard"
drag "Lemon" "Fridge/Body/Third board" 0.5
expect "Lemon" on "Floor"
down 1 "Cheese"
wait 0.7
expect "Cheese" state HoldStart false
up 1

tap "Fridge"
expect "Fridge/Body/Bulb" state IsTurnedOn true
drag "Lemon" "Fridge/Body/Third board" 0.5
expect "Lemon" on "Fridge/Body/Third board"
drag "Cheese" world 54.5 -5.6
expect "Cheese" at 54.5 -5.6
tap "Fridge/Body/Door"
expect "Fridge/Body/Door" state IsOn false

expect "Spoon" state Active false
tap "Drawers/Body/Lower drawer"
drag "Tomato" "Drawers/Body/Lower drawer/Inside" 0.5
expect "Tomato" in "Drawers/Body/Lower drawer"
tap "Drawers/Body/Lower drawer"
expect "Tomato" state Active false

# A tap on the front of an open drawer shuts it, however slow. A drag there takes out what lies behind.
tap "Drawers/Body/Upper drawer"
wait 0.5
down 1 world 47.5 -3.3
wait 0.5
up 1
expect "Drawers/Body/Upper drawer" state IsOn false
expect "Spoon" state Active false
tap "Drawers/Body/Upper drawer"
wait 0.5
down 1 world 47.5 -3.3
move 1 world 50.9 -5.6
up 1
expect "Spoon" on "Floor"

# The sliding door hides whichever half it is in front of.
drag "Strawberry" world 52 -0.3
expect "Strawberry" not on "Cabinet"
tap "Cabinet"
expect "Cabinet/Body/Door" at 53.16 -0.6
drag "Strawberry" world 52 -0.3
expect "Strawberry" on "Cabinet"
