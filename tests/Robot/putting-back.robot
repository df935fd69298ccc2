# What is let go where it was goes back to who had it, but doesn't fly after a chair that has gone on: another has come by now.
goto "SkiSlope"
wait 0.5
down 1 "Anselm"
move 1 world 19.6 1.5 0.3
wait 3
move 1 world 19.6 -0.5 0.3
up 1
expect "Anselm" on "Chair 1"
down 1 "Anselm"
wait 0.5
up 1
expect "Anselm" on "Chair 1"

# What is held over a stove can be laid onto it.
goto "Home"
drag "Spatula" "Pan"
expect "Spatula" on "Stove"

# A towel that is pulled a little stays on its hook, and doesn't fall onto what stands below.
drag "Pink towel" world 51.6 -1.7
expect "Pink towel" on "Towel rail"

# A small push hides no neighbour.
drag "Orange story" world 27.32 2.85
expect "Orange story" at 27.57 2.85

# Nothing comes out of a shut wardrobe for what is spread before that, or vanishes in one that another finger has shut.
drag "Starry sleeping bag" world 35.6 -3
wait 1
expect "Bear suit" on "Wardrobe"
tap "Wardrobe"
wait 1
down 1 "Crown"
move 1 world 35 1 0.4
tap "Wardrobe"
wait 1
move 1 "Wardrobe/Third board" 0.4
up 1
wait 1
expect "Crown" not on "Wardrobe"

# The tallest hat has room on its board.
tap "Wardrobe"
drag "Party hat" "Big bed"
drag "Party hat" "Wardrobe/Third board"
expect "Party hat" on "Wardrobe"

# What is let go on somebody hangs on no hook behind her.
goto "Theatre"
drag "Ballet shoes" world 54.6 -3.4
wait 1
expect "Ballet shoes" not on "Barre"

# What stands before a counter doesn't slip behind it, out of reach, when it is lifted and put back, or moved a little.
goto "PetShop"
drag "Hamster" world 15.8 -3.9
wait 1
drag "Hamster" world 15.8 -3.9
wait 1
drag "Hamster" world 15.8 -3.7
wait 1
drag "Hamster" world 12 -4.8
expect "Hamster" at 12 -4.8

# What is let go outside the window, beyond the left end, doesn't land in a shut oven there.
goto "Harbour"
drag "Biscuit" world 0.8 -5
wait 1
down 1 "Biscuit"
move 1 -0.1 0.7
up 1
wait 1
expect "Biscuit" not on "Stove"
