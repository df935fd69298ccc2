# A tomato leaves its mark on the table and on the plate. It is still there after a restart, and a sponge wipes it.
goto "Home"
tap "Fridge/Door"
drag "Juice" world 18 -5
drag "Tomato" "Kitchen table"
expect "Kitchen table/Spills" state StainCount 1
drag "Croissant" world 20 -5
drag "Tomato" "Blue plate"
expect "Tomato" in "Blue plate"
drag "Tomato" world 18 -5
expect "Blue plate/Spills" state StainCount 1
restart
goto "Home"
expect "Kitchen table/Spills" state StainCount 1
expect "Blue plate/Spills" state StainCount 1
drag "Blue plate" world 17 -5
down 1 "Sink sponge"
move 1 world 14 -3.1 0.5
move 1 world 16.4 -3.1 1.5
move 1 world 14 -3.1 1.5
move 1 world 16.4 -3.1 1.5
move 1 world 14 -3.1 1.5
up 1
expect "Kitchen table/Spills" state StainCount 0
