# Breakfast: out of the fridge and the cupboards, onto the table, into hands, and tidied away again.
goto "Home"
expect "Pip" on "High chair"
expect "Spatula" held by "Bruno"
expect everything rests
drag "Otto" "Green chair" 3
expect "Otto" on "Green chair"

tap "Fridge/Door"
expect "Fridge/Door" state IsOn true
drag "Steak" world 3.6 -5
drag "Egg" "Pan" 1.5
expect "Fried egg" in "Pan"
drag "Spoon" "Counter/Top"
drag "Apple" "Pip"
expect "Apple" held by "Pip"
drag "Milk" "Kitchen table" 1.5
expect "Milk" on "Kitchen table"
drag "Cheese" "Otto" 1.5
expect "Cheese" held by "Otto"
wait 1
tap "Fridge/Door"
expect "Fridge/Door" state IsOn false

tap "Cupboard/Door"
drag "Yellow bowl" "High chair/Tray" 1.5
drag "Cereal" "Sink/Top" 1.5
expect "Cereal" on "Sink"
drag "Croissant" "Bruno" 1.5
expect "Croissant" held by "Bruno"
drag "Fried egg" "Blue plate" 1.5
expect "Fried egg" in "Blue plate"
tap "Toaster"
expect "Toaster/Slot" state IsToasting true
drag "Red cup" "Blue cup" 1.5
expect "Red cup" in "Blue cup"
wait 1

# The cookies are not out of reach after all, and the cat gets the fish.
drag "Cookie jar" "Rosa/LeftHand" 2
expect "Cookie jar" held by "Rosa"
tap "Fridge/Door"
drag "Fish" world 3.9 -4.9 1.5
drag "Cat" world 7 -4.9 2
tap "Cat"
expect "Cat" on "Floor"
drag "Teddy" "Fridge/Second board" 2
expect "Teddy" on "Fridge"
wait 1
tap "Fridge/Door"

# The whole table goes for a walk, and nothing falls off.
drag "Kitchen table" world 33 -4.9 2
expect "Milk" on "Kitchen table"
expect "Fried egg" in "Blue plate"
drag "Green chair" world 35.2 -4.7 2
expect "Otto" on "Green chair"
wait 1

restart
goto "Home"
expect "Milk" on "Kitchen table"
expect "Fried egg" in "Blue plate"
expect "Otto" on "Green chair"
expect "Cheese" held by "Otto"
expect "Teddy" on "Fridge"
expect "Fridge/Door" state IsOn false
expect "Cupboard/Door" state IsOn true
expect everything rests
