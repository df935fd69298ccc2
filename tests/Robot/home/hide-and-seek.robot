# Things are hidden behind doors and in drawers, and found again the next day.
goto "Home"
drag "Samira" world 23 -4.2 2
drag "Bruno" world 21 -4.4 2
tap "Stove/Door"
drag "Pie" "Kitchen table" 2
drag "Duck" "Stove/Oven" 3
tap "Stove/Door"
tap "Wardrobe/Door"
drag "Guitar" "Samira" 2
drag "Teddy" "Wardrobe/Second board" 3
tap "Wardrobe/Door"
tap "Chest of drawers/Upper drawer"
drag "Snail" "Chest of drawers/Upper drawer/Inside" 3
tap "Chest of drawers/Upper drawer"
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
drag "Teddy" "Mina" 3
expect "Teddy" held by "Mina"

tap "Chest of drawers/Upper drawer"
expect "Snail" in "Chest of drawers"
drag "Snail" "Sandpit" 3
expect "Snail" not in "Chest of drawers"

expect "Gnome" in "Laundry basket"
drag "Gnome" "Toadstool" 3
expect "Gnome" on "Toadstool"
expect everything rests
