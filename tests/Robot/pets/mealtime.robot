# People open their mouths for food that comes near, eat it, and drink. What was eaten is back the next time.
goto "Home"
tap "Fridge/Door"
down 1 "Apple"
move 1 "Pip/MouthMiddle" 0.8
expect "Pip/MouthMiddle" state IsOpen true
up 1
expect "Apple" missing
expect "Pip/Face" state Expression Happy
expect "Pip/MouthMiddle" state IsOpen false

down 1 "Milk"
move 1 "Bruno/MouthMiddle" 0.8
expect "Bruno/Face" not state Expression Neutral
up 1

restart
goto "Home"
expect "Apple" exists
