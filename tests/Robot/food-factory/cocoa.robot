# Cocoa that has been drunk gives its chocolate back to the silo, like any other food.
goto "FoodFactory"
drag "Waiting tomato" "Larder plate"
expect "Chocolate silo/Stock" state NumberOfDispenseObjects 11
drag "Chocolate silo/Chocolate" "Jumbo/Zone"
drag "Milk shelf/Bottle of milk" "Jumbo/Zone"
expect "Chocolate silo/Stock" state NumberOfDispenseObjects 10
wait 0.6
tap "Jumbo/Make"
wait 9
drag "Jumbo cocoa" "Ngozi/Mouth"
expect "Jumbo cocoa" missing
expect "Chocolate silo/Stock" state NumberOfDispenseObjects 11
