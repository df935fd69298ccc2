# Things are hidden behind doors and in drawers, and found again the next day.
goto "Home"
tap "Stove/Door"
drag "Pie" world 7.5 -4.8 2
drag "Duck" "Stove/Oven" 3
tap "Stove/Door"
tap "Wardrobe/Door"
drag "Red balloon" "Rosa/LeftHand" 2
drag "Teddy" "Wardrobe/Second board" 3
tap "Wardrobe/Door"
tap "Counter/Upper drawer"
drag "Snail" "Counter/Upper drawer/Inside" 3
tap "Counter/Upper drawer"
drag "Gnome" "Laundry basket" 3
wait 2

restart
goto "Home"

# A shut door lets nobody through.
drag "Duck" "Floor" 2
wait 2
expect "Duck" on "Stove"
tap "Stove/Door"
drag "Duck" "Bath/Water" 3
expect "Duck" not on "Stove"

tap "Wardrobe/Door"
expect "Teddy" on "Wardrobe"
drag "Teddy" "Otto" 3
expect "Teddy" held by "Otto"

tap "Counter/Upper drawer"
expect "Snail" in "Counter"
drag "Snail" "Sandpit" 3
expect "Snail" not in "Counter"

expect "Gnome" in "Laundry basket"
drag "Gnome" "Toadstool" 3
expect "Gnome" on "Toadstool"
expect everything rests
