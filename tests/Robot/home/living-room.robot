# Everything that makes a noise is tried, a tower is built, and the furniture is moved about.
goto "Home"
tap "Radio"
expect "Radio" state IsOn true
tap "Television/Button"
expect "Television/Player" state IsOn true
tap "Cuckoo clock"
tap "Cat clock"
tap "Xylophone"
tap "Floor lamp"
expect "Floor lamp" state IsOn false
tap "Red book"
expect "Red book" state IsOn false

drag "Yellow block" "Red block" 1.5
drag "Roof block" "Yellow block" 1.5
expect "Roof block" in "Blue block"
drag "Blue block" "Coffee table" 1.5
expect "Blue block" on "Coffee table"
expect "Roof block" in "Blue block"
drag "Green story" "Toy shelf" 1.5
expect "Green story" on "Toy shelf"
drag "Orange story" "Pink rug" 1.5
expect "Orange story" on "Pink rug"
drag "Goldfish bowl" "Living room window/Sill" 1.5
expect "Goldfish bowl" on "Living room window"
wait 1

drag "Cat cushion" "Big bed/Cover" 1.5
expect "Cat" on "Cat cushion"
drag "Bruno" "Armchair" 2
expect "Bruno" on "Armchair"
drag "Mina" "Sofa" 1.5
expect "Mina" on "Sofa"
drag "Sofa" world 20.6 -4.9 1.5
expect "Rosa" on "Sofa"
wait 1

# Two children at once, and a balloon that comes down slowly.
down 1 "Wool"
down 2 "Radio"
move 1 0.3 0.3 1
move 2 0.6 0.2 1
up 1
up 2
tap "Wardrobe/Door"
drag "Red balloon" world 31 2 1.5
drag "Yellow cushion" world 26 -5.3 # It lay where Mina sits, and fills her second hand.
drag "Present" "Mina" 2
expect "Present" held by "Mina"
drag "Guitar" "Rosa" 2
expect "Guitar" held by "Rosa"
tap "Guitar"
wait 1

restart
goto "Home"
expect "Television/Player" state IsOn true
expect "Floor lamp" state IsOn false
expect "Roof block" in "Blue block"
expect "Cat" on "Cat cushion"
expect "Bruno" on "Armchair"
expect "Guitar" held by "Rosa"
expect everything rests

# Stories lie on a table, and stand on their shelf and in their stand.
drag "Purple story" "Coffee table"
expect "Purple story" state Node.Angle 90
drag "Purple story" "Story stand"
expect "Purple story" state Node.Angle 0
