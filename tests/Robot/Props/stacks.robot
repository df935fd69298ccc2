# Plates and cups stack, and the lowest carries all.
goto "Yard"
drag "Blue plate" "Red plate" 0.4
expect "Blue plate" in "Red plate"
drag "Green plate" "Blue plate" 0.4
expect "Green plate" in "Blue plate"
drag "Lemon" "Green plate" 0.4
expect "Lemon" in "Green plate"
drag "Blue cup" "Red cup" 0.4
expect "Blue cup" in "Red cup"
drag "Red cup" world 49.5 -5.6
expect "Blue cup" in "Red cup"
expect "Red cup" at 49.4 -5.6
drag "Green plate" world 44.5 -5.6
expect "Green plate" not in "Blue plate"
expect "Lemon" in "Green plate"
