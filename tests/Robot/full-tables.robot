# What finds no room on a counter comes down in front of it, and so does what a sitter would hide behind the seat. But what a
# sleeper holds takes no room on the bed.
goto "Home"
drag "Otto" "Blue bed"
wait 1
tap "Wardrobe"
drag "Bear suit" "Otto/ClothingSpot"
expect "Bear suit" on "Blue bed"
expect "Pyjamas" on "Blue bed"

goto "Harbour"
drag "Rope" "Counter"
expect "Rope" on "Counter"
drag "Ship in a bottle" "Counter"
expect "Ship in a bottle" on "Quay"

goto "School"
drag "Orange tray" "Tomato stool"
wait 1
drag "Bisa" "Tomato stool"
expect "Bisa" on "Tomato stool"
wait 1
drag "Orange tray/Tomato" "Lunch table" # It can be seen, and so taken.

# Two in one wheelbarrow would hide each other.
goto "TreeHouse"
shelf take "Mina" "Wheelbarrow"
expect "Mina" on "Wheelbarrow"
expect "Barrow pumpkin" in "Wheelbarrow"
shelf take "Bruno" "Wheelbarrow"
expect "Bruno" not on "Wheelbarrow"
shelf close
expect everything rests
restart
goto "TreeHouse"
expect "Mina" on "Wheelbarrow"
expect everything rests
