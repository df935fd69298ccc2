goto "TryFood"
tap "Stove/Knobs"
drag "Egg" "Pan"
expect "Fried egg" in "Pan"
expect "Fried egg" state CurCookState Bloody

drag "Bread" "Plate"
wait 1
drag "Lettuce" "Bread"
expect "Stack of slices" in "Plate"
drag "Fried egg" "Lettuce slice"
drag "Tomato" "Fried egg"
drag "Burger bun" "Tomato slice"
expect "Stack of slices" state SliceCount 5

drag "Cherries" "Table"
drag "Dough" "Cherries"
expect "Cherry pie" exists
expect everything rests
monkey 60
expect everything rests
