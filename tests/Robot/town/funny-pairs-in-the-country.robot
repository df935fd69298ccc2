# What waits to be put together in each place's first view, and what comes of it.

# The octopus washes the muddy foal, and it gets muddy again in the pig's puddle.
goto "Stable"
expect "Foal" state IsDirty true
tap "Octopus"
expect "Foal" state IsDirty false
tap "Octopus"
drag "Foal" "Mud" 1.5
expect "Foal" state IsDirty true
drag "Freya" "Swing/Ropes/Seat"
expect "Freya" on "Swing"

# A bird comes to each thing that hangs on its twig.
goto "TreeHouse"
expect "Birds' tree/Blue bird" state IsOn true
drag "Bare box" "Birds' tree/Left twig"
expect "Birds' tree/Yellow bird" state IsOn true
drag "Blue box" "Trestle"
expect "Birds' tree/Blue bird" state IsOn false
