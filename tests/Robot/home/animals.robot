# No animal is rubbish, food or washing. Where one must not go, it sits down before that.
goto "Home"
drag "Bird" world 15.28 -2.8
expect "Bird" on "Kitchen table" # There is room among the food.
drag "Goldfish bowl" "Pedal bin"
expect "Goldfish bowl" exists
tap "Fridge/Door"
wait 1
drag "Cat" "Fridge/Second board"
wait 1
expect "Cat" not on "Fridge"
drag "Croissant" world 25 -5
drag "Blue plate" "Stove"
expect "Blue plate" on "Stove"
drag "Snail" "Blue plate"
wait 1
expect "Snail" not on "Blue plate"
expect "Snail" not on "Stove"

# On the table a plate takes it, and the hob then takes neither.
drag "Blue plate" "Kitchen table"
drag "Snail" "Blue plate"
wait 1
expect "Snail" on "Blue plate"
drag "Blue plate" "Stove"
wait 1
expect "Blue plate" not on "Stove"
tap "Wardrobe/Door"
wait 1
drag "Cat" "Wardrobe/First board"
expect "Cat" on "Wardrobe"
expect everything rests
