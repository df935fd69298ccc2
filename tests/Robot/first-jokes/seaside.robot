# What a child puts together first in each place by the sea, and what comes of it.
# The seal eats what the rod brings up, and the islet is a whale.
goto "Harbour"
tap "Rod"
wait 1
expect "Rod" state State Bite
tap "Rod"
expect "Mackerel" on "Rod"
wait 1
drag "Mackerel" "Seal"
expect "Mackerel" missing
tap "Whale"
expect "Whale" state IsInTapMode true

# Makena slides into the pool, where the raft unfolds and takes her aboard.
goto "WaterPark"
drag "Makena" world 29.4 0.6
drag "Raft" world 37 -4.5
expect "Raft" state IsUnfolded true
expect "Makena" state IsInWater true
drag "Makena" "Raft/Left seat"
expect "Makena" on "Raft"

# A ticket starts the dragon coaster, with Winifred in the ladybird.
goto "Fairground"
drag "Cart tickets" "Coaster desk/Slot"
expect "Cart tickets" missing
expect "Coaster desk/Switch" state Tappable.IsOn true
expect "Ladybird car" state AreHandsUp true
