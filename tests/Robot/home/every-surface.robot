# Everything that looks like a surface takes a thing. A tomato goes through the whole house, with everybody's hands out of the way.
goto "Home"
drag "Bruno" world 73.3 -4.2
drag "Pip" world 71.5 -4.4
drag "Mina" world 63.5 -3.9
drag "Rosa" world 69.5 -4.9
drag "Mossel" world 61.5 -4.9
drag "Cat cushion" world 11 -5
drag "Steak" world 3 -5
tap "Fridge/Door"

# The kitchen.
drag "Tomato" "Fridge/Top" 1.5
expect "Tomato" on "Fridge"
drag "Tomato" "Kitchen window/Sill" 1.5
expect "Tomato" on "Kitchen window"
drag "Tomato" "Sink/Top" 1.5
expect "Tomato" on "Sink"
tap "Sink/Door"
drag "Tomato" "Sink/First board" 1.5
expect "Tomato" on "Sink"
drag "Tomato" "Stove/Top" 1.5
expect "Tomato" on "Stove"
drag "Tomato" "Cupboard/Top" 1.5
expect "Tomato" on "Cupboard"
drag "Tomato" "Cup rack/Board" 1.5
expect "Tomato" on "Cup rack"
drag "Tomato" "Jug shelf" 1.5
expect "Tomato" on "Jug shelf"
drag "Tomato" "Counter/Top" 1.5
expect "Tomato" on "Counter"
tap "Counter/Upper drawer"
drag "Tomato" "Counter/Upper drawer/Inside" 1.5
expect "Tomato" in "Counter"
drag "Tomato" "Green chair" 1.5
expect "Tomato" on "Green chair"
drag "Tomato" "High chair/Tray" 1.5
expect "Tomato" on "High chair"

# The living room.
drag "Tomato" "Armchair" 1.5
expect "Tomato" on "Armchair"
drag "Tomato" "Story shelf" 1.5
expect "Tomato" on "Story shelf"
drag "Tomato" "Sofa" 1.5
expect "Tomato" on "Sofa"
drag "Tomato" "Living room window/Sill" 1.5
expect "Tomato" on "Living room window"
drag "Tomato" "Pink rug" 1.5
expect "Tomato" on "Pink rug"
drag "Tomato" "Television/Top" 1.5
expect "Tomato" on "Television"
drag "Tomato" "TV stand/Left niche" 1.5
expect "Tomato" on "TV stand"
drag "Tomato" "Coffee table" 1.5
expect "Tomato" on "Coffee table"

# The bedroom.
drag "Tomato" "Wardrobe/Top" 1.5
expect "Tomato" on "Wardrobe"
drag "Tomato" "Big bed/Pillow" 1.5
expect "Tomato" on "Big bed/Pillow"
drag "Tomato" "Fleece" 1.5
expect "Tomato" on "Fleece"
drag "Tomato" "Bench chest/Seat" 1.5
expect "Tomato" on "Bench chest"
drag "Tomato" "Big bed/Cover" 1.5
expect "Tomato" on "Big bed"
drag "Tomato" "Sliding cabinet/Top" 1.5
expect "Tomato" on "Sliding cabinet"
drag "Tomato" "Bedroom window/Sill" 1.5
expect "Tomato" on "Bedroom window"
drag "Tomato" "Cot/Cover" 1.5
expect "Tomato" on "Cot"
drag "Tomato" "Toy shelf" 1.5
expect "Tomato" on "Toy shelf"
drag "Tomato" "Pink bed/Cover" 1.5
expect "Tomato" on "Pink bed"
drag "Tomato" "Blue bed/Cover" 1.5
expect "Tomato" on "Blue bed"
drag "Tomato" "Toy box/Top" 1.5
expect "Tomato" on "Toy box"

# The bathroom.
drag "Tomato" "Toilet/Cistern" 1.5
expect "Tomato" on "Toilet"
drag "Tomato" "Porthole/Sill" 1.5
expect "Tomato" on "Porthole"
drag "Tomato" "Toilet/Lid top" 1.5
expect "Tomato" on "Toilet"
drag "Tomato" "Basin" 1.5
expect "Tomato" on "Basin"
drag "Tomato" "Blue stool" 1.5
expect "Tomato" on "Blue stool"
drag "Tomato" "Bath/Water" 1.5
expect "Tomato" on "Bath"
drag "Tomato" "Bath shelf" 1.5
expect "Tomato" on "Bath shelf"
drag "Tomato" "Bath mat" 1.5
expect "Tomato" on "Bath mat"
drag "Tomato" "Laundry basket/Inside" 1.5
expect "Tomato" in "Laundry basket"

expect everything rests
